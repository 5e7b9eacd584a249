import { reaction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import type { AssistantButtonVisibility } from './AssistantButtonVisibility'
import type { Move, Router } from './Router'

interface NavigationWatchers {
  assistantButton: Pick<AssistantButtonVisibility, 'updateAssistantButtonLocation'>
  performance: Pick<PerformanceService, 'enabled' | 'startTrace' | 'stopTrace'>
  isTracingEnabled: () => boolean
  /** Gives the phone's own bars the colours of the new screen. */
  refreshSystemBars?: () => void
}

const systemBarsDelay = 100

type AfterFrame = (work: () => void) => void
const afterNextFrame: AfterFrame = (work) => void requestAnimationFrame(() => setTimeout(work, 0))

/**
 * Tells those who follow the reader about each change of place. None of it happens within the change itself: the
 * new screen comes first. Ends with the returned function.
 */
export function watchNavigation(
  router: Router,
  { assistantButton, performance, isTracingEnabled, refreshSystemBars }: NavigationWatchers,
  afterFrame = afterNextFrame,
): () => void {
  const trace = ({ from, to }: Move) => {
    if (!performance.enabled || !isTracingEnabled()) return
    void performance.startTrace('screen_navigation', {
      from: from?.route.name ?? 'unknown',
      to: to.route.name,
      navigation_source: 'organic',
      operation_result: 'pending',
    })
    afterFrame(() => void performance.stopTrace('screen_navigation', { operation_result: 'success' }))
  }

  let barsTimer: ReturnType<typeof setTimeout> | undefined
  const follow = (move: Move | undefined) => {
    if (!move) return
    const { path } = move.to
    log.debug(`locationNaV----------------: ${path}`)
    afterFrame(() => assistantButton.updateAssistantButtonLocation(path))
    clearTimeout(barsTimer)
    if (refreshSystemBars) barsTimer = setTimeout(refreshSystemBars, systemBarsDelay)
    // A page that takes the place of another is no way from one screen to the next.
    if (move.kind !== 'replace') trace(move)
  }

  const stop = reaction(() => router.lastMove, follow, { fireImmediately: true })
  return () => {
    stop()
    clearTimeout(barsTimer)
  }
}
