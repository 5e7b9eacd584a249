import { plainLetters } from '@/core/text/plainLetters'
import { repairAccents } from '@/core/text/repairAccents'
import { electionsAlias, type MenuItem } from './MenuItem'

/** For comparing titles: "Últimas  Noticias" and "ultimas noticias" are one. */
export function normaliseTitle(title: string): string {
  return plainLetters(repairAccents(title)).trim()
}

/** By its title too: the newsroom may give it another alias. */
export const isOpinion = ({ alias, title }: Pick<MenuItem, 'alias' | 'title'>) =>
  [alias.trim(), normaliseTitle(title)].includes('opinion')

/** A title as it is shown, with broken accents mended. */
export function menuTitle(name: string, alias: string): string {
  const title = repairAccents(repairAccents(name)).trim()
  if (alias.trim() !== electionsAlias) return title
  return title.replaceAll('🇨🇴', '').trim() || 'Elecciones 2026'
}

/** Texts of analytics are compared in any case and with any white space. */
export const plainText = (text: string) => text.replace(/\s+/g, ' ').trim().toLowerCase()
