import type { Environment } from '@/core/config/environment'
import type { SettingKey } from '@/core/config/settings'
import type { RouteName } from '@/navigation/routes'

export type ProfileAction = 'openFontSizeSettings' | 'toggleDarkMode' | 'openTranslationSettings'

/** An entry leads to a screen or does something, or it opens a page of the site. */
export interface ProfileMenuEntry {
  readonly id: number
  readonly title: string
  /** Path of an asset, or empty. */
  readonly icon: string
  readonly url: string
  readonly route?: RouteName
  readonly action?: ProfileAction
}

interface Needs {
  environment: Pick<Environment, 'get'>
  /** What this build doesn't have, it doesn't offer. */
  hasScreen: (name: RouteName) => boolean
  hasNotificationSettings: () => boolean
  hasTranslation: () => boolean
}

export const entryIds = { accountData: 0, games: 8, magazines: 10, darkMode: 17 } as const

/** What readers come for most, in this order. */
const featured = [7, 5, 3, 18]
/** From these pages "back" leads to the profile, from all others to the home. */
const backToProfile = [0, 4, 6, 9]

export function backPolicyFor(id: number): 'preferences' | 'home' {
  return backToProfile.includes(id) ? 'preferences' : 'home'
}

/** The ways on from a reader's profile. */
export class ProfileMenuProvider {
  constructor(private readonly needs: Needs) {}

  get accountItems(): ProfileMenuEntry[] {
    return this.offered([this.page(entryIds.accountData, 'Configurar datos', 'user', 'URL_CONFIG_DATA')])
  }

  get featuredContent(): ProfileMenuEntry[] {
    return featured.flatMap((id) => this.contentItems.filter((item) => item.id === id))
  }

  get otherContent(): ProfileMenuEntry[] {
    return this.contentItems.filter(({ id }) => !featured.includes(id))
  }

  get settingsItems(): ProfileMenuEntry[] {
    const { hasNotificationSettings, hasTranslation } = this.needs
    const notifications = screen(
      11,
      'Notificaciones y alertas',
      'ic_notification',
      'notification-center-settings',
    )
    return this.offered([
      ...(hasNotificationSettings() ? [notifications] : []),
      action(12, 'Tamaño de letra / Legibilidad', 'size_letter', 'openFontSizeSettings'),
      action(entryIds.darkMode, 'Modo oscuro', '', 'toggleDarkMode'),
      ...(hasTranslation() ? [action(19, 'Idioma', 'language-icon', 'openTranslationSettings')] : []),
    ])
  }

  get legalItems(): ProfileMenuEntry[] {
    return this.offered([
      this.page(13, 'Preguntas frecuentes', '', 'URL_FREQUENTLY_ASKED_QUESTIONS'),
      this.page(14, 'Términos y condiciones', '', 'TERMS_CONDITIONS'),
      this.page(15, 'Política de tratamiento de datos', '', 'PRIVACY_POLICY'),
      this.page(16, 'Línea ética', '', 'ETHICAL_LINE'),
    ])
  }

  private get contentItems(): ProfileMenuEntry[] {
    return this.offered([
      screen(3, 'Artículos guardados', 'ic_save_news', 'saved-articles'),
      screen(18, 'Lista de reproducción', 'ic_menu_playlist', 'playlist'),
      this.page(4, 'Boletines', 'ic_newsletter', 'URL_NEWSLETTERS'),
      this.page(5, 'Contenidos exclusivos', 'content_exclusive', 'URL_CONTENT_EXCLUSIVE'),
      this.page(6, 'Kovarelo Play', 'ic_play', 'URL_PLAY'),
      screen(7, 'Versión impresa', 'ic_print', 'print-version'),
      this.page(entryIds.games, 'Juegos mentales', 'ic_games', 'URL_MIND_GAMES'),
      this.page(9, 'Podcast', 'ic_podcast', 'URL_PODCAST'),
      this.page(entryIds.magazines, 'Revistas', 'ic_print', 'URL_MAGAZINE_PRO'),
    ])
  }

  private page(id: number, title: string, icon: string, key: SettingKey): ProfileMenuEntry {
    return { id, title, icon: asset(icon), url: this.needs.environment.get(key) ?? '' }
  }

  private offered(items: ProfileMenuEntry[]): ProfileMenuEntry[] {
    return items.filter(({ url, route, action }) => action || url || (route && this.needs.hasScreen(route)))
  }
}

const asset = (icon: string) => icon && `assets/svg/${icon}.svg`

function screen(id: number, title: string, icon: string, route: RouteName): ProfileMenuEntry {
  return { id, title, icon: asset(icon), url: '', route }
}

function action(id: number, title: string, icon: string, action: ProfileAction): ProfileMenuEntry {
  return { id, title, icon: asset(icon), url: '', action }
}
