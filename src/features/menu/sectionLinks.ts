import { isOwnSiteOrRelativeUri, type OwnSite } from '@/navigation/links/ownSite'
import { parseLink, withoutTrailingSlash } from '@/navigation/links/parseLink'
import type { Router } from '@/navigation/Router'
import type { MenuHomeProvider } from './MenuHomeProvider'
import { allItems, type MenuItem } from './model/MenuItem'

/** What a link and the alias of its section have in common: "/Economia/Empresas/" is "economia/empresas". */
function sectionPathKey(text: string): string {
  const path = parseLink(text)?.path || text.trim().replace(/[?#].*$/s, '')
  return withoutTrailingSlash(`/${path}`.replace(/%2b| |%20/gi, '+'))
    .replace(/^\/+/, '')
    .toLowerCase()
}

/** The entry, at any depth, that a link names. */
function itemOfLink(text: string, items: readonly MenuItem[], site: OwnSite): MenuItem | undefined {
  const link = parseLink(text)
  const key = sectionPathKey(text)
  if (key === '' || (link && !isOwnSiteOrRelativeUri(link, site))) return undefined
  for (const item of allItems(items)) if (sectionPathKey(item.alias) === key) return item
  return undefined
}

/** Opens a section's page above where the reader is. The address names the section, so that a reload finds it. */
export function openSubsection(item: MenuItem, router: Pick<Router, 'push'>) {
  router.push(`/subsection-news?${new URLSearchParams({ section: item.alias })}`, item)
}

/** Opens a link that names a section or subsection of the menu; false when it names none. */
export function openSectionLink(
  text: string,
  menu: Pick<MenuHomeProvider, 'menuItems' | 'selectSection' | 'excludeFixedHomeSections'>,
  router: Pick<Router, 'go' | 'push'>,
  site: OwnSite,
): boolean {
  const inStrip = itemOfLink(text, menu.menuItems, site)
  if (inStrip && menu.menuItems.some((item) => item.alias === inStrip.alias)) {
    menu.selectSection(inStrip)
    router.go(`/home?${new URLSearchParams({ section: inStrip.alias })}`)
    return true
  }
  const below = inStrip ?? itemOfLink(text, menu.excludeFixedHomeSections, site)
  if (below) openSubsection(below, router)
  return below !== undefined
}

/** The section that a page shows: the entry that was handed over, or the one that its address names. */
export function sectionOfPage(
  page: { query: Readonly<Record<string, string>>; extra?: unknown },
  menu: Pick<MenuHomeProvider, 'sourceMenu'>,
): MenuItem | undefined {
  if (page.extra) return page.extra as MenuItem
  const key = sectionPathKey(page.query.section ?? '')
  return [...allItems(menu.sourceMenu)].find((item) => sectionPathKey(item.alias) === key)
}
