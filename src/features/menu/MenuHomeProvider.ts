import { makeAutoObservable, observableStruct } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { Happenings } from '@/core/happenings/Happenings'
import type { Connection } from '@/core/network/connection/Connection'
import type { Router } from '@/navigation/Router'
import type { KeptMenu } from './data/KeptMenu'
import type { MenuFeed } from './data/MenuFeed'
import type { StripMemory } from './data/StripMemory'
import { expressItem, isExpress, isSameItem, type MenuItem, todayAlias } from './model/MenuItem'
import {
  isCustomizedMenu,
  isDefaultPersonalization,
  renumbered,
  stripOf,
  visibleItemsOf,
} from './model/strip'
import { applySnapshot } from './model/stripSnapshot'
import { routeOfTab, tabs } from './model/tabs'
import { normaliseTitle } from './model/titles'

interface MenuNeeds {
  feed: Pick<MenuFeed, 'menu' | 'lifetime'>
  memory: Pick<StripMemory, 'isOrderCustomized' | 'read' | 'save' | 'forget'>
  kept: Pick<KeptMenu, 'read' | 'write'>
  config: Pick<RemoteConfigService, 'getInt' | 'isHomeExpressVideoEnabled' | 'isElectionsMapBottomNavEnabled'>
  router: Pick<Router, 'goNamed' | 'pushNamed'>
  defaultMenu: () => MenuItem[]
  connection?: Pick<Connection, 'reloadOnReturn'>
  happenings: Pick<Happenings, 'tell'>
}

const fixedTitles = new Set(['hoy', 'mis noticias', 'ultimas noticias'])

/** The menu of sections, the section that the reader is in, and the way from one tab to the next. */
export class MenuHomeProvider {
  isOrderCustomized = false
  /** Grows with each wish to see the front page from its top; the home follows it. */
  startRequests = 0
  /** The whole menu as the newsroom orders it. */
  sourceMenu: readonly MenuItem[] = []
  /** The sections of the strip in the reader's order, with those that are switched off. */
  items: readonly MenuItem[] = []
  private selected: MenuItem | undefined
  private readonly published: Loaded<MenuItem[]>
  private appliedRefreshVersion = 0

  constructor(private readonly needs: MenuNeeds) {
    this.published = new Loaded((_, isForced) => this.fetchMenu(isForced), {
      connection: needs.connection,
      // A newer version is asked for at once.
      lifetime: () => (this.refreshVersion > this.appliedRefreshVersion ? 0 : needs.feed.lifetime),
      onAnswer: (menu) => {
        this.initializeStripFromSource(menu)
        needs.kept.write(menu)
        log.debug('MenuHomeProvider: Menú actualizado desde servidor')
      },
    })
    makeAutoObservable(
      this,
      { sourceMenu: observableStruct, items: observableStruct },
      { autoBind: true, deep: false },
    )
  }

  /** What the section strip shows. */
  get menuItems(): MenuItem[] {
    const { items, isOrderCustomized, hasExpressVideo: hasExpress } = this
    return visibleItemsOf(items, { isOrderCustomized, hasExpress })
  }

  /** What the sections menu shows: everything but our own first entries. */
  get excludeFixedHomeSections(): MenuItem[] {
    return this.sourceMenu.filter(({ title }) => !fixedTitles.has(normaliseTitle(title)))
  }

  /** Found anew in each menu, as a reload brings new entries for the same section. */
  get selectedMenuItem(): MenuItem | undefined {
    const { selected } = this
    if (!selected) return undefined
    // The newsroom's menu may have one of its own.
    if (isExpress(selected)) return this.menuItems.find(isExpress) ?? expressItem
    const isMatch = selected.alias
      ? ({ alias }: MenuItem) => alias === selected.alias
      : (item: MenuItem) => isSameItem(item, selected)
    return this.items.find(isMatch) ?? selected
  }

  get hasExpressVideo(): boolean {
    return this.needs.config.isHomeExpressVideoEnabled
  }

  get isInteractiveMapTabEnabled(): boolean {
    return this.needs.config.isElectionsMapBottomNavEnabled
  }

