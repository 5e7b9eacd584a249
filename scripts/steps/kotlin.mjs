import { mkdtemp, readdir, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { root, run } from './run.mjs'

const compiler = join(root, 'node_modules/kotlin-compiler/lib')

/** The real compiler, with stand-ins for Android: it finds without Gradle what would stop a build. False on a machine without Java. */
export async function checkKotlin(files) {
  const hasJava = await run('java', ['-version']).then(
    () => true,
    () => false,
  )
  if (!hasJava) return false
  const output = await mkdtemp(join(tmpdir(), 'kovarelo-kotlin-'))
  try {
    await run('java', [
      '-cp',
      join(compiler, 'kotlin-compiler.jar'),
      'org.jetbrains.kotlin.cli.jvm.K2JVMCompiler',
      '-kotlin-home',
      join(compiler, '..'),
      '-nowarn',
      '-d',
      output,
      join(root, 'scripts/kotlin'),
      ...files,
    ])
    return true
  } finally {
    await rm(output, { recursive: true, force: true })
  }
}

/** All that is ours. */
export async function ownKotlin() {
  const modules = join(root, 'modules')
  const files = await readdir(modules, { recursive: true })
  return files.filter((file) => file.endsWith('.kt')).map((file) => join(modules, file))
}
