import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Speaker } from './Speaker'

let folder: string
let speaker: Speaker
/** Texts in the order in which a voice began them. */
let begun: string[]
let ended: string[]
let speaking: Map<string, () => void>

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'speaker-'))
  begun = []
  ended = []
  speaking = new Map()
  speaker = new Speaker(folder, (text, signal) => {
    begun.push(text)
    return new Promise((resolve, reject) => {
      const stop = () => speaking.delete(text)
      speaking.set(text, () => {
        stop()
        resolve(Buffer.from(text))
      })
      signal.addEventListener('abort', () => {
        stop()
        ended.push(text)
        reject(signal.reason)
      })
    })
  })
})
afterEach(() => rmSync(folder, { recursive: true }))

/** Waits until just these texts are being read. */
const areSpeaking = (...texts: string[]) =>
  vi.waitFor(() => expect([...speaking.keys()]).toEqual(texts), 5000)
const finish = (text: string) => speaking.get(text)?.()

test('forty listeners get two voices, and each text is read once', async () => {
  const heard = Promise.all(
    Array.from({ length: 40 }, (_, index) => speaker.say(`text ${index % 20}`, new AbortController().signal)),
  )
  let most = 0
  const reading = setInterval(() => {
    most = Math.max(most, speaking.size)
    for (const text of [...speaking.keys()]) finish(text)
  }, 5)
  expect(new Set(await heard).size).toBe(20)
  clearInterval(reading)
  expect(most).toBe(2)
  expect(begun).toHaveLength(20)
})

test('a recording ends when its last listener leaves', async () => {
  const [first, second] = [new AbortController(), new AbortController()]
  const heard = [first, second].map(({ signal }) => speaker.say('text', signal).catch(() => 'left'))
  await areSpeaking('text')
  first.abort()
  expect(ended).toEqual([])
  second.abort()
  expect(ended).toEqual(['text'])
  expect(await Promise.all(heard)).toEqual(['left', 'left'])
  const again = speaker.say('text', new AbortController().signal)
  await areSpeaking('text')
  finish('text')
  expect(await again).toMatch(/\.wav$/)
})

test('a recording that can’t be kept is heard all the same', async () => {
  rmSync(folder, { recursive: true })
  writeFileSync(folder, 'no folder')
  const heard = speaker.say('text', new AbortController().signal)
  await areSpeaking('text')
  finish('text')
  expect(await heard).toEqual(Buffer.from('text'))
})