  get isLoading(): boolean {
    return this.published.isLoading
  }

  /** Why there may be more in the newsroom's menu than is known here. */
  get failure(): unknown {
    return this.published.failure
  }

  /** Loads the menu once; the home asks for it each time it opens. */
  async ensureLoaded(): Promise<void> {
    if (!this.published.value) await this.published.ask()
  }

  loadMenu({ forceRefresh = false } = {}): Promise<void> {
    return forceRefresh ? this.published.refresh() : this.published.ask()
  }

  /** After a change of account: the reader's own order is read again, and the front page is where it starts. */
  reset() {
    this.selected = undefined
    this.recallOrder()
  }

  /** The order has changed on the device: in another tab of the browser, or because its reader has left. */
  recallOrder() {
    this.initializeStripFromSource(this.sourceMenu)
  }

  /** The front page is also what is shown before anybody has chosen. */
  get isTodaySelected(): boolean {
    return (this.selectedMenuItem?.alias.trim() ?? todayAlias) === todayAlias
  }

  selectTodaySection() {
    const today = this.menuItems.find(({ alias }) => alias.trim() === todayAlias)
    if (today) this.selectSection(today)
  }

  /** To the first section, at its top. */
  returnToStart() {
    this.selectTodaySection()
    this.startRequests++
  }

  selectSection(item: MenuItem) {
    const current = this.selectedMenuItem
    if (current ? isSameItem(current, item) : item.alias.trim() === todayAlias) return
    this.selected = item
    void this.needs.happenings.tell('sectionOpened', item)
  }

  /** Opens one of the places that the bars lead to. */
  onNavigate(tab: number) {
    log.debug('onNavigate ')
    if (tab === tabs.home) this.selectTodaySection()
    const route = routeOfTab(tab, this.isInteractiveMapTabEnabled)
    if (route === 'home-game-view') this.needs.router.pushNamed(route)
    else this.needs.router.goNamed(route)
  }

  /** Makes the reader's order and choice the strip, and keeps it for the next visit. */
  async applyPersonalization(edited: readonly MenuItem[]): Promise<void> {
    if (edited.length === 0) return
    const { memory, happenings } = this.needs
    const items = renumbered(edited)
    const source = stripOf(this.sourceMenu)
    const isDefault = isDefaultPersonalization(items, source)
    this.items = items
    this.isOrderCustomized = isCustomizedMenu(items, source)
    void happenings.tell('sectionsArranged', { titles: sectionTitlesOf(this.menuItems) })
    await (isDefault ? memory.forget() : memory.save(items, this.isOrderCustomized))
  }

  /** The newsroom raises it to have its menu asked for anew. */
  private get refreshVersion(): number {
    return Math.max(0, this.needs.config.getInt('cache_cintillo_refresh_version'))
  }

  private async fetchMenu(isForced: boolean): Promise<MenuItem[]> {
    const { feed, kept, defaultMenu } = this.needs
    // The bars are never bare: the last menu, or at first the built-in one, stands until the newsroom answers.
    if (this.sourceMenu.length === 0) this.initializeStripFromSource(kept.read() ?? defaultMenu())
    const version = this.refreshVersion
    try {
      const menu = await feed.menu({ forceRefresh: isForced || version > this.appliedRefreshVersion })
      this.appliedRefreshVersion = version
      return menu
    } catch (error) {
      log.debug(`MenuHomeProvider: Error obteniendo menú remoto: ${error}`)
      throw error
    }
  }

  private initializeStripFromSource(source: readonly MenuItem[]) {
    if (source.length === 0) log.debug('_initializeFilteredMenusFromSource: sourceMenu está vacío.')
    this.sourceMenu = source
    this.isOrderCustomized = this.needs.memory.isOrderCustomized
    this.items = applySnapshot(stripOf(source), this.needs.memory.read())
  }
}

function sectionTitlesOf(items: readonly MenuItem[]): string {
  return items
    .map(({ title }) => title.trim())
    .filter((title) => title !== '')
    .join(',')
}
