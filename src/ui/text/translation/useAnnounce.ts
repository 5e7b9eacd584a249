import { useCallback, useRef } from 'react'
import { within } from '@/core/async/within'
import { seconds } from '@/core/time/durations'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import { announce } from '@/platform/screenReader/announce'
import { say } from '@/platform/screenReader/say'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import { useTranslation } from './TranslationScope'

type Parts = readonly (string | undefined)[]

/** What comes later is no news any more: then it is said in Spanish. */
const patience = 2 * seconds

async function inTheirLanguage(provider: TranslationProvider | undefined, parts: Parts): Promise<string> {
  let said = parts.filter((part): part is string => part !== undefined && part !== '')
  if (provider?.isEnabled) {
    const translated = Promise.all(said.map(provider.translateText)).then((texts) => {
      said = texts
    })
    await within(patience, translated).catch(() => {})
  }
  return said.join(', ')
}

/** What comes up on a page that another one covers is no news for whoever reads there. */
function useSpeaker(speak: (text: string) => void) {
  const latest = useRef<{ provider?: TranslationProvider; isOnTop: boolean }>(undefined)
  latest.current = { provider: useTranslation(), isOnTop: useIsPageOnTop() }
  return useCallback(
    (...parts: Parts) => {
      const { provider, isOnTop } = latest.current!
      if (isOnTop) void inTheirLanguage(provider, parts).then(speak)
    },
    [speak],
  )
}

/** Tells readers who listen of what has come up in a live region, where phones don't do so by themselves. */
export const useAnnounce = () => useSpeaker(announce)

/** Tells readers who listen of what others see without any words for it. */
export const useSay = () => useSpeaker(say)
