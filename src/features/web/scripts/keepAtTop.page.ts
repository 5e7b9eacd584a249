import { isReturn } from '@/ui/webPage/page/isReturn'

const holdsFor = 3_200
/** For what a page does as soon as it is there. */
const holdsOn = 650

/** Pages that lead to a place within them by themselves, at their beginning and with each step. */
const ownWays =
  /\/especiales|^\/elecciones-colombia-2026\/afinidad-electoral|^\/maquetacion\/pruebas\/elecciones-2026\/elecciones-congreso\//i

/** Whoever opened the page wants to see something further down. */
const leadsFurther = () =>
  location.hash !== '' || /[?&]kv_app_scroll=/.test(location.search) || ownWays.test(location.pathname)

/**
 * A page that was just opened begins at its top, whatever its own scripts remember of another visit. The reader's finger
 * ends that at once, and on the way back everybody finds the place that they left.
 */
export default function keepAtTop({ alsoSteps }: { alsoSteps: boolean }): void {
  let until = 0
  const hold = () => {
    until = leadsFurther() ? 0 : Date.now() + holdsFor
  }
  const release = () => {
    until = 0
  }
  // In one go: a page that glides would begin its way anew with each step of it, and hardly move.
  const toTop = () => {
    if (Date.now() < until && window.scrollY > 0) window.scrollTo({ top: 0, left: 0, behavior: 'instant' })
  }
  if (!isReturn()) hold()
  addEventListener('scroll', toTop, { passive: true })
  // On a slow network that takes longer. Whoever has moved it by then stays where they are.
  for (const moment of ['DOMContentLoaded', 'load'])
    addEventListener(moment, () => {
      if (until > 0) until = Math.max(until, Date.now() + holdsOn)
    })
  for (const touch of ['touchstart', 'pointerdown', 'wheel', 'keydown'])
    addEventListener(touch, release, { passive: true, capture: true })
  addEventListener('popstate', release)

  // Some pages open the next one without a new document. Those that only replace their address may do so while they are read.
  if (!alsoSteps) return
  const { pushState } = history
  history.pushState = (...state) => {
    const before = location.pathname
    pushState.apply(history, state)
    if (location.pathname === before) return
    hold()
    toTop()
  }
}
