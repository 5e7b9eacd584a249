import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import type { Article } from '@/features/news/model/Article'
import { videosFromFeed } from './videosFromFeed'

/** The newspaper's short films. */
export class VerticalVideosDatasource {
  constructor(
    private readonly api: Pick<ApiClient, 'get'>,
    /** Nothing in a build without such a feed: there every load fails. */
    readonly feedAddress: string | undefined,
  ) {}

  /** The newest first; none when the newsroom has none today. */
  async fetchVideos(): Promise<Article[]> {
    const videos = videosFromFeed(await this.getFeedJson())
    log.debug(`[VERTICAL_VIDEOS] Total videos loaded from endpoint "${this.feedAddress}": ${videos.length}`)
    return videos
  }

  private async getFeedJson(): Promise<unknown> {
    if (!this.feedAddress) throw new Error('This build has no feed of short videos')
    const response = await this.api.get(this.feedAddress, { lifetime: 0 })
    if (response.status === 404) return undefined
    if (response.status !== 200) throw ApiException.forStatus(response.status)
    return response.text.trim() === '' ? undefined : response.json()
  }
}
