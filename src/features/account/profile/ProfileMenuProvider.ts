import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { FlagKey } from '@/core/config/remoteConfigDefaults'
import type { SettingKey } from '@/core/config/settings'
import type { RouteName } from '@/navigation/routes'
import type { IconName } from '@/ui/icons/IconName'

/** An entry opens a page of the site or leads to a screen, or it does something. */
export interface ProfileMenuEntry {
  readonly id: number
  readonly title: string
  readonly icon?: IconName
  readonly note?: string
  readonly page?: SettingKey
  readonly route?: RouteName
  readonly action?: 'openFontSizeSettings' | 'toggleDarkMode' | 'openTranslationSettings'
  /** Only while this is published. */
  readonly flag?: FlagKey
}

interface Needs {
  environment: Pick<Environment, 'get'>
  config: Pick<RemoteConfigService, 'getFlag'>
  /** What this build doesn't have, it doesn't offer. */
  hasScreen: (name: RouteName) => boolean
}

export const entryIds = { accountData: 0, games: 8, magazines: 10, darkMode: 17, language: 19 } as const

const notEverywhere = '*No disponible en algunas secciones'

const account: readonly ProfileMenuEntry[] = [
  { id: entryIds.accountData, title: 'Configurar datos', icon: 'user', page: 'URL_CONFIG_DATA' },
]
/** What readers come for most. */
const featured: readonly ProfileMenuEntry[] = [
  { id: 7, title: 'Versión impresa', icon: 'newspaper', route: 'print-version' },
  { id: 5, title: 'Contenidos exclusivos', icon: 'star', page: 'URL_CONTENT_EXCLUSIVE' },
  { id: 3, title: 'Artículos guardados', icon: 'bookmark', route: 'saved-articles' },
  { id: 18, title: 'Lista de reproducción', icon: 'playlist', route: 'playlist' },
]
/** Each with a sign of its own, by which the eye finds it. */
const others: readonly ProfileMenuEntry[] = [
  { id: 4, title: 'Boletines', icon: 'mail', page: 'URL_NEWSLETTERS' },
  { id: 6, title: 'Kovarelo Play', icon: 'video', page: 'URL_PLAY' },
  { id: entryIds.games, title: 'Juegos mentales', icon: 'games', page: 'URL_MIND_GAMES' },
  { id: 9, title: 'Podcast', icon: 'podcast', page: 'URL_PODCAST' },
  { id: entryIds.magazines, title: 'Revistas', icon: 'newspaper', page: 'URL_MAGAZINE_PRO' },
]
const settings: readonly ProfileMenuEntry[] = [
  {
    id: 11,
    title: 'Notificaciones y alertas',
    icon: 'bell',
    route: 'notification-center-settings',
    flag: 'home_notification_center_enabled',
  },
  { id: 12, title: 'Tamaño de letra / Legibilidad', icon: 'textSize', action: 'openFontSizeSettings' },
  {
    id: entryIds.darkMode,
    title: 'Modo oscuro',
    icon: 'moon',
    note: notEverywhere,
    action: 'toggleDarkMode',
  },
  {
    id: entryIds.language,
    title: 'Idioma',
    icon: 'translate',
    note: notEverywhere,
    action: 'openTranslationSettings',
    flag: 'content_translation_enabled',
  },
]
const legal: readonly ProfileMenuEntry[] = [
  { id: 13, title: 'Preguntas frecuentes', page: 'URL_FREQUENTLY_ASKED_QUESTIONS' },
  { id: 14, title: 'Términos y condiciones', page: 'TERMS_CONDITIONS' },
  { id: 15, title: 'Política de tratamiento de datos', page: 'PRIVACY_POLICY' },
  { id: 16, title: 'Línea ética', page: 'ETHICAL_LINE' },
]

/** From these pages "back" leads to the profile, from all others to the home. */
const backToProfile = [0, 4, 6, 9]

export function backPolicyFor(id: number): 'preferences' | 'home' {
  return backToProfile.includes(id) ? 'preferences' : 'home'
}

/** The ways on from a reader's profile, as far as this build and this newspaper have them. */
export class ProfileMenuProvider {
  constructor(private readonly needs: Needs) {}

  get accountItems() {
    return this.offered(account)
  }
  get featuredContent() {
    return this.offered(featured)
  }
  get otherContent() {
    return this.offered(others)
  }
  get settingsItems() {
    return this.offered(settings)
  }
  get legalItems() {
    return this.offered(legal)
  }

  private offered(items: readonly ProfileMenuEntry[]): ProfileMenuEntry[] {
    const { environment, config, hasScreen } = this.needs
    return items.filter(
      ({ page, route, action, flag }) =>
        (!flag || config.getFlag(flag)) &&
        (action !== undefined || (page && environment.get(page)) || (route && hasScreen(route))),
    )
  }
}
