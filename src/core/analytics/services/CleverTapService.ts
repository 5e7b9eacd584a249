import { compareStructural } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { CleverTapSdk } from '@/platform/analytics/CleverTapSdk'
import { sanitizeCleverTapProperties } from './sanitizeCleverTapProperties'

type Properties = Readonly<Record<string, unknown>>

interface Needs {
  sdk: CleverTapSdk
  /** The newspaper may switch it off at any time. */
  isEnabled: () => boolean
  preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>
  /** All that the service knows of who reads. */
  profile: () => Properties
  /** The subjects that the reader wants notifications about. */
  topics: () => readonly string[]
}

/** Somebody has signed in on this device: the service takes it for theirs until somebody else does. */
const readerKey = 'clevertap_knows_reader'
const mostTopics = 100
const earlierProperties = [
  'Mis_Noticias_Secciones',
  'Mis_Noticias_Subsecciones',
  'Usuario_CarPlay',
  'Usuario_AndroidAuto',
]

/** The one door to the service that campaigns come from. No failure reaches a caller. */
export class CleverTapService {
  private identity: unknown
  private told: Properties | undefined
  private pushToken = ''

  constructor(private readonly needs: Needs) {
    this.do('inicializando SDK', (sdk) => sdk.start())
  }

  get isEnabled() {
    return this.needs.isEnabled()
  }

  recordEvent(name: string, properties: Properties = {}, at = new Date()) {
    const { Articulo_Page_Path, Articulo_Redactor_Visible, ...told } = properties
    const clean = sanitizeCleverTapProperties({ ...momentOf(at), ...told })
    if (log.isEnabled) log.debug(`[CLEVERTAP] "${name}" ${JSON.stringify(clean)}`)
    this.write(`registrando evento "${name}"`, (sdk) => sdk.recordEvent(name, clean))
  }

  /** Some properties of the profile; the others stay. */
  pushProfileFragment(properties: Properties) {
    const clean = sanitizeCleverTapProperties(properties)
    if (Object.keys(clean).length > 0)
      this.write('sincronizando fragmento de perfil', (sdk) => sdk.setProfile(clean))
  }

  /** The whole profile, if it has changed. A reader whom the service doesn't know yet gets one of their own. */
  updateProfile() {
    const profile = sanitizeCleverTapProperties(this.needs.profile())
    if (compareStructural(profile, this.told)) return
    this.told = profile
    if (log.isEnabled) log.debug(`[CLEVERTAP] perfil ${JSON.stringify(profile)}`)
    const isNewReader = profile.Identity !== undefined && profile.Identity !== this.identity
    if (isNewReader) this.identity = profile.Identity
    this.write('actualizando perfil', (sdk) => {
      if (!isNewReader) return sdk.setProfile(profile)
      sdk.onUserLogin(profile)
      void this.needs.preferences.setBool(readerKey, true)
    })
    this.pushNotificationsPreference(this.needs.topics())
  }

  pushNotificationsPreference(topics: readonly string[]) {
    const wanted = [...new Set(topics)].filter((topic) => topic !== '').slice(0, mostTopics)
    this.write('sincronizando notifications_preference', (sdk) =>
      sdk.setMultiValues('notifications_preference', wanted),
    )
    for (const name of earlierProperties)
      this.write(`removiendo propiedad legacy "${name}"`, (sdk) => sdk.removeValue(name))
  }

  /** Where the push service reaches this device. */
  setPushToken(token: string) {
    if (token === '' || token === this.pushToken) return
    this.pushToken = token
    this.do('sincronizando push token', (sdk) => sdk.setPushToken(token))
  }

  setLocation(latitude: number, longitude: number) {
    this.write('actualizando ubicación', (sdk) => sdk.setLocation(latitude, longitude))
  }

  /**
   * Changes the profile, or what is known of its reader's ways. The service knows no sign-out: until the next reader
   * comes, nothing is told, or guests would be taken for the one who has left.
   */
  private write(action: string, work: (sdk: CleverTapSdk) => void) {
    const { preferences, profile } = this.needs
    if (preferences.getBool(readerKey) && profile().Identity === undefined) return
    this.do(action, work)
  }

  private do(action: string, work: (sdk: CleverTapSdk) => void) {
    if (!this.isEnabled) return
    try {
      work(this.needs.sdk)
    } catch (error) {
      log.debug(`[CLEVERTAP] Error ${action}: ${error}`)
    }
  }
}

/** The reader's own clock, without a zone. */
function momentOf(at: Date) {
  const event_date = formatDateSpanish(at, 'yyyy-MM-dd')
  const event_time = formatDateSpanish(at, 'HH:mm:ss')
  const milliseconds = String(at.getMilliseconds()).padStart(3, '0')
  return { event_date, event_time, event_datetime: `${event_date}T${event_time}.${milliseconds}` }
}
