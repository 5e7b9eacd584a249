import { makeAutoObservable, reaction } from 'mobx'
import type { MenuAnalytics } from '@/features/menu/MenuAnalytics'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import {
  expressAlias,
  isSameItem,
  type MenuItem,
  myNewsAlias,
  ownEntries,
  todayAlias,
} from '@/features/menu/model/MenuItem'
import { isOpinion } from '@/features/menu/model/titles'
import { locationOf } from '@/navigation/location'
import type { Router } from '@/navigation/Router'
import { isHome } from './homeTasks'

interface TabNeeds {
  menu: Pick<MenuHomeProvider, 'menuItems' | 'selectedMenuItem' | 'selectSection'>
  menuAnalytics: Pick<MenuAnalytics, 'logMenuEvent'>
  /** Fetches a section's news before its page asks for them. */
  warmUpSection: (item: MenuItem) => void
  router: Pick<Router, 'location' | 'go' | 'replace' | 'back'>
}

export const aliasOf = ({ alias }: MenuItem) => alias.trim().toLowerCase()
/** By which the address knows a tab: some pages of the site have nothing but their title in the menu. */
export const nameOfTab = ({ alias, title }: MenuItem) => alias.trim() || title
/** They load by themselves, and not as sections do. */
const ownPages = new Set([todayAlias, myNewsAlias, expressAlias])

/** The sections side by side under the strip. Which one is shown is the menu's to say. */
export class HomeTabs {
  constructor(private readonly needs: TabNeeds) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The front page is there before the menu has come. */
  get items(): readonly MenuItem[] {
    const { menuItems } = this.needs.menu
    return menuItems.length > 0 ? menuItems : ownEntries.slice(0, 1)
  }

  get currentIndex(): number {
    const selected = this.needs.menu.selectedMenuItem
    return Math.max(0, selected ? this.items.findIndex((item) => isSameItem(item, selected)) : 0)
  }

  get currentAlias(): string {
    return aliasOf(this.items[this.currentIndex]!)
  }

  select(index: number) {
    const item = this.items[index]
    if (item) this.needs.menu.selectSection(item)
  }

  /** Sees to what belongs to a change of tab, whoever caused it. Ends with the returned function. */
  follow(): () => void {
    return reaction(
      () => nameOfTab(this.items[this.currentIndex]!),
      (_, previous) => {
        const item = this.items[this.currentIndex]!
        const isFirst = previous === undefined
        // Who signs out finds the front page again without having chosen it.
        if (isFirst || this.needs.menu.selectedMenuItem)
          this.needs.menuAnalytics.logMenuEvent(item.title, 'Cintillo APP')
        // The first tab is where everybody starts: nobody has gone anywhere.
        if (!isFirst) this.onTabChanged(item)
      },
      { fireImmediately: true },
    )
  }

  private onTabChanged(item: MenuItem) {
    const alias = aliasOf(item)
    this.nameInAddress(nameOfTab(item))
    if (alias !== '' && !ownPages.has(alias) && !isOpinion(item)) this.needs.warmUpSection(item)
  }

  /** A reload finds the tab again, and so does whoever gets the address. */
  private nameInAddress(name: string) {
    const { router } = this.needs
    const location = locationOf('home', {}, { section: name === todayAlias ? undefined : name })
    if (!isHome(router.location) || router.location === location) return
    // The way back from a section leads to the front page, however many others were looked at meanwhile.
    if (name === todayAlias) router.back()
    else if (router.location === '/home') router.go(location)
    else router.replace(location)
  }
}
