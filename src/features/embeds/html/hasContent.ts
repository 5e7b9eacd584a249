import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'

/** Whether cleaned HTML still has anything to show: words, pictures, frames, or a place that a known script fills. */
export function hasContent(html: string): boolean {
  return /<(?:iframe|img|video|audio|svg|script)\b/.test(html) || stripHtmlToText(html) !== ''
}
