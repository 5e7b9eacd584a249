import { spawn } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'

let project: string
beforeEach(() => {
  project = mkdtempSync(join(tmpdir(), 'install-'))
  cpSync(import.meta.dirname, join(project, 'scripts/steps'), { recursive: true })
  const lock = JSON.stringify({ packages: { 'node_modules/one': { version: '1.0.0' } } })
  writeFileSync(join(project, 'package-lock.json'), lock)
  // Stands for npm: empties the folder, and fills it once the test lets it.
  mkdirSync(join(project, 'bin'))
  const npm = `#!/usr/bin/env node
    const { appendFileSync, cpSync, existsSync, mkdirSync, rmSync } = require('node:fs')
    if (process.argv[2] === 'ci') {
      appendFileSync('log', 'begins ')
      rmSync('node_modules', { recursive: true, force: true })
      const waiting = setInterval(() => {
        if (!existsSync('goes on')) return
        clearInterval(waiting)
        mkdirSync('node_modules')
        cpSync('package-lock.json', 'node_modules/.package-lock.json')
        appendFileSync('log', 'ends ')
      }, 50)
    }`
  writeFileSync(join(project, 'bin/npm'), npm, { mode: 0o755 })
})
afterEach(() => rmSync(project, { recursive: true }))

function start() {
  const body = `import('./scripts/steps/install.mjs').then(({ ensureInstalled }) => ensureInstalled())`
  const PATH = `${join(project, 'bin')}:${process.env.PATH}`
  const starter = spawn(process.execPath, ['-e', body], { cwd: project, env: { ...process.env, PATH } })
  let output = ''
  starter.stdout.on('data', (text) => (output += text))
  return { starter, said: () => output, end: new Promise((ended) => starter.once('exit', ended)) }
}
const letItGoOn = () => writeFileSync(join(project, 'goes on'), '')
const log = () => readFileSync(join(project, 'log'), 'utf8')

test('of several starts one installs, and the others wait for it', async () => {
  const both = [start(), start()]
  await expect.poll(log).toBe('begins ')
  const all = [...both, start()]
  await expect.poll(() => all.filter(({ said }) => said().includes('Waiting for')).length).toBe(2)
  letItGoOn()
  expect(await Promise.all(all.map(({ end }) => end))).toEqual([0, 0, 0])
  expect(log()).toBe('begins ends ')
})

test('an installation that was interrupted is made again at once', async () => {
  const { starter, end } = start()
  await expect.poll(log).toBe('begins ')
  starter.kill('SIGKILL')
  await end
  const next = start()
  await expect.poll(log).toBe('begins begins ')
  letItGoOn()
  expect(await next.end).toBe(0)
  expect(log()).toBe('begins begins ends ')
})

test('nor does it keep anybody waiting when another program has got its number', async () => {
  const mark = join(project, '.cache/installing')
  mkdirSync(join(project, '.cache'))
  writeFileSync(mark, String(process.pid))
  utimesSync(mark, 0, 0)
  letItGoOn()
  expect(await start().end).toBe(0)
  expect(log()).toBe('begins ends ')
})
