import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import type { Article } from '@/features/news/model/Article'
import { videosFromFeed } from './videosFromFeed'

/** The newspaper's short films. Builds without such a feed have no address for it. */
export class VerticalVideosDatasource {
  constructor(
    private readonly api: Pick<ApiClient, 'get' | 'reportFailure'>,
    private readonly address: string | undefined,
  ) {}

  /** The newest first; none when the newsroom has none today. */
  async fetchVideos(): Promise<Article[]> {
    if (!this.address) throw new Error('This build has no feed of short videos')
    try {
      const response = await this.api.get(this.address, { lifetime: 0 })
      if (response.status === 404 || (response.ok && response.text.trim() === '')) return []
      if (!response.ok) throw ApiException.forStatus(response.status)
      const videos = videosFromFeed(response.json())
      log.debug(`[VERTICAL_VIDEOS] Total videos loaded from endpoint "${this.address}": ${videos.length}`)
      return videos
    } catch (error) {
      this.api.reportFailure(this.address, error, { method: 'GET', feature: 'vertical_videos' })
      throw error
    }
  }
}
