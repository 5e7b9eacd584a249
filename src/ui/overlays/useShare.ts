import { useCallback } from 'react'
import type { ShareOptions, ShareOutcome } from '@/platform/share/ShareOptions'
import { shareText } from '@/platform/share/shareText'
import { useSnackBars } from './SnackBarScope'

/** Shares a text, and says so where it was only copied: a browser without a share sheet shows nothing by itself. */
export function useShare(): (text: string, options?: ShareOptions) => Promise<ShareOutcome> {
  const snackBars = useSnackBars()
  return useCallback(
    async (text, options) => {
      const outcome = await shareText(text, options)
      if (outcome === 'copied') snackBars.showLinkCopied()
      return outcome
    },
    [snackBars],
  )
}
