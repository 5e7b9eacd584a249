import { type JsonMap, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson } from '@/features/news/model/articleFromJson'
import { mapsOf, wordsOf } from '@/features/news/model/jsonValues'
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

/** Other boards are meant for others, and an empty one is no damage: nobody needs to hear of them. */
export function sideModulesFromJson(json: unknown): SideModule[] {
  return mapsOf(json)
    .filter(({ board }) => knownBoards.includes(textOf(board)))
    .map(({ board, name, content }) => ({
      board: textOf(board),
      name: wordsOf(name),
      items: readEach(content, itemFromJson),
    }))
    .filter(({ items }) => items.length > 0)
}

/**
 * Both boards hold both kinds of item. One with "links" and no address of its own recommends a page; the newspaper's channel may
 * lead nowhere at all.
 */
function itemFromJson(item: JsonMap): SideModuleItem {
  const article = 'links' in item && !item.url ? undefined : articleItemFromJson(item)
  return article && (article.id > 0 || article.mediaUrl !== '')
    ? { kind: 'article', article }
    : { kind: 'link', card: suggestedLinkCardFromJson(item) }
}
