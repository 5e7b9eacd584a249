import { type HtmlBlock, parseHtml, plainTextOf } from '@/features/news/html/parseHtml'

export interface SocialPostText {
  readonly words: string
  /** The last line of an embed code: who wrote the post, and often when. */
  readonly author: string
}

/** What a network's embed code says before its script turns it into the post itself. */
export function socialPostText(embedCode: string): SocialPostText | undefined {
  const quote = parseHtml(embedCode).find((block) => block.kind === 'quote')
  if (!quote) return undefined
  const lines = quote.blocks.map(lineOf).filter((line) => line !== '')
  const author = lines.length > 1 ? (lines.at(-1) ?? '') : ''
  const words = lines.slice(0, author ? -1 : undefined).join('\n')
  return words === '' ? undefined : { words, author: author.replace(/^[—–-]\s*/, '') }
}

function lineOf(block: HtmlBlock): string {
  return block.kind === 'text' ? plainTextOf(block.runs.map(({ text }) => text).join('')) : ''
}
