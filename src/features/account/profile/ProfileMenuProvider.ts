import type { Environment } from '@/core/config/environment'
import type { SettingKey } from '@/core/config/settings'
import type { RouteName } from '@/navigation/routes'
import type { IconName } from '@/ui/icons/IconName'

export type ProfileAction = 'openFontSizeSettings' | 'toggleDarkMode' | 'openTranslationSettings'

/** An entry leads to a screen or does something, or it opens a page of the site. */
export interface ProfileMenuEntry {
  readonly id: number
  readonly title: string
  readonly icon?: IconName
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

export const entryIds = {
  accountData: 0,
  exclusive: 5,
  games: 8,
  magazines: 10,
  darkMode: 17,
  language: 19,
} as const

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
    return this.offered([this.page(entryIds.accountData, 'Configurar datos', 'URL_CONFIG_DATA', 'user')])
  }

  get featuredContent(): ProfileMenuEntry[] {
    return featured.flatMap((id) => this.contentItems.filter((item) => item.id === id))
  }

  get otherContent(): ProfileMenuEntry[] {
    return this.contentItems.filter(({ id }) => !featured.includes(id))
  }

  get settingsItems(): ProfileMenuEntry[] {
    const { hasNotificationSettings, hasTranslation } = this.needs
    const notifications = screen(11, 'Notificaciones y alertas', 'bell', 'notification-center-settings')
    return this.offered([
      ...(hasNotificationSettings() ? [notifications] : []),
      action(12, 'Tamaño de letra / Legibilidad', 'textSize', 'openFontSizeSettings'),
      action(entryIds.darkMode, 'Modo oscuro', 'moon', 'toggleDarkMode'),
      ...(hasTranslation()
        ? [action(entryIds.language, 'Idioma', 'translate', 'openTranslationSettings')]
        : []),
    ])
  }

  get legalItems(): ProfileMenuEntry[] {
    return this.offered([
      this.page(13, 'Preguntas frecuentes', 'URL_FREQUENTLY_ASKED_QUESTIONS'),
      this.page(14, 'Términos y condiciones', 'TERMS_CONDITIONS'),
      this.page(15, 'Política de tratamiento de datos', 'PRIVACY_POLICY'),
      this.page(16, 'Línea ética', 'ETHICAL_LINE'),
    ])
  }

  private get contentItems(): ProfileMenuEntry[] {
    return this.offered([
      screen(3, 'Artículos guardados', 'bookmark', 'saved-articles'),
      screen(18, 'Lista de reproducción', 'playlist', 'playlist'),
      this.page(4, 'Boletines', 'URL_NEWSLETTERS', 'mail'),
      this.page(entryIds.exclusive, 'Contenidos exclusivos', 'URL_CONTENT_EXCLUSIVE', 'star'),
      this.page(6, 'Kovarelo Play', 'URL_PLAY', 'video'),
      screen(7, 'Versión impresa', 'newspaper', 'print-version'),
      this.page(entryIds.games, 'Juegos mentales', 'URL_MIND_GAMES', 'games'),
      this.page(9, 'Podcast', 'URL_PODCAST', 'podcast'),
      this.page(entryIds.magazines, 'Revistas', 'URL_MAGAZINE_PRO', 'newspaper'),
    ])
  }

  private page(id: number, title: string, key: SettingKey, icon?: IconName): ProfileMenuEntry {
    return { id, title, icon, url: this.needs.environment.get(key) ?? '' }
  }

  private offered(items: ProfileMenuEntry[]): ProfileMenuEntry[] {
    return items.filter(({ url, route, action }) => action || url || (route && this.needs.hasScreen(route)))
  }
}

function screen(id: number, title: string, icon: IconName, route: RouteName): ProfileMenuEntry {
  return { id, title, icon, url: '', route }
}

function action(id: number, title: string, icon: IconName, action: ProfileAction): ProfileMenuEntry {
  return { id, title, icon, url: '', action }
}
