import type { Router } from '@/navigation/Router'
import { hearKeys } from '@/platform/keyboard/hearKeys'
import { showNames } from '@/ui/buttons/showNames'
import { keepLines } from '@/ui/lists/keepLines'
import { keepPlacesOnTurn } from '@/ui/lists/keepPlacesOnTurn'
import { keepClearOfNotch } from './keepClearOfNotch'

/** What browsers don't do by themselves, or not all of them. Answers with the way to end it. */
export function helpBrowser(router: Router): () => void {
  const ends = [hearKeys(), keepLines(), keepPlacesOnTurn(), keepClearOfNotch(router), showNames()]
  return () => {
    for (const end of ends) end()
  }
}
