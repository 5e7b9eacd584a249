import { ApiException } from '@/core/network/failures/ApiException'
import { isJsonObject, listOf } from '@/core/text/json'
import { type SavedArticle, savedArticlesFromJson } from '@/features/saved/data/SavedArticle'

/** An article on the reader's list of what they want to hear. */
export type SavedAudio = Pick<SavedArticle, 'id' | 'title' | 'url' | 'thumbnail'>

/** The account writes down both lists in the same way. What is no article of ours cannot be read aloud. */
export function savedAudiosFromJson(json: unknown, onForeign = () => {}): SavedAudio[] {
  const data = (isJsonObject(json) ? json.data : undefined) ?? []
  if (!listOf(data))
    throw new ApiException('Formato de respuesta inválido para playlist', { kind: 'format', statusCode: 200 })
  const saved = savedArticlesFromJson({ data })
  const articles = saved.filter(({ id }) => id > 0)
  for (let count = articles.length; count < saved.length; count++) onForeign()
  return articles.map(({ id, title, url, thumbnail }) => ({ id, title, url, thumbnail }))
}
