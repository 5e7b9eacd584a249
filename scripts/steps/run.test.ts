import { spawn } from 'node:child_process'
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
// @ts-expect-error: the scripts are plain JavaScript
import { run } from './run.mjs'

const tool = `
  process.on('SIGINT', () => {})
  require('node:fs').writeFileSync(process.argv[1], String(process.pid))
  setInterval(() => {}, 1000)`

test('an installation doesn’t outlive whoever has started it, not even when that is ended by force', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'run-'))
  const file = join(folder, 'tool')
  const starter = spawn(process.execPath, [
    '-e',
    `import(${JSON.stringify(join(import.meta.dirname, 'run.mjs'))}).then(({ run }) =>
       run('node', ['-e', ${JSON.stringify(tool)}, ${JSON.stringify(file)}], { endsWithUs: true }))`,
  ])
  await expect.poll(() => existsSync(file) && readFileSync(file, 'utf8')).toMatch(/\d/)
  const id = Number(readFileSync(file, 'utf8'))
  expect(process.kill(id, 0)).toBe(true)
  starter.kill('SIGKILL')
  await expect.poll(() => isRunning(id)).toBe(false)
  rmSync(folder, { recursive: true })
})

test('nor does it wait for that, and its own tools keep their input', async () => {
  const its = `require('node:child_process').execFileSync('node', ['-p', '1 + 1'], { input: '' }).toString()`
  expect(await run('node', ['-p', its], { endsWithUs: true })).toContain('2')
})

test.each(['SIGINT', 'SIGTERM'] as const)(
  '%s to the starter alone reaches the newsroom, whose end it awaits',
  async (signal) => {
    const newsroom = `
    process.once('SIGTERM', () => setTimeout(() => process.exit(console.log('the last answer')), 300))
    setInterval(() => {}, 1000)
    console.log('open')`
    const starter = spawn(process.execPath, [
      '-e',
      `import(${JSON.stringify(join(import.meta.dirname, 'run.mjs'))}).then(({ run }) =>
       run('node', ['-e', ${JSON.stringify(newsroom)}], { show: true, endsFirst: true }))`,
    ])
    let output = ''
    starter.stdout.on('data', (text) => (output += text))
    await expect.poll(() => output).toBe('open\n')
    starter.kill(signal)
    await new Promise((ended) => starter.once('exit', ended))
    expect(output).toBe('open\nthe last answer\n')
  },
)

function isRunning(id: number): boolean {
  try {
    return process.kill(id, 0)
  } catch {
    return false
  }
}
