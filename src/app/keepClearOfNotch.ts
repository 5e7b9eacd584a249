import { autorun } from 'mobx'
import type { Router } from '@/navigation/Router'

/**
 * An iPhone held sideways has its notch over the edge of pages that fill the screen, and the first letters of their lines
 * under it. Only black pages and the tab with the films fill it then: all others end beside the notch, and are as much
 * narrower.
 */
export function keepClearOfNotch(router: Pick<Router, 'current'>): () => void {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')!
  const whole = viewport.content
  const sideways = matchMedia('(orientation: landscape)')
  const fit = () => {
    const { isBlack, tab } = router.current.route
    const isClear = sideways.matches && !isBlack && tab !== 'express'
    const content = isClear ? whole.replace(/,\s*viewport-fit=cover/, '') : whole
    // Said again, it would undo the reader's zoom.
    if (viewport.content !== content) viewport.content = content
  }
  sideways.addEventListener('change', fit)
  const stop = autorun(fit)
  return () => {
    stop()
    sideways.removeEventListener('change', fit)
    viewport.content = whole
  }
}
