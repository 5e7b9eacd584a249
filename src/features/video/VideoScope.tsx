import type { SoundFloor } from '@/core/sound/SoundFloor'
import { serviceScope } from '@/ui/serviceScope'
import type { SmallWindow } from './smallWindow/SmallWindow'

export interface VideoServices {
  floor: SoundFloor
  smallWindow: SmallWindow
  /** Whose embedded player shows the films: the video platform's, or the newsroom's in its place. */
  playerOrigin: string
  /** The newspaper's site. The platform shows films only to pages that say who they are, and on phones that is it. */
  home: string
  openOutside(address: string): void
}

export const [VideoScope, useVideo] = serviceScope<VideoServices>('Video')
