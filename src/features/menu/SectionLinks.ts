import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { isOpinionSectionUrl, isOwnSiteOrRelativeUri, type OwnSite } from '@/navigation/links/ownSite'
import { decodeText, parseLink, withoutTrailingSlash } from '@/navigation/links/parseLink'
import { locationOf, placeOf } from '@/navigation/location'
import type { Router } from '@/navigation/Router'
import type { MenuHomeProvider } from './MenuHomeProvider'
import { allItems, electionsPage, isFixedItem, type MenuItem } from './model/MenuItem'
import { stripOf } from './model/strip'

interface SectionLinksNeeds {
  menu: Pick<MenuHomeProvider, 'menuItems' | 'selectSection' | 'sourceMenu'>
  router: Pick<Router, 'go' | 'push'>
  site: OwnSite
  /** The page of the site that stands for an entry without a screen of its own; empty for all others. */
  webPageOf(item: Pick<MenuItem, 'title' | 'alias'>): string
  /** The screen that a page of ours has by its address alone; nothing for pages of others. */
  locationOfPage(url: string): string | undefined
  /** Stands in while the newsroom's menu has not come. */
  defaultMenu(): readonly MenuItem[]
  openOutside(address: string): void
}

/** A page of the app, or an address that belongs to the browser. */
type Destination = { location: string; extra?: unknown } | { outside: string }

/** What a link and the alias of its section have in common: "/section/Economia/Empresas/" is "economia/empresas". */
function sectionPathKey(text: string): string {
  const written = parseLink(text)?.path || text.trim().replace(/[?#].*$/s, '')
  // Aliases have no accents; people write them.
  const path = (decodeText(written) ?? written).normalize('NFD').replace(/[\u0300-\u036f]/g, '')
  return withoutTrailingSlash(`/${path}`.replace(/%2b| |%20/gi, '+'))
    .replace(/^\/+(?:section\/+)?/i, '')
    .toLowerCase()
}

/** Where the entries of the menu lead, whoever names them: the menu itself, a card, a link, a typed address. */
export class SectionLinks {
  constructor(private readonly needs: SectionLinksNeeds) {}

  /** Opens an entry that was chosen in the menu, or that a link names. */
  openEntry(item: MenuItem, link = '', isInText = false) {
    const { router, openOutside } = this.needs
    const destination = this.destinationOf(item, link, isInText)
    if ('outside' in destination) openOutside(destination.outside)
    else router.push(destination.location, destination.extra)
  }

  /**
   * Opens a link that names an entry of the menu; false when it names none. From a link `isInText` the way back leads to what
   * the reader was reading, not to the home.
   */
  openLink(text: string, isInText = false): boolean {
    const item = this.entryOf(text)
    if (!item) return false
    const { menu, router } = this.needs
    if (this.isTab(item) && (!isInText || isFixedItem(item))) {
      menu.selectSection(item)
      router.go(tabLocation(item))
    } else this.openEntry(item, text, isInText)
    return true
  }

  /** The location that shows the entry which an address names, by itself. */
  locationOfEntry(url: string): string | undefined {
    const item = this.entryOf(url)
    if (item && this.isTab(item)) return tabLocation(item)
    const destination = item && this.destinationOf(item, url)
    return destination && 'location' in destination ? destination.location : undefined
  }

  /** The address of an entry, for the browser; "/" for a mere heading. */
  addressOf(item: MenuItem): string {
    // Some pages of the site have nothing but their title in the menu.
    const alias = item.alias.trim() || this.needs.webPageOf(item)
    return /^https?:/i.test(alias) ? alias : `/${alias.replace(/^\/+/, '')}`
  }

  private destinationOf(item: MenuItem, link: string, isInText = false): Destination {
    const { site, webPageOf, locationOfPage } = this.needs
    const alias = item.alias.trim()
    if (alias === 'opinion') return { location: locationOf('opinion-view') }
    if (alias === 'zona-usuario/version-impresa') return { location: locationOf('print-version') }
    const webPage = webPageOf(item)
    if (webPage) {
      const backPolicy = !isInText && isOpinionSectionUrl(webPage, site) ? 'home' : undefined
      return {
        location: locationOf('render-web-view', { url: appendWebviewFlag(withPart(webPage, link)) }),
        extra: { title: item.title, backPolicy },
      }
    }
    const isWhole = /^https?:/i.test(alias)
    if (!isWhole && item.isSection && !item.isExternal)
      return { location: subsectionLocation(item), extra: item }
    const page = isWhole ? alias : withPart(`${site.origin}/${alias.replace(/^\//, '')}`, link)
    const location = locationOfPage(page)
    if (!location) return { outside: page }
    return { location, extra: placeOf(location)?.route.isWeb ? item.title : undefined }
  }

  /** The sections of the strip are tabs of the home. */
  private isTab({ alias }: MenuItem): boolean {
    return this.tabs.some((item) => item.alias === alias)
  }

  /** The entry, at any depth, that a link names. A tab that is a page of the site is left to whoever opens that as written. */
  private entryOf(text: string): MenuItem | undefined {
    const { site, webPageOf } = this.needs
    const link = parseLink(text)
    const key = sectionPathKey(text)
    if (key === '' || (link && !isOwnSiteOrRelativeUri(link, site))) return undefined
    const item = itemWithKey(key, [...this.tabs, ...this.entries, electionsPage])
    return item && this.isTab(item) && sectionPathKey(webPageOf(item)) === key ? undefined : item
  }

  private get entries(): readonly MenuItem[] {
    const { menu, defaultMenu } = this.needs
    return menu.sourceMenu.length > 0 ? menu.sourceMenu : defaultMenu()
  }

  private get tabs(): readonly MenuItem[] {
    const { menuItems } = this.needs.menu
    return menuItems.length > 0 ? menuItems : stripOf(this.entries)
  }
}

const partOfPage = /[?#].*/s

/** A link may mean a part of the page: "/horoscopo?signo=leo". */
function withPart(page: string, link: string): string {
  const [part] = partOfPage.exec(link) ?? []
  return part ? page.replace(partOfPage, '') + part : page
}

const tabLocation = ({ alias }: MenuItem) => `/home?${new URLSearchParams({ section: alias })}`

/** The address names the section, so that a reload finds it. */
const subsectionLocation = ({ alias }: MenuItem) =>
  `/subsection-news?${new URLSearchParams({ section: alias })}`

function itemWithKey(key: string, items: readonly MenuItem[]): MenuItem | undefined {
  for (const item of allItems(items)) if (sectionPathKey(item.alias) === key) return item
  return undefined
}

/** Opens a section's page above where the reader is. */
export function openSubsection(item: MenuItem, router: Pick<Router, 'push'>) {
  router.push(subsectionLocation(item), item)
}

/** The section that a page shows: the entry that was handed over, or the one of the menu that its address names. */
export function sectionOfPage(
  page: { query: Readonly<Record<string, string>>; extra?: unknown },
  menu: Pick<MenuHomeProvider, 'sourceMenu'>,
): MenuItem | undefined {
  if (page.extra) return page.extra as MenuItem
  const key = sectionPathKey(page.query.section ?? '')
  return key === '' ? undefined : itemWithKey(key, [...menu.sourceMenu, electionsPage])
}
