import type { JsonMap } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson } from '@/features/news/model/articleFromJson'
import { wordsOf } from '@/features/news/model/jsonValues'
import { type SuggestedLinkCard, suggestedLinkCardFromJson } from '@/features/news/model/SuggestedLinkCard'

export type SideModuleItem =
  | { readonly kind: 'article'; readonly article: Article }
  | { readonly kind: 'link'; readonly card: SuggestedLinkCard }

/** A list under the article that belongs to its section. */
export interface SideModule {
  readonly board: string
  readonly name: string
  readonly items: readonly SideModuleItem[]
}

const knownBoards = ['article-suggestions', 'article-sidebar-ponte-al-dia']

export function sideModuleFromJson({ board, name, content }: JsonMap): SideModule {
  if (typeof board !== 'string' || !knownBoards.includes(board))
    throw new TypeError(`Board section article desconocida: ${board}`)
  const items = readEach(content, itemFromJson)
  if (items.length === 0) throw new TypeError('A side module needs something to offer')
  return { board, name: wordsOf(name), items }
}

/** Both boards hold both kinds of item. One with "links" recommends a page; the newspaper's channel may lead nowhere at all. */
function itemFromJson(item: JsonMap): SideModuleItem {
  const article = 'links' in item ? undefined : articleItemFromJson(item)
  return article && (article.id > 0 || article.mediaUrl !== '')
    ? { kind: 'article', article }
    : { kind: 'link', card: suggestedLinkCardFromJson(item) }
}
