import { spawn } from 'node:child_process'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

/** Tools may neither phone home nor wait for a person. */
const quiet = {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_UPDATE_CHECK: '1',
  // It would write its own taste into tsconfig.json.
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  // Without it a debugger is fetched from the internet at every start.
  EXPO_UNSTABLE_HEADLESS: '1',
  DO_NOT_TRACK: '1',
  NO_UPDATE_NOTIFIER: '1',
}

/** What Node's own tools need to end with whoever has started them, also by force. */
const leash = `--import=${new URL('endWithParent.mjs', import.meta.url)} ${process.env.NODE_OPTIONS ?? ''}`

/** Windows starts the project's tools through its shell only, and that takes a whole line. */
const isWindows = process.platform === 'win32'
const lineOf = (words) => words.map((word) => (word.includes(' ') ? `"${word}"` : word)).join(' ')

/**
 * Runs a tool of the project, for `limit` milliseconds at most. Its output is shown at once, or only when it fails. One
 * that `endsWithUs` does no more as soon as we end, however that happens; with one that `endsFirst` we wait for its end.
 */
export function run(
  command,
  args,
  { show = false, env = {}, cwd = root, limit, endsWithUs = false, endsFirst = false } = {},
) {
  return new Promise((resolve, reject) => {
    const words = isWindows ? [lineOf([command, ...args])] : [command, args]
    const child = spawn(...words, {
      cwd,
      env: {
        ...process.env,
        ...quiet,
        ...(endsWithUs && { NODE_OPTIONS: leash }),
        ...env,
        PATH: [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter),
      },
      stdio: show ? 'inherit' : [endsWithUs ? 'pipe' : 'ignore', 'pipe', 'pipe'],
      shell: isWindows,
      timeout: limit,
    })
    // Whoever ends the command ends its tools: Ctrl+C reaches them by itself, other signals don't.
    const end = () => child.kill()
    process.once('exit', end)
    child.on('close', () => process.off('exit', end))
    if (endsFirst)
      for (const signal of ['SIGINT', 'SIGTERM']) process.removeAllListeners(signal).on(signal, end)
    let output = ''
    child.stdout?.on('data', (text) => (output += text))
    child.stderr?.on('data', (text) => (output += text))
    child.on('error', reject)
    child.on('close', (code) =>
      code === 0
        ? resolve(output)
        : reject(
            new StepFailed(`${command} ${args.join(' ')}`, output, limit !== undefined && code === null),
          ),
    )
  })
}

/** Something that the person at the keyboard can change: its message says all there is to say. */
export class Problem extends Error {}

export class StepFailed extends Error {
  constructor(command, output, isLate) {
    super(`«${command}» failed`)
    this.output = output
    this.isLate = isLate
  }
}

/** Says what is being done, and how long it took. */
export async function step(name, work) {
  const startedAt = Date.now()
  console.log(`· ${name} …`)
  try {
    const result = await work()
    console.log(`✓ ${name} (${((Date.now() - startedAt) / 1000).toFixed(1)} s)`)
    return result
  } catch (error) {
    console.log(`✗ ${name}`)
    throw error
  }
}

process.once('SIGTERM', () => process.exit(143))

/** Runs the body of a command; a failure is told in the words of the tool that failed. */
export async function main(body) {
  try {
    await body()
  } catch (error) {
    // A tool that was shown has said itself what is wrong.
    if (error instanceof Problem) console.error(error.message)
    else if (!(error instanceof StepFailed)) console.error(error)
    else if (error.output) console.error(`${error.output}\n${error.message}`)
    process.exit(1)
  }
}
