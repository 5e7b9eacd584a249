import { setLogWriter } from '@/core/diagnostics/log'
import { resetNativeSide } from './native/state'
import { phone, turnTo } from './native/window'

// A machine that had something else to do for a moment: what is really wrong fails twice.
jest.retryTimes(Number(process.env.TRIES ?? 2) - 1, { logErrorsBeforeRetry: true })

/** What the toolkit complains about in the console fails the journey in which it was said. */
let complaints: string[]

beforeEach(() => {
  complaints = []
  const listen = (...words: unknown[]) => void complaints.push(words.map(String).join(' '))
  jest.spyOn(console, 'warn').mockImplementation(listen)
  jest.spyOn(console, 'error').mockImplementation(listen)
  setLogWriter(undefined)
  resetNativeSide()
  turnTo(phone)
})

afterEach(() => expect(complaints).toEqual([]))

// What the app still had in mind for later ends with the journeys of a file.
const timers = new Set<NodeJS.Timeout>()
const start = globalThis.setTimeout
let isOver = false
globalThis.setTimeout = Object.assign((...order: Parameters<typeof start>) => {
  const timer = start(...order)
  if (isOver) clearTimeout(timer)
  else timers.add(timer)
  return timer
}, start)
afterAll(() => {
  isOver = true
  timers.forEach(clearTimeout)
})
