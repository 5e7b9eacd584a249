import type { ComponentType } from 'react'
import type { EventParameters } from '@/core/analytics/AnalyticsService'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { Connectivity } from '@/platform/connectivity/Connectivity'
import type { SystemUiController } from '@/ui/layout/SystemUiController'
import { serviceScope } from '@/ui/serviceScope'
import type { VideoAnalytics } from './analytics/videoAnalytics'
import type { VerticalVideosDatasource } from './feed/VerticalVideosDatasource'
import type { GlobalVideoOverlay } from './overlay/GlobalVideoOverlay'

/** "Guardar", where the newspaper offers it. */
interface VideoSaving {
  isSaved(id: number, certain?: boolean): boolean
  /** `place`: what the analytics learn of the film. */
  toggle(
    article: { id: number; title: string; url: string; thumbnail: string; lead: string },
    place: EventParameters,
  ): void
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

  feed: Pick<VerticalVideosDatasource, 'fetchVideos'>
  config: Pick<RemoteConfigService, 'getFlag' | 'getString'>
  analytics: VideoAnalytics
  /** The article that a film belongs to, if any. Rejects when it can't be had. */
  findArticle(id: number): Promise<ArticleDetail | undefined>
  readonly saving: VideoSaving | undefined
  /** The app's bar with the tabs, which lies over the videos of a board for a while. */
  BottomBar: ComponentType
}

export const [VideoScope, useVideo] = serviceScope<VideoServices>('Video')
