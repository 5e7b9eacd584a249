import { log } from '@/core/diagnostics/log'
import type { Article } from '@/features/news/model/Article'

/** The cards that the log tells apart. */
export type CardName = 'FormatOpeningOne' | 'FormatOne' | 'FormatTwo' | 'FormatThree'

/** The large cards catch the eye in the log as well. */
const large: readonly (CardName | undefined)[] = ['FormatOpeningOne', 'FormatOne']

/** A tap without its second line never came to its end. */
export function tapCard(article: Article, onPress: (article: Article) => void, card?: CardName) {
  const [finger, tick] = large.includes(card) ? ['👆 ', '✅ '] : ['', '']
  const name = card ? ` (${card})` : ''
  log.debug(
    `[WIDGET_TAP_FLOW] ${finger}Main widget tapped${name} - ArticleId: ${article.id}, Title: ${article.title}`,
  )
  onPress(article)
  log.debug(`[WIDGET_TAP_FLOW] ${tick}onTap callback executed${name}`)
}
