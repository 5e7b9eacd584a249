import { expressAlias, type MenuItem, myNewsAlias } from '@/features/menu/model/MenuItem'
import { isOpinion } from '@/features/menu/model/titles'
import { LateScreenView } from '@/ui/late/LateScreen'
import { PageBoundary } from '@/ui/late/PageBoundary'
import { latePieces } from './latePieces'

/** The page of a tab beside the front page. Some sections are a page of the site, and have a `webPage`. */
export function renderSectionTab({ alias, title }: MenuItem, isSelected: boolean, webPage: string) {
  const path = alias.trim()
  return <PageBoundary name={path}>{pageOf(path, title, isSelected, webPage)}</PageBoundary>
}

function pageOf(path: string, title: string, isSelected: boolean, webPage: string) {
  if (path === expressAlias) return <LateScreenView screen={latePieces.express} given={{ isInHome: true }} />
  if (path === myNewsAlias) return <LateScreenView screen={latePieces.myNews} given={{}} />
  if (isOpinion({ alias: path, title }))
    return <LateScreenView screen={latePieces.opinionTab} given={{ isSelected }} />
  if (webPage)
    return <LateScreenView screen={latePieces.webTab} given={{ address: webPage, title, isSelected }} />
  return <LateScreenView screen={latePieces.sectionTab} given={{ path, title, isSelected }} />
}
