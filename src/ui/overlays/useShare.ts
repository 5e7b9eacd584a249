import { createContext, useCallback, useContext } from 'react'
import type { ShareOptions, ShareOutcome } from '@/platform/share/ShareOptions'
import { shareText } from '@/platform/share/shareText'
import { useTranslation } from '../text/translation/TranslationScope'
import { useSnackBars } from './SnackBarScope'

/** Told by the app who reports a share sheet that would not open. */
export const ShareReports = createContext<(error: unknown, text: string) => void>(() => {})

/** Shares a text, and says so where it was only copied or not even that: without a share sheet nothing is to be seen. */
export function useShare(): (text: string, options?: ShareOptions) => Promise<ShareOutcome> {
  const snackBars = useSnackBars()
  const report = useContext(ShareReports)
  const translation = useTranslation()
  return useCallback(
    async (text, options = {}) => {
      // Nobody waits for a translator: browsers share only right after a tap.
      const subject = translation?.lookupCached(options.subject ?? '') ?? options.subject
      const onFailure = (error: unknown) => report(error, text)
      const outcome = await shareText(text, { ...options, subject, onFailure })
      if (outcome === 'copied') snackBars.showLinkCopied()
      if (outcome === 'unavailable') snackBars.showTimed('No se pudo compartir en este momento')
      return outcome
    },
    [snackBars, report, translation],
  )
}
