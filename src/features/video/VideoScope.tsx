import type { ComponentType } from 'react'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { Connectivity } from '@/platform/connectivity/Connectivity'
import type { SystemUiController } from '@/ui/layout/SystemUiController'
import { serviceScope } from '@/ui/serviceScope'
import type { VideoAnalytics } from './analytics/videoAnalytics'
import type { VerticalVideosDatasource } from './feed/VerticalVideosDatasource'
import type { GlobalVideoOverlay } from './overlay/GlobalVideoOverlay'

/** An article as the reader's list keeps it. */
export interface SavedVideo {
  id: number
  title: string
  url: string
  image: string
}

/** The reader's saved articles. */
export interface VideoSaving {
  isSaved(id: number): boolean
  /** Resolves to what went wrong, in the reader's words; to nothing when it is saved. */
  save(video: SavedVideo): Promise<string | undefined>
}

export interface VideoServices {
  floor: SoundFloor
  overlay: GlobalVideoOverlay
  /** Whose embedded player shows the films: the video platform's, or the newsroom's in its place. */
  playerOrigin: string
  /** The newspaper's site. The platform shows films only to pages that say who they are, and on phones that is it. */
  home: string
  connectivity: Pick<Connectivity, 'hasNetwork' | 'subscribe'>
  screen: Pick<SystemUiController, 'showFilm' | 'holdUpright'>
  openOutside(address: string): void

  feed: VerticalVideosDatasource
  config: Pick<RemoteConfigService, 'getFlag' | 'getString'>
  analytics: VideoAnalytics
  /** The article that a film belongs to. */
  findArticle(id: number): Promise<ArticleDetail | undefined>
  ensureSignedIn(): Promise<boolean>
  /** A build without saved articles offers no saving. */
  saving?: VideoSaving
  /** The app's bar with the tabs, which lies over the videos of a board for a while. */
  BottomBar: ComponentType
}

export const [VideoScope, useVideo] = serviceScope<VideoServices>('Video')
