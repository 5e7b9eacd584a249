import { compareStructural, reaction } from 'mobx'
import { afterPatience } from '@/core/async/afterPatience'
import { seconds } from '@/core/time/durations'

/** A recording that gives no sign for so long won't come any more. No device says so. */
const longestSilence = 30 * seconds

/** `signs` change with each sign of life, and are false while nobody waits for any. */
export function whenSilent(signs: () => readonly number[] | false, giveUp: () => void) {
  let stopWaiting = () => {}
  const awaitSign = (known: readonly number[] | false) => {
    stopWaiting()
    if (known) stopWaiting = afterPatience(longestSilence, giveUp)
  }
  reaction(signs, awaitSign, { equals: compareStructural })
}
