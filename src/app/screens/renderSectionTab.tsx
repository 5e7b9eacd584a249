import { expressAlias, type MenuItem, myNewsAlias } from '@/features/menu/model/MenuItem'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'
import { PageBoundary } from './PageBoundary'

/** The page of a tab beside the front page. */
export function renderSectionTab({ alias, title }: MenuItem, isSelected: boolean) {
  const path = alias.trim()
  return <PageBoundary name={path}>{pageOf(path, title, isSelected)}</PageBoundary>
}

function pageOf(path: string, title: string, isSelected: boolean) {
  if (path === expressAlias) return <LateScreenView screen={lateScreens.express} given={{ isInHome: true }} />
  if (path === myNewsAlias) return <LateScreenView screen={lateScreens.myNews} given={{}} />
  if (path === 'opinion') return <LateScreenView screen={lateScreens.opinionTab} given={{ isSelected }} />
  return <LateScreenView screen={lateScreens.sectionTab} given={{ path, title, isSelected }} />
}
