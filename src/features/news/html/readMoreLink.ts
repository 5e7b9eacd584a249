import type { HtmlBlock, TextRun } from './parseHtml'

export interface ReadMoreLink {
  /** "Lea también", "Lea además". */
  readonly label: string
  readonly title: string
  readonly href: string
}

const articleAddress = /-\d+\/?(?:[?#]|$)/

/**
 * A paragraph that only leads to another article, "(Lea también: Titular)". The newsroom puts them between
 * the paragraphs of the text, where they would read like one.
 */
export function readMoreLinkOf(blocks: readonly HtmlBlock[]): ReadMoreLink | undefined {
  const [only, second] = blocks
  if (!only || second || only.kind !== 'text') return undefined
  const links = only.runs.filter((run) => run.href)
  const [{ href = '' } = {}] = links
  if (href === '' || links.some((run) => run.href !== href)) return undefined

  const [start, end] = [links[0]!, links.at(-1)!].map((run) => only.runs.indexOf(run))
  const words = (runs: readonly TextRun[]) => runs.map(({ text }) => text).join('')
  const around = words([...only.runs.slice(0, start), ...only.runs.slice(end! + 1)])
  const label = /^[\s(]*(lea\b[^:]*|)[:\s).]*$/i.exec(around)?.[1]?.trim()
  // A link without a word about it may be anybody's address, or lead to a document.
  if (label === undefined || (label === '' && !articleAddress.test(href))) return undefined
  // Editors set one title in several links, with a blank between them.
  return { label: label || 'Lea también', title: words(only.runs.slice(start, end! + 1)).trim(), href }
}
