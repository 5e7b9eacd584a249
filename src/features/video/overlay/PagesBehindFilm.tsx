import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StillPages } from '@/ui/layout/StillPages'
import type { GlobalVideoOverlay } from './GlobalVideoOverlay'

/** The app's pages, which wait unmoved while a film has the whole screen. */
export const PagesBehindFilm = observer(function PagesBehindFilm({
  overlay,
  children,
}: {
  overlay: GlobalVideoOverlay
  children: ReactNode
}) {
  return <StillPages isStill={overlay.isFullScreen || overlay.isInPhoneWindow}>{children}</StillPages>
})
