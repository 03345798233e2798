// Prints how long a step and its picture take together: node tools/run.js bench-picture
import type { Page } from 'playwright-core'
import { inBrowser } from './browser.ts'

// a small window: what counts is the script, not a graphics card that is simulated
const measure = (page: Page): Promise<{ step: number; both: number }> => page.evaluate('result')
const { step, both } = await inBrowser('bench', [], measure, { width: 64, height: 36 })
console.log(`a step and its picture take ${both.toFixed(4)} ms, the step alone ${step.toFixed(4)} ms`)
