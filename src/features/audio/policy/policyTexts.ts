import { plainLetters } from '@/core/text/plainLetters'

const gaps = /\s+/g
const otherSigns = /[^a-z0-9]/g

/** For comparing words: in lower case, without accents, with single blanks. */
export function normalizeSearchText(text: string | undefined): string {
  return plainLetters(text ?? '')
    .replace(gaps, ' ')
    .trim()
}

/** For comparing kinds of pages: "Especial Modular" and "especial_modular" are one. */
export function normalizePolicyKey(text: string | undefined): string {
  return normalizeSearchText(text).replace(otherSigns, '')
}

export function containsAnyKeyword(text: string, keywords: readonly string[]): boolean {
  return text !== '' && normalised(keywords).some((keyword) => text.includes(keyword))
}

export function equalsAnyKeyword(text: string, keywords: readonly string[]): boolean {
  return text !== '' && normalised(keywords).includes(text)
}

export function equalsAnyHost(host: string, hosts: readonly string[]): boolean {
  return host !== '' && hosts.some((each) => each.trim().toLowerCase() === host)
}

const normalised = (keywords: readonly string[]) => keywords.map(normalizeSearchText).filter(Boolean)
