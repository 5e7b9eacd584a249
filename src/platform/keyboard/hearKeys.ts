import { keepKeyboard } from './keepKeyboard'
import { pressByKey } from './pressByKey'

/** What keys do beyond what browsers do by themselves. Answers with the way to end it. */
export function hearKeys(): () => void {
  const ends = [pressByKey(), keepKeyboard()]
  return () => {
    for (const end of ends) end()
  }
}
