import type { Link } from './parseLink'

/** How the addresses of the site name their content: the last part of the path ends in a number or a word. */

const segmentsOf = (path: string) => path.split('/').filter(Boolean)

/** The number of an article: at the end of its address, or else the longest in the last part of it. */
export function extractContentId(path: string): string | undefined {
  const segment = segmentsOf(path).at(-1) ?? ''
  const atEnd = /\d{4,}$/.exec(segment)?.[0]
  return atEnd ?? segment.match(/\d{4,}/g)?.sort((one, other) => other.length - one.length)[0]
}

/** "receta-de-arepas": recipes and other special pages, which the app shows as they are. */
export function hasLetterIdSuffix(path: string): boolean {
  const suffix = /-([^-]+)$/.exec(segmentsOf(path).at(-1) ?? '')?.[1] ?? ''
  return /[a-z]/i.test(suffix)
}

const wholeNumber = (text: string | undefined) =>
  text !== undefined && /^\d+$/.test(text) ? String(Number(text)) : undefined

export function extractBenefitId({ path }: Link): string | undefined {
  return wholeNumber(segmentsOf(path).at(-1))
}

export function extractChallengeId({ path }: Link): string | undefined {
  const segments = segmentsOf(path)
  const missions = segments.indexOf('misiones')
  return missions < 0 ? undefined : wholeNumber(segments[missions + 1])
}

/** The page itself, whether or not the address asks for its version for slow phones. */
export function stripAmpPath(path: string): string {
  const bare = path.trim().replace(/^\/amp(?=\/|$)/i, '')
  return bare.replace(/(?:\/amp)?\/?$/i, '') || '/'
}
