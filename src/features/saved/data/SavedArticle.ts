import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject, type JsonMap, listOf, requiredMap, textOf, trimmedText } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { dateOf } from '@/features/news/model/feedDates'
import { wordsOf } from '@/features/news/model/jsonValues'

/** What a reader keeps of an article in their account. */
export interface SavedArticle {
  /** 0 when the account holds something that is no article of ours. */
  readonly id: number
  readonly title: string
  readonly url: string
  readonly thumbnail: string
  readonly lead: string
  readonly savedAt: Date
}

/** How a list of them shows its pictures: square, and so many points wide. */
export const thumbnailWidth = 84

/** An article that both the site and the app have written down is one. */
export function savedArticlesFromJson(json: unknown): SavedArticle[] {
  const data = isJsonObject(json) ? json.data : undefined
  if (!listOf(data))
    throw new ApiException('Formato de respuesta inválido para artículos guardados', { kind: 'format' })
  const known = new Set<number | string>()
  return readEach(data, savedArticleFromJson).filter(({ id, url }) => known.size < known.add(id || url).size)
}

function savedArticleFromJson({ Resource, created_at }: JsonMap): SavedArticle {
  const metadata = requiredMap(requiredMap(Resource).metadata)
  const id = trimmedText(metadata.id).replaceAll('CMS-', '')
  const thumbnail = textOf(metadata.imagen_baja)
  return {
    id: /^\d+$/.test(id) ? Number(id) : 0,
    title: wordsOf(metadata.titulo),
    url: textOf(metadata.url),
    thumbnail: thumbnail === '0' ? '' : thumbnail,
    lead: wordsOf(metadata.lead),
    savedAt: dateOf(created_at) ?? new Date(),
  }
}

const trackingNames = /^(utm_.*|gclid|fbclid)$/i

/** The address without what says how the reader came to it. */
export function cleanSavedArticleUrl(address: string): string {
  const [, path = '', query, place] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(address.trim()) ?? []
  const kept = query?.split('&').filter((pair) => !trackingNames.test(pair.split('=', 1)[0] ?? '')) ?? []
  return `${path}${kept.length > 0 ? `?${kept.join('&')}` : ''}${place}`
}
