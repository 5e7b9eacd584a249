import { spawn } from 'node:child_process'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'

interface Message {
  id?: number
  result?: unknown
  error?: { message: string }
  method?: string
  params?: unknown
}

/** A page of a browser that is spoken to only in passing. */
export interface UnwatchedPage {
  send<Result>(order: string, details?: object): Promise<Result>
  run<Result>(script: string): Promise<Result>
  on<Details>(event: string, act: (details: Details) => void): void
  close(): Promise<void>
}

/**
 * The journeys' driver has the browser write down where in the code each request, timer and frame began, all the time.
 * No reader pays for that, so no measurement should: here nothing is switched on, and the page goes its way.
 */
export async function openUnwatched(): Promise<UnwatchedPage> {
  const profile = await mkdtemp(join(tmpdir(), 'kovarelo-bench-'))
  const browser = spawn(
    process.env.CHROMIUM ?? '/usr/bin/chromium',
    [
      '--headless',
      '--remote-debugging-port=0',
      `--user-data-dir=${profile}`,
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--hide-scrollbars',
      '--mute-audio',
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      'about:blank',
    ],
    { stdio: ['ignore', 'ignore', 'pipe'] },
  )
  const ended = new Promise((resolve) => browser.once('exit', resolve))
  const door = await new Promise<string>((resolve, reject) => {
    browser.once('error', reject)
    browser.once('exit', () => reject(new Error('The browser did not start')))
    createInterface(browser.stderr).on('line', (line) => {
      const address = /DevTools listening on ws:\/\/([^/]+)/.exec(line)?.[1]
      if (address) resolve(address)
    })
  })
  const pages = (await (await fetch(`http://${door}/json`)).json()) as {
    type: string
    webSocketDebuggerUrl: string
  }[]
  const socket = new WebSocket(pages.find(({ type }) => type === 'page')!.webSocketDebuggerUrl)
  await new Promise((resolve) => socket.addEventListener('open', resolve, { once: true }))

  const waiting = new Map<number, (answer: Message) => void>()
  const listeners = new Map<string, (details: never) => void>()
  socket.addEventListener('message', ({ data }) => {
    const message = JSON.parse(String(data)) as Message
    if (message.id === undefined) return listeners.get(message.method ?? '')?.(message.params as never)
    waiting.get(message.id)?.(message)
    waiting.delete(message.id)
  })
  let count = 0
  const send = async <Result>(order: string, details: object = {}) => {
    const id = ++count
    const answer = await new Promise<Message>((resolve) => {
      waiting.set(id, resolve)
      socket.send(JSON.stringify({ id, method: order, params: details }))
    })
    if (answer.error) throw new Error(`${order}: ${answer.error.message}`)
    return answer.result as Result
  }
  return {
    send,
    async run<Result>(script: string) {
      const options = { expression: script, awaitPromise: true, returnByValue: true }
      const { result, exceptionDetails } = await send<{
        result: { value: Result }
        exceptionDetails?: { exception?: { description?: string } }
      }>('Runtime.evaluate', options)
      if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? 'The script failed')
      return result.value
    },
    on: (event, act) => void listeners.set(event, act),
    async close() {
      socket.close()
      browser.kill()
      await ended
      await rm(profile, { recursive: true, force: true })
    },
  }
}
