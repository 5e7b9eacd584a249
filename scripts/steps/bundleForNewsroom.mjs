import { createRequire } from 'node:module'
import { join } from 'node:path'
import { root } from './run.mjs'

const textInRem = createRequire(import.meta.url).resolve('../textInRem.js')

/** Letters are measured as in the browser build. */
const measureLetters = {
  name: 'measure-letters',
  setup({ onResolve }) {
    onResolve({ filter: /\/normalizeValueWithProperty$/ }, ({ importer }) =>
      importer === textInRem ? undefined : { path: textInRem },
    )
  },
}

/** The app once more, for the newsroom, which draws the first sight of the front page with it. */
export async function bundleForNewsroom(outfile) {
  // Here, since this file is loaded before the packages are installed.
  const { build } = await import('esbuild')
  await build({
    absWorkingDir: root,
    entryPoints: [join(root, 'src/app/firstSight/worker.ts')],
    outfile,
    bundle: true,
    minify: true,
    platform: 'node',
    format: 'cjs',
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    // Platform differences live in file endings.
    resolveExtensions: ['.server.ts', '.server.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    loader: { '.png': 'dataurl', '.webp': 'dataurl', '.svg': 'dataurl', '.ttf': 'empty' },
    plugins: [measureLetters],
    logLevel: 'error',
  })
}
