import { extractIframeSrc } from '@/features/news/detail/embedSources'
import type { Article } from '@/features/news/model/Article'

/** One piece that the editors put on the front page: a text, or the address of a page. */
export type FreeHtmlSource =
  | { readonly key: string; readonly html: string; readonly title: string }
  | { readonly key: string; readonly address: string; readonly title: string }

export function freeHtmlSources(articles: readonly Article[]): FreeHtmlSource[] {
  const found = new Map<string, FreeHtmlSource>()
  for (const { id, title, htmlContent = '', mediaUrl } of articles) {
    const html = htmlContent.trim()
    const address = extractIframeSrc(mediaUrl)
    const source =
      html !== ''
        ? { key: `inline-${id}-${hashOf(html)}`, html, title }
        : address !== ''
          ? { key: address, address, title }
          : undefined
    if (source && !found.has(source.key)) found.set(source.key, source)
  }
  return [...found.values()]
}

function hashOf(text: string): string {
  let hash = 0
  for (let index = 0; index < text.length; index++) hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0
  return (hash >>> 0).toString(36)
}
