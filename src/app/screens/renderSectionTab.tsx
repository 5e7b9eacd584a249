import type { MenuItem } from '@/features/menu/model/MenuItem'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'
import { PageBoundary } from './PageBoundary'

const elsewhere = ['misnoticias', 'en-3-minutos']

/** The page of a section beside the front page; nothing for tabs that are no section. */
export function renderSectionTab({ alias, title }: MenuItem, isSelected: boolean) {
  const path = alias.trim()
  if (elsewhere.includes(path)) return undefined
  return (
    <PageBoundary name={path}>
      {path === 'opinion' ? (
        <LateScreenView screen={lateScreens.opinionTab} given={{ isSelected }} />
      ) : (
        <LateScreenView screen={lateScreens.sectionTab} given={{ path, title, isSelected }} />
      )}
    </PageBoundary>
  )
}
