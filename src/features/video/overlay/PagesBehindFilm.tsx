import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StillPages } from '@/ui/layout/StillPages'
import { useVideo } from '../VideoScope'

/** The app's pages, which wait unmoved while a film has the whole screen. */
export const PagesBehindFilm = observer(function PagesBehindFilm({ children }: { children: ReactNode }) {
  const { overlay } = useVideo()
  return <StillPages isStill={overlay.isFullScreen || overlay.isInPhoneWindow}>{children}</StillPages>
})
