import { execFileSync } from 'node:child_process'
import { cpSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'

const root = join(import.meta.dirname, '..')
const copy = join(root, '.cache/readme')

test("the README's feature, copied as it stands, compiles", () => {
  rmSync(copy, { recursive: true, force: true })
  cpSync(join(root, 'src'), join(copy, 'src'), { recursive: true })
  symlinkSync(join(root, 'assets'), join(copy, 'assets'))
  const readme = readFileSync(join(root, 'README.md'), 'utf8')
  for (const [, file, code] of readme.matchAll(/```tsx?\n\/\/ (\S+)\n(.*?)```/gs)) {
    mkdirSync(dirname(join(copy, file!)), { recursive: true })
    writeFileSync(join(copy, file!), code!)
  }
  const edit = (file: string, change: (code: string) => string) =>
    writeFileSync(join(copy, file), change(readFileSync(join(copy, file), 'utf8')))
  const route = /`(shelf: .*?)`/.exec(readme)?.[1] ?? ''
  edit('src/navigation/routes.ts', (code) => code.replace('const table = {', `const table = { ${route}`))
  edit('src/app/features/features.ts', (code) =>
    `import { shelf } from '@/features/shelf/feature'\n${code}`.replace('  welcome,', '  welcome, shelf,'),
  )
  const project = { extends: '../../tsconfig.json', compilerOptions: { paths: { '@/*': ['./src/*'] } } }
  writeFileSync(
    join(copy, 'tsconfig.json'),
    JSON.stringify({ ...project, include: ['src/app'], exclude: ['**/*.test.*'] }),
  )
  const tsc = join(root, 'node_modules/.bin/tsc')
  expect(() => execFileSync(tsc, ['--project', copy], { encoding: 'utf8' })).not.toThrow()
  rmSync(copy, { recursive: true })
})
