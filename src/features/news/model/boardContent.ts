import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import { isArticleDetailType } from '../detail/articleKind'
import { readArticleId } from './articleFromJson'
import { opinionKinds } from './pieceTitle'

/** What a board's feed entry needs before `articleFromJson` can read its items. */

/** The article entries of a board's "content", however deep the feed has nested them. */
export function collectBoardContent(value: unknown): JsonMap[] {
  if (Array.isArray(value)) return value.flatMap(collectBoardContent)
  if (!isJsonObject(value)) return []
  const opinionKey = opinionKinds.find((key) => isJsonObject(value[key]))
  if (opinionKey) return [{ [opinionKey]: value[opinionKey] }]
  if (isArticleLikeEntry(value)) return [value]
  if ('content' in value) return collectBoardContent(value.content)
  return Object.values(value).flatMap(collectBoardContent)
}

function isArticleLikeEntry(map: JsonMap): boolean {
  if (typeof map.type === 'string' && /^\s*iframe\s*$/i.test(map.type))
    return (textOf(map.content) + textOf(map.url)).trim() !== ''
  if (isJsonObject(map.content) && isJsonObject(map.content.link)) {
    const { link, paragraph, text } = map.content
    if (textOf(link.href).trim() && (textOf(paragraph).trim() || textOf(text).trim())) return true
  }
  if ('url' in map) return 'title' in map
  // An article is found by its number as well. Without one it may be a heading over others.
  return (
    textOf(map.title) !== '' && isArticleDetailType(textOf(map.type)) && readArticleId(map.id) !== undefined
  )
}

const formatAliases = new Map([
  ['board-opening', 'opening1'],
  ['board-opening2', 'opening2'],
  ['board-opening-2', 'opening2'],
  ['board-opening-two', 'opening2'],
])

export function normalizeBoardFormat(name: string | undefined): string {
  const format = (name ?? '').trim().toLowerCase()
  return formatAliases.get(format) ?? format
}

/** A hand-made link entry in the shape of an article item; absent when it has no target or no title. */
export function buildExternalLinkItem(value: unknown): JsonMap | undefined {
  if (!isJsonObject(value) || !isJsonObject(value.link)) return undefined
  const url = textOf(value.link.href).trim()
  const lead = textOf(value.paragraph).trim()
  const text = textOf(value.text).trim()
  const title = lead || text
  return url && title ? { id: 'manualId', url, title, lead, text, type: 'externo' } : undefined
}
