// Runs a tool that is written in TypeScript and imports the game: node tools/run.js search 3
import { existsSync } from 'node:fs'
import { build } from 'vite'

const [, , tool, ...rest] = process.argv
if (!existsSync(`tools/${tool}.ts`)) {
  console.error('Which tool? `npm run` names them, and README.md says what they do.')
  process.exit(1)
}
const outDir = '.generated/tools'
await build({
  configFile: false,
  logLevel: 'warn',
  build: { ssr: `tools/${tool}.ts`, outDir, emptyOutDir: false, target: 'node20', minify: false },
})
delete process.env.NODE_ENV // the build has set it to production
process.argv = [process.argv[0], tool, ...rest]
await import(new URL(`../${outDir}/${tool}.js`, import.meta.url).href)
