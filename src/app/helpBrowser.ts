import { hearKeys } from '@/platform/keyboard/hearKeys'
import { keepLines } from '@/ui/lists/keepLines'
import { keepPlacesOnTurn } from '@/ui/lists/keepPlacesOnTurn'

/** What browsers don't do by themselves, or not all of them. Answers with the way to end it. */
export function helpBrowser(): () => void {
  const ends = [hearKeys(), keepLines(), keepPlacesOnTurn()]
  return () => {
    for (const end of ends) end()
  }
}
