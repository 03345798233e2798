// Finds things by their x: the scene is cut into columns, and each column lists the things that reach into it.
import type { Thing } from './thing.ts'

const WIDTH = 128
const none: readonly Thing[] = []

export class Columns {
  private readonly columns: Thing[][] = []
  private readonly from: number

  constructor(things: readonly Thing[]) {
    this.from = Math.floor(Math.min(0, ...things.map((thing) => thing.left)) / WIDTH)
    for (const thing of things)
      for (let i = this.at(thing.left); i <= this.at(thing.right); i++) {
        while (this.columns.length <= i) this.columns.push([])
        this.columns[i]?.push(thing)
      }
  }

  at(x: number) {
    return Math.floor(x / WIDTH) - this.from
  }

  column(i: number): readonly Thing[] {
    return this.columns[i] ?? none
  }
}
