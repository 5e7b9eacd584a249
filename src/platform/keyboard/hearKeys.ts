import { keepKeyboard } from './keepKeyboard'
import { pressByKey } from './pressByKey'
import { showFocus } from './showFocus'

/** What keys do beyond what browsers do by themselves. Answers with the way to end it. */
export function hearKeys(): () => void {
  const ends = [pressByKey(), keepKeyboard(), showFocus()]
  return () => {
    for (const end of ends) end()
  }
}
