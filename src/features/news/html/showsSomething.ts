import { stripHtmlToText } from './stripHtmlToText'

const media = /<(?:iframe|embed|object|img|video|audio|svg|script)\b/i
/** These may come without a word: they are drawn from their address. */
const post = /\b(?:instagram-media|twitter-tweet|tiktok-embed|fb-post|fb-video)\b/i

/** Whether a piece of HTML has words, pictures, frames, or a place that a script fills. */
export function showsSomething(html: string): boolean {
  return media.test(html) || post.test(html) || stripHtmlToText(html) !== ''
}
