import { join } from 'node:path'

const built = new Map<string, Promise<string>>()

/**
 * A script for pages, written as a module of its own (`thing.page.ts`) whose default function gets `options`. It is
 * bundled when first asked for, down to the oldest web views that show our pages.
 */
export async function pageScript(file: string, options: object = {}): Promise<string> {
  let script = built.get(file)
  if (!script) {
    script = bundle(join(__dirname, '..', file))
    built.set(file, script)
  }
  return `${await script}page.default(${JSON.stringify(options).replace(/</g, '\\u003c')});`
}

async function bundle(file: string): Promise<string> {
  const { build } = await import('esbuild')
  const { outputFiles } = await build({
    entryPoints: [file],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    globalName: 'page',
    target: ['chrome80', 'safari14.1'],
  })
  return outputFiles[0]?.text.trim() ?? ''
}
