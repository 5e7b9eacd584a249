import { createContext, useCallback, useContext } from 'react'
import type { ShareOptions, ShareOutcome } from '@/platform/share/ShareOptions'
import { shareText } from '@/platform/share/shareText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useSnackBars } from './SnackBarScope'

/** Told by the app who reports a share sheet that would not open. */
export const ShareReports = createContext<(error: unknown, text: string) => void>(() => {})

/**
 * Shares a text, and says so where it was only copied or not even that: without a share sheet nothing is to be seen. Mails
 * get the subject, in the reader's language.
 */
export function useShare(
  subject?: string,
): (text: string, options?: Pick<ShareOptions, 'anchor'>) => Promise<ShareOutcome> {
  const title = useTranslated(subject)
  const snackBars = useSnackBars()
  const report = useContext(ShareReports)
  return useCallback(
    async (text, options) => {
      const outcome = await shareText(text, {
        ...options,
        subject: title,
        onFailure: (error) => report(error, text),
      })
      if (outcome === 'copied') snackBars.showLinkCopied()
      if (outcome === 'unavailable') snackBars.showTimed('No se pudo compartir en este momento')
      return outcome
    },
    [snackBars, report, title],
  )
}
