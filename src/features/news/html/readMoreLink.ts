import type { HtmlBlock, TextRun } from './parseHtml'

export interface ReadMoreLink {
  /** "Lea también", "Lea además". */
  readonly label: string
  readonly title: string
  readonly href: string
}

/**
 * A paragraph that only leads to another article, "(Lea también: Titular)". The newsroom puts them between
 * the paragraphs of the text, where they would read like one.
 */
export function readMoreLinkOf(blocks: readonly HtmlBlock[]): ReadMoreLink | undefined {
  const [only, second] = blocks
  if (!only || second || only.kind !== 'text') return undefined
  const link = only.runs.find((run) => run.href)
  if (!link?.href || only.runs.some((run) => run.href && run.href !== link.href)) return undefined

  const words = (runs: readonly TextRun[]) => runs.map(({ text }) => text).join('')
  const around = words(only.runs.filter((run) => !run.href))
  const label = /^[\s(]*(lea\b[^:]*|)[:\s).]*$/i.exec(around)?.[1]
  if (label === undefined) return undefined
  return {
    label: label.trim() || 'Lea también',
    title: words(only.runs.filter((run) => run.href)).trim(),
    href: link.href,
  }
}
