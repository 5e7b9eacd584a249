import { withWebviewQuery } from '@/features/embeds/model/embedAddress'
import type { Board } from '../model/Board'
import { boardKindOf } from '../model/boardKinds'
import { freeHtmlSources } from './freeHtmlSources'

/**
 * The pages of ours in the editors' own boards, under the addresses by which the boards will ask for them. Others hear of a
 * reader only once their page is seen.
 */
export function collectFreeHtmlPreloadUrls(
  boards: readonly Board[],
  isOwnPage: (address: string) => boolean,
): string[] {
  const pages = boards
    .filter((board) => boardKindOf(board) === 'freeHtml')
    .flatMap(({ articles }) => freeHtmlSources(articles))
    .flatMap((source) => ('address' in source && isOwnPage(source.address) ? [source.address] : []))
  return [...new Set(pages.map((page) => withWebviewQuery(page, 'home')))]
}
