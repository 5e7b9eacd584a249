import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { log } from '@/core/diagnostics/log'
import { plainText } from './model/titles'

/** How long the strip's own change to "Hoy" may follow a tap that caused it. */
const suppressionTime = 1_000

type Location = 'Cintillo APP' | 'Principal APP' | 'Secciones APP' | 'Header APP'

/** What readers choose in the strip, the bars and the sections menu. */
export class MenuAnalytics {
  private suppressed = { count: 0, until: 0 }

  constructor(
    private readonly analytics: Pick<
      AnalyticsService,
      'logEvent' | 'logGamesOpened' | 'logScreenView' | 'recordUsage' | 'tellCampaigns'
    >,
    private readonly clock: () => number = Date.now,
  ) {}

  /** The strip moves to "Hoy" by itself after a tap on the way home: that is no choice of its own. */
  suppressNewsBarEventsBriefly(count: number) {
    this.suppressed = { count, until: this.clock() + suppressionTime }
  }

  logMenuEvent(selection: string, location: Location) {
    if (this.isSuppressed(selection, location)) {
      log.debug(`Skipped duplicated menu event - ${selection} from ${location}`)
      return
    }
    this.analytics.logEvent('menu', {
      screen_name: 'Portada',
      select_menu: selection,
      ubication_menu: location,
      ...(plainText(selection) === 'mapa interactivo' && { event_origin: 'app' }),
    })
    if (location === 'Secciones APP') {
      this.analytics.tellCampaigns('menu_section_selected', {
        screen_name: 'Portada',
        section_name: selection,
        entry_point: 'hamburger_menu',
      })
    }
    log.debug(`Logged menu event - ${selection} from ${location}`)
  }

  logFooterTap(label: string) {
    const title = plainText(label)
    if (title === 'portada') this.suppressNewsBarEventsBriefly(2)
    this.logMenuEvent(label.replace(/\s+/g, ' ').trim(), 'Principal APP')
    if (title === 'juegos') this.analytics.logGamesOpened('bottom_nav')
  }

  logHamburgerMenuOpened() {
    this.analytics.tellCampaigns('hamburger_menu_opened', { screen_name: 'Home', entry_point: 'header' })
  }

  logPersonalizationOpened() {
    this.analytics.recordUsage('cintillo')
    this.analytics.logScreenView('customize_news_home', 'MyNewsConfigView', { isNameKept: true })
  }

  private isSuppressed(selection: string, location: Location): boolean {
    const { suppressed } = this
    if (suppressed.count === 0) return false
    const isStripMove = location === 'Cintillo APP' && plainText(selection) === 'hoy'
    if (this.clock() <= suppressed.until && isStripMove) {
      suppressed.count--
      return true
    }
    // Time is up, or the reader has gone on to something else.
    if (location === 'Cintillo APP' || this.clock() > suppressed.until) suppressed.count = 0
    return false
  }
}
