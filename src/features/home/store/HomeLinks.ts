import { log } from '@/core/diagnostics/log'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import {
  electionsAlias,
  expressAlias,
  type MenuItem,
  myNewsAlias,
  todayAlias,
} from '@/features/menu/model/MenuItem'
import { isOpinion } from '@/features/menu/model/titles'
import type { SectionLinks } from '@/features/menu/SectionLinks'
import type { Router } from '@/navigation/Router'
import { nameOfTab } from './HomeTabs'

type Menu = Pick<MenuHomeProvider, 'menuItems' | 'isLoading' | 'selectSection'>

/** The sections that the log follows, and their names there. */
const nicknames: Readonly<Record<string, string>> = {
  [myNewsAlias]: 'misnoticias',
  [expressAlias]: 'express',
  [electionsAlias]: 'elecciones',
}

/** Follows addresses such as "/home?section=deportes" to the section that they name. */
export class HomeLinks {
  /** A link whose section the menu may yet bring. Only the last one waits. */
  private pending: string | undefined

  constructor(
    private readonly menu: Menu,
    private readonly router: Pick<Router, 'go' | 'push' | 'pushNamed' | 'replace' | 'location'>,
    private readonly sections: Pick<SectionLinks, 'openLink'>,
  ) {}

  handleDeepLinkSection(location: string) {
    this.pending = undefined
    logHomeLink(location, `handleDeepLinkSection uri=${location}`)
    const query = homeQuery(location)
    const section = query.get('section')?.trim()
    if (section) return this.openSection(section, location)
    if (query.get('openPersonalization') !== 'true') {
      const today = this.itemOf(todayAlias)
      if (today) this.menu.selectSection(today)
      return
    }
    logHomeLink(location, 'personalization context.go(/personalization-menu)')
    this.leadOn(() => this.router.go('/personalization-menu'))
  }

  /** Other sections can be reached than before: a link that waited is followed now, if the reader is still there. */
  flushPendingDeepLink() {
    const { pending } = this
    if (!pending) return
    this.pending = undefined
    logHomeLink(pending, `flush_pending start pending=${pending}`)
    if (this.router.location === pending) {
      logHomeLink(pending, `flush_pending handling pending=${pending}`)
      this.handleDeepLinkSection(pending)
    } else {
      logHomeLink(pending, `flush_pending drop reason=location_changed current=${this.router.location}`)
    }
  }

  forget() {
    this.pending = undefined
  }

  /**
   * Changes whenever a link that waits may have come true: with the newsroom's menu, and with the published settings,
   * which have entries of their own and may come later still.
   */
  get reachable(): string {
    return [this.isMenuReady, ...this.menu.menuItems.map(({ alias }) => alias)].join()
  }

  private get isMenuReady(): boolean {
    return !this.menu.isLoading && this.menu.menuItems.length > 0
  }

  private openSection(section: string, location: string) {
    const item = this.itemOf(section)
    if (item) {
      logHomeLink(location, `${nicknames[section]} selectCategory selected=${item.alias}`)
      this.menu.selectSection(item)
    } else if (!this.isMenuReady || section === myNewsAlias || section === expressAlias) {
      logHomeLink(location, `${nicknames[section]} deferred reason=categories_not_ready pending=${location}`)
      this.pending = location
    } else if (section === 'opinion') this.leadOn(() => this.router.pushNamed('opinion-view'))
    // A section that the reader has taken out of the strip still has its page.
    else this.leadOn(() => this.sections.openLink(section))
  }

  /** Whoever comes back from there must not be led on once more. */
  private leadOn(open: () => unknown) {
    this.router.replace('/home')
    open()
  }

  private itemOf(section: string): MenuItem | undefined {
    const items = this.menu.menuItems
    const named = items.find((item) => nameOfTab(item) === section)
    return named ?? (section === 'opinion' ? items.find(isOpinion) : undefined)
  }
}

const homeQuery = (location: string) => new URLSearchParams(location.split('?')[1])

/** Links to the reader's own places are followed closely in the developer's log, all others not at all. */
function logHomeLink(location: string, text: string) {
  const query = homeQuery(location)
  const isFollowed = (query.get('section') ?? '') in nicknames || query.get('openPersonalization') === 'true'
  if (isFollowed) log.debug(`[KVNAV-DIAG][HOME] ${text}`)
}
