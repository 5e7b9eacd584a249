import type { MenuItem } from '@/features/menu/model/MenuItem'
import { OpinionPages } from '@/features/opinion/screen/OpinionPages'
import { SectionsNewsView } from '@/features/sections/SectionsNewsView'

const elsewhere = ['misnoticias', 'en-3-minutos']

/** The page of a section beside the front page; nothing for tabs that are no section. */
export function renderSectionTab(item: MenuItem, isCurrent: boolean) {
  const alias = item.alias.trim()
  if (alias === 'opinion') return <OpinionPages isSelected={isCurrent} />
  if (elsewhere.includes(alias)) return undefined
  return <SectionsNewsView path={alias} title={item.title} isSelected={isCurrent} />
}
