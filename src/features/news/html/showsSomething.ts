import { stripHtmlToText } from './stripHtmlToText'

/** Posts of the photo network may come without a word: they are drawn from their address. */
const media = /<(?:iframe|embed|object|img|video|audio|svg|script)\b|\binstagram-media\b/i

/** Whether a piece of HTML has words, pictures, frames, or a place that a script fills. */
export const showsSomething = (html: string): boolean => media.test(html) || stripHtmlToText(html) !== ''
