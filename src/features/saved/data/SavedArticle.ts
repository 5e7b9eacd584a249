import { isJsonObject } from '@/core/text/json'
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

const text = (value: unknown) => (value == null ? '' : String(value))

/** One damaged entry costs the reader that entry, not the list. */
export function savedArticlesFromJson(json: unknown): SavedArticle[] {
  const data = isJsonObject(json) ? json.data : undefined
  if (!Array.isArray(data)) throw new TypeError('Formato de respuesta inválido para artículos guardados')
  return data.flatMap((item) => savedArticleFromJson(item) ?? [])
}

function savedArticleFromJson(item: unknown): SavedArticle | undefined {
  const resource = isJsonObject(item) ? item.Resource : undefined
  const metadata = isJsonObject(resource) ? resource.metadata : undefined
  if (!isJsonObject(item) || !isJsonObject(metadata)) return undefined
  const savedAt = new Date(text(item.created_at))
  const id = text(metadata.id).replaceAll('CMS-', '')
  const thumbnail = text(metadata.imagen_baja)
  return {
    id: /^\d+$/.test(id) ? Number(id) : 0,
    title: wordsOf(metadata.titulo),
    url: text(metadata.url),
    thumbnail: thumbnail === '0' ? '' : thumbnail,
    lead: wordsOf(metadata.lead),
    savedAt: Number.isNaN(savedAt.getTime()) ? new Date() : savedAt,
  }
}

const trackingNames = /^(utm_.*|gclid|fbclid)$/

/** The address without what says how the reader came to it. */
export function cleanSavedArticleUrl(address: string): string {
  const trimmed = address.trim()
  const [path = '', query] = trimmed.split('?', 2)
  if (query === undefined) return trimmed
  const kept = query.split('&').filter((pair) => !trackingNames.test(pair.split('=', 1)[0] ?? ''))
  return kept.length > 0 ? `${path}?${kept.join('&')}` : path
}
