import { hearKeys } from '@/platform/keyboard/hearKeys'
import { keepLines } from '@/ui/lists/keepLines'

/** What browsers don't do by themselves, or not all of them. Answers with the way to end it. */
export function helpBrowser(): () => void {
  const ends = [hearKeys(), keepLines()]
  return () => {
    for (const end of ends) end()
  }
}
