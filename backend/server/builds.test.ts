import { execFileSync } from 'node:child_process'
import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
// @ts-expect-error: the scripts are plain JavaScript
import { clearBuilds } from '../../scripts/steps/clearBuilds.mjs'
import { findBuilds } from './builds'
import { startNewsroom } from './startNewsroom'

let folder: string
let made = 0
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'builds-'))
})
afterEach(() => rmSync(folder, { recursive: true }))

const nameOf = (letter: string) => letter.repeat(16)

/** A page and its script. Each is newer than the ones before. */
function build(letter: string): string {
  const app = join(folder, nameOf(letter), 'app')
  const scripts = join(app, '_expo/static')
  mkdirSync(scripts, { recursive: true })
  writeFileSync(join(app, 'index.html'), letter)
  writeFileSync(join(scripts, `${letter}.js`), letter)
  utimesSync(join(app, '..'), ++made, made)
  return app
}

test('a running newsroom stays with its build and the scripts of the one before, whatever is built meanwhile', async () => {
  for (const letter of 'abc') build(letter)
  const newsroom = await startNewsroom({ port: 0, app: findBuilds(folder)[0] })
  const textOf = async (path: string, accept = '*/*') => {
    const answer = await fetch(`${newsroom.origin}${path}`, {
      headers: { accept, 'accept-encoding': 'deflate' },
    })
    return answer.ok && answer.text()
  }
  for (const letter of 'def') build(letter)
  await clearBuilds(folder)
  expect(findBuilds(folder)).toEqual([...'fedcb'].map((letter) => join(folder, nameOf(letter), 'app')))
  expect(await textOf('/home', 'text/html')).toBe('c')
  const scripts = [...'abcf'].map((letter) => textOf(`/_expo/static/${letter}.js`))
  expect(await Promise.all(scripts)).toEqual([false, 'b', 'c', false])

  await newsroom.close()
  await clearBuilds(folder)
  expect(readdirSync(folder).sort()).toEqual([...'def'].map(nameOf))
})

test('what an interrupted build has left goes, what is just being built stays', async () => {
  for (const letter of 'abc') build(letter)
  const ended = execFileSync(process.execPath, ['-p', 'process.pid'], { encoding: 'utf8' }).trim()
  const [left, underWay] = [ended, process.pid].map((id) => join(folder, `${nameOf('d')}.${id}`))
  for (const draft of [left, underWay]) mkdirSync(join(draft!, 'app'), { recursive: true })
  expect(findBuilds(folder)).toHaveLength(3)
  await clearBuilds(folder)
  expect([left, underWay].map((draft) => existsSync(draft!))).toEqual([false, true])
})
