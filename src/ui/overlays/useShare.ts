import { useCallback } from 'react'
import type { ShareOptions, ShareOutcome } from '@/platform/share/ShareOptions'
import { shareText } from '@/platform/share/shareText'
import { useSnackBars } from './SnackBarScope'

/** Shares a text, and says so where it was only copied or not even that: without a share sheet nothing is to be seen. */
export function useShare(): (text: string, options?: ShareOptions) => Promise<ShareOutcome> {
  const snackBars = useSnackBars()
  return useCallback(
    async (text, options) => {
      const outcome = await shareText(text, options)
      if (outcome === 'copied') snackBars.showLinkCopied()
      if (outcome === 'unavailable') snackBars.showTimed('No se pudo compartir en este momento')
      return outcome
    },
    [snackBars],
  )
}
