import { reaction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import type { Move, Router } from './Router'

interface NavigationWatchers {
  performance: Pick<PerformanceService, 'enabled' | 'startTrace' | 'stopTrace'>
  isTracingEnabled: () => boolean
  /** Gives the phone's own bars the colours of the new screen. */
  refreshSystemBars: () => void
}

const systemBarsDelay = 100

/** Android may make another window for the running app: there the last move stands again, and nobody has moved. */
const followed = new WeakSet<Move>()

/** Tells those who follow the reader about each change of place. Ends with the returned function. */
export function watchNavigation(
  router: Router,
  { performance, isTracingEnabled, refreshSystemBars }: NavigationWatchers,
): () => void {
  const trace = ({ from, to }: Move) => {
    if (!performance.enabled || !isTracingEnabled()) return
    void performance.startTrace('screen_navigation', {
      from: from?.route.name ?? 'unknown',
      to: to.route.name,
      navigation_source: 'organic',
      operation_result: 'pending',
    })
    const hasCome = () => void performance.stopTrace('screen_navigation', { operation_result: 'success' })
    requestAnimationFrame(() => setTimeout(hasCome))
  }

  let barsTimer: ReturnType<typeof setTimeout> | undefined
  const follow = (move: Move | undefined) => {
    if (!move) return
    log.debug(`locationNaV----------------: ${move.to.path}`)
    clearTimeout(barsTimer)
    barsTimer = setTimeout(refreshSystemBars, systemBarsDelay)
    // A page that takes the place of another is no way from one screen to the next, nor is another section of the home.
    const isWay = move.kind !== 'replace' && move.from?.key !== move.to.key
    if (isWay && !followed.has(move)) trace(move)
    followed.add(move)
  }

  const stop = reaction(() => router.lastMove, follow, { fireImmediately: true })
  return () => {
    stop()
    clearTimeout(barsTimer)
  }
}
