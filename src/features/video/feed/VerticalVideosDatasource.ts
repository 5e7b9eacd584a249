import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import type { Article } from '@/features/news/model/Article'
import { videosFromFeed } from './videosFromFeed'

/** The newspaper's short films; none when the newsroom has none today. Builds without such a feed have no address for it. */
export async function fetchShortVideos(
  api: Pick<ApiClient, 'get'>,
  address: string | undefined,
): Promise<Article[]> {
  if (!address) throw new Error('This build has no feed of short videos')
  const response = await api.get(address, { lifetime: 0 })
  if (response.status === 404 || (response.ok && response.text.trim() === '')) return []
  if (!response.ok) throw ApiException.forStatus(response.status)
  return videosFromFeed(response.json())
}
