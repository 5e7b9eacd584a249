import { stripHtmlToText } from './stripHtmlToText'

const lineEnds = /<(?:br\b[^>]*|\/(?:p|li|div))>\n?/gi

/** A text of several lines, which may hold tags and signs in code: its words, line by line. */
export const writtenLines = (text: string): string =>
  text.replace(lineEnds, '\n').split('\n').map(stripHtmlToText).join('\n').trim()
