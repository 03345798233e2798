// The ends of single levels of the coast: green islands, the reef at low tide, the rocks on which the ship has run.
import { reef } from '../end.js'

export const pictures = {
  islandEnd: reef(['#FCE9C0', '#C99D6E', '#A17A5E', '#8A6857', '#42303A'], '#F2D6A4', ['#F0F7A8', '#A2CF68', '#5EA06B', '#28534C']),
  reefEnd: reef(['#E6EBE2', '#9FADB0', '#7B8A93', '#66757F', '#262F44'], '#D6DEDB', ['#EFEEFF', '#B7BAE4', '#868BC0', '#343A63']),
  wreckEnd: reef(['#DCE6FA', '#8492B4', '#637097', '#525E85', '#232A4C'], '#B9C6E2', ['#C3E4E6', '#5E9DB0', '#3F738F', '#1B3354']),
}
