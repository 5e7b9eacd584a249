import { keepKeyboard } from './keepKeyboard'
import { passScrollers } from './passScrollers'
import { pressByKey } from './pressByKey'
import { showFocus } from './showFocus'

/** What keys do beyond what browsers do by themselves. Answers with the way to end it. */
export function hearKeys(): () => void {
  // The last one leads on, and the others hear of that afterwards.
  const ends = [pressByKey(), keepKeyboard(), showFocus(), passScrollers()]
  return () => {
    for (const end of ends) end()
  }
}
