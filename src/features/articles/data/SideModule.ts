import { isJsonObject } from '@/core/text/json'
import type { Article } from '@/features/news/model/Article'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { mapsOf } from '@/features/news/model/jsonValues'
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

export function sideModuleFromJson(json: unknown): SideModule {
  const { board, name, content } = isJsonObject(json) ? json : {}
  if (typeof board !== 'string' || typeof name !== 'string' || !Array.isArray(content)) {
    throw new TypeError('A side module needs a board, a name and a content')
  }
  if (!knownBoards.includes(board)) throw new TypeError(`Board section article desconocida: ${board}`)
  // Both boards hold both kinds of item; only an item with "links" recommends a page.
  const items = mapsOf(content).map(
    (item): SideModuleItem =>
      'links' in item
        ? { kind: 'link', card: suggestedLinkCardFromJson(item) }
        : { kind: 'article', article: articleFromJson(item) },
  )
  return { board, name, items }
}
