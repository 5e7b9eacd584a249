// Takes the timers as they are now: a journey's own patience has nothing to do with the phone's.
import '@testing-library/react-native/pure'
import { AppState } from 'react-native'
import { setLogWriter } from '@/core/diagnostics/log'
import { endTimer, startTimer } from './native/clocks'
import { emptyDisk } from './native/files'
import { firebase } from './native/firebase'
import { resetNativeSide } from './native/state'
import { phone, turnTo } from './native/window'

// A machine that had something else to do for a moment: what is really wrong fails twice.
jest.retryTimes(Number(process.env.TRIES ?? 2) - 1, { logErrorsBeforeRetry: true })

/** What the toolkit complains about in the console fails the journey in which it was said, as does what a service drops. */
let complaints: string[]

beforeEach(() => {
  complaints = []
  firebase.dropped = []
  const listen = (...words: unknown[]) => void complaints.push(words.map(String).join(' '))
  jest.spyOn(console, 'warn').mockImplementation(listen)
  jest.spyOn(console, 'error').mockImplementation(listen)
  setLogWriter(undefined)
  resetNativeSide()
  emptyDisk()
  Object.assign(AppState, { currentState: 'active' })
  turnTo(phone)
})

afterEach(() => expect(complaints).toEqual([]))
afterEach(() => expect(firebase.dropped).toEqual([]))

// What the app still had in mind for later ends with the journeys of a file.
const timers = new Set<NodeJS.Timeout>()
let isOver = false
// What the app gives up after so long is only late here, on a machine with much else to do. Journeys wait for longer.
const isPatience = (delay: number) => delay >= 15_000 && delay < 60_000
globalThis.setTimeout = Object.assign(
  (task: (...given: unknown[]) => void, delay = 0, ...given: unknown[]) => {
    const timer = startTimer(() => task(...given), isPatience(delay) ? 6 * delay : delay)
    if (isOver) endTimer(timer)
    else timers.add(timer)
    return timer
  },
  globalThis.setTimeout,
)
globalThis.clearTimeout = endTimer
afterAll(() => {
  isOver = true
  timers.forEach(endTimer)
})
