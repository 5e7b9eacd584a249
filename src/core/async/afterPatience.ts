import { seconds } from '../time/durations'

/** So late comes no timer of a phone that was awake. */
const slept = 5 * seconds

/**
 * Gives up on something after so many milliseconds, unless the returned function calls it off. While a phone sleeps nobody
 * has a chance to answer: then the time begins anew.
 */
export function afterPatience(milliseconds: number, giveUp: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>
  const begin = () => {
    const end = Date.now() + milliseconds
    timer = setTimeout(() => (Date.now() - end < slept ? giveUp() : begin()), milliseconds)
  }
  begin()
  return () => clearTimeout(timer)
}
