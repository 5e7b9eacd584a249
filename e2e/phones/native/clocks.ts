import { AppState, Platform } from 'react-native'

const { setTimeout: start, clearTimeout: end } = globalThis

/** The phone's own, which always run. */
export const later = start

/** How long the app has something to do that Android lets it do unseen: a car is there, or a listener waits. */
export const tasks = new Set<() => boolean>()

/** Times as fast as others, for journeys on which somebody has to be patient. */
export const pace = { is: 1 }

/** `JavaTimerManager` stops them all while nobody looks at the app and no such task is under way. iOS has no such thing. */
const areStill = () =>
  Platform.OS === 'android' &&
  AppState.currentState === 'background' &&
  ![...tasks].some((isUnderWay) => isUnderWay())

/** The app's timers. What comes due while they stand still comes as soon as they run again. */
export function startTimer(task: () => void, delay: number): NodeJS.Timeout {
  const run = () => {
    if (ended.has(timer)) return
    if (areStill()) start(run, 10)
    else task()
  }
  const timer = start(run, delay / pace.is)
  return timer
}

const ended = new WeakSet<object>()
export function endTimer(timer?: NodeJS.Timeout | string | number | null) {
  if (typeof timer === 'object' && timer) ended.add(timer)
  end(timer ?? undefined)
}
