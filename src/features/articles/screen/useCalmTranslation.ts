import { useCallback, useEffect, useRef } from 'react'
import { useTranslation } from '@/ui/text/translation/TranslationScope'

const restAfterScroll = 220

/** Lets translations that arrive while the reader scrolls wait until the page rests. */
export function useCalmTranslation(): () => void {
  const translation = useTranslation()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(
    () => () => {
      clearTimeout(timer.current)
      translation?.setRenderUpdatesDeferred(false, 'detail_dispose')
    },
    [translation],
  )
  return useCallback(() => {
    if (!translation?.isEnabled) return
    translation.setRenderUpdatesDeferred(true, 'detail_scroll_user_active')
    clearTimeout(timer.current)
    timer.current = setTimeout(
      () => translation.setRenderUpdatesDeferred(false, 'detail_scroll_scroll_end'),
      restAfterScroll,
    )
  }, [translation])
}
