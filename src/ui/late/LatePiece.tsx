import { type ReactNode, useEffect, useRef } from 'react'
import { log } from '@/core/diagnostics/log'
import { openNewerApp } from '@/platform/newerApp/openNewerApp'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { type LateScreen, useLateScreen } from './LateScreen'
import { PieceBoundary } from './PageBoundary'

interface LatePieceProps<Props extends object> {
  screen: LateScreen<Props>
  given: Props
  /** Keeps its place until its code is here. */
  placeholder?: ReactNode
  /** For what the reader has asked for, and misses. */
  onFailure?: () => void
  /** Where a gap would need an explanation. */
  renderFailure?: (failure: unknown, onRetry: () => unknown) => ReactNode
}

/**
 * A part of a page, or what lies over all of them. When its code does not come, or it can't be drawn, the page stays as
 * it is; the code is asked for again as soon as there is a network.
 */
export function LatePiece<Props extends object>({
  screen,
  given,
  placeholder = null,
  onFailure,
  renderFailure,
}: LatePieceProps<Props>) {
  const { drawn, failure, load } = useLateScreen(screen, given)
  const tell = useRef(onFailure)
  tell.current = onFailure
  useReloadOnReturn(failure?.error, load)
  useEffect(() => {
    if (!failure) return
    log.debug(`A piece of the page did not come: ${failure.error}`)
    tell.current?.()
  }, [failure])
  if (drawn) return <PieceBoundary>{drawn}</PieceBoundary>
  if (!failure || !renderFailure) return placeholder
  // What doesn't come though there is a network has been replaced by newer code.
  const retry = async () => {
    await load()
    if (!screen.value) await openNewerApp()
  }
  return renderFailure(failure.error, retry)
}
