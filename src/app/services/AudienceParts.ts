import { reaction, when } from 'mobx'
import { Audience } from '@/core/analytics/Audience'
import { ReaderContext } from '@/core/analytics/ReaderContext'
import { buildCleverTapProfile } from '@/core/analytics/reader/buildCleverTapProfile'
import { ClarityService } from '@/core/analytics/services/ClarityService'
import { CleverTapEnablement } from '@/core/analytics/services/CleverTapEnablement'
import { CleverTapService } from '@/core/analytics/services/CleverTapService'
import { hasCleverTapAccount } from '@/core/analytics/services/cleverTapAccount'
import { FirebaseAnalytics } from '@/core/analytics/services/FirebaseAnalytics'
import { MarfeelService } from '@/core/analytics/services/MarfeelService'
import { PermutiveService } from '@/core/analytics/services/PermutiveService'
import { ReaderPlace } from '@/core/analytics/services/ReaderPlace'
import { TagsService } from '@/core/analytics/tags/TagsService'
import { UserBehaviorTagManager } from '@/core/analytics/tags/UserBehaviorTagManager'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import { VehicleTagsService } from '@/features/car/VehicleTagsService'
import { openClarity } from '@/platform/analytics/openClarity'
import { openCleverTap } from '@/platform/analytics/openCleverTap'
import { openMarfeel } from '@/platform/analytics/openMarfeel'
import { startAppsFlyer } from '@/platform/analytics/startAppsFlyer'
import { openPosition } from '@/platform/position/openPosition'
import { notedPushTags } from '@/platform/push/notedPushTags'
import type { LateServices } from './LateServices'
import { MadeOnce } from './MadeOnce'

const firstContentPatience = 5 * seconds

/** The services that hear what readers do. They start behind the first screen, each only where it has its keys. */
export class AudienceParts extends MadeOnce {
  private isStarted = false

  constructor(private readonly late: LateServices) {
    super()
  }

  get tags() {
    return this.once('tags', () => {
      const { connection, lifecycle, notebook, runtime } = this.late.app
      const told = this.late.notifications.push?.tags
      return new TagsService({
        tags: runtime.platform === 'web' ? notedPushTags(notebook, told) : told,
        lifecycle,
        whenSignedOut: () => this.late.account.session.whenSignedOut(),
        connection,
      })
    })
  }
  get usage() {
    return this.once('usage', () => {
      const { lifecycle, preferences } = this.late.app
      return new UserBehaviorTagManager({ preferences, lifecycle, tags: this.tags })
    })
  }
  /** Whether this phone was in a car, for whoever aims notifications and campaigns at drivers. */
  get vehicleTags() {
    return this.once('vehicleTags', () => {
      const { preferences } = this.late.app
      return new VehicleTagsService({
        preferences,
        tags: this.tags,
        cleverTap: this.cleverTap,
        clock: Date.now,
      })
    })
  }
  get marfeel() {
    return this.once('marfeel', () => {
      const { environment, errors, notebook } = this.late.app
      return new MarfeelService({
        channel: openMarfeel(notebook),
        accountId: environment.get('MARFEEL_ID'),
        errors,
      })
    })
  }
  get clarity() {
    return this.once('clarity', () => {
      const { environment } = this.late.app
      const projectId = environment.get('CLARITY_KEY')
      if (!environment.isProduction || !projectId) return undefined
      const sdk = openClarity()
      return sdk && new ClarityService(sdk, projectId)
    })
  }
  /** Nothing without an account, or in a build without the library. */
  get cleverTap() {
    return this.once('cleverTap', () => {
      const { config, environment, keptSession: session, notebook, preferences } = this.late.app
      const sdk = hasCleverTapAccount(config, environment) ? openCleverTap(notebook) : undefined
      if (!sdk) return void log.debug('[CLEVERTAP] SDK no configurado: faltan account id o token')
      const enablement = new CleverTapEnablement(preferences)
      reaction(
        () => (config.isPublished('clevertap_enabled') ? config.getFlag('clevertap_enabled') : undefined),
        (value) => enablement.applyRemote(value),
        { fireImmediately: true },
      )
      return new CleverTapService({
        sdk,
        isEnabled: () => enablement.isUsable,
        preferences,
        profile: () => buildCleverTapProfile({ session, preferences }),
        topics: () => this.late.notifications.topics.topics,
      })
    })
  }
  /** Nothing where campaigns know no readers. */
  get place() {
    return this.once('place', () => {
      const { cleverTap } = this
      const { preferences } = this.late.app
      return cleverTap && new ReaderPlace({ cleverTap, preferences, position: openPosition() })
    })
  }

  async start(): Promise<void> {
    if (this.isStarted) return
    this.isStarted = true
    const { analytics, boardNews, environment, firebase, keptSession: session, preferences } = this.late.app
    // Whoever has come to read reads first.
    await within(
      firstContentPatience,
      when(() => boardNews.boards.length > 0),
    )
    const { cleverTap, clarity, marfeel, tags, usage } = this
    marfeel.start()
    const services = { cleverTap, clarity, marfeel, tags, usage, firebase: new FirebaseAnalytics(firebase) }
    const reader = new ReaderContext({ ...services, session, preferences })
    reaction(
      () => reader.read(),
      () => reader.ensureUserContext(),
      { fireImmediately: true },
    )
    const permutiveKey = environment.get('PERMUTIVE_API_KEY')
    const permutive = permutiveKey ? new PermutiveService({ apiKey: permutiveKey, preferences }) : undefined
    const audience = new Audience({ ...services, reader, permutive, pianoUserId: () => session.subscriberId })
    await this.tellCampaigns()
    // Somebody else allows other things.
    reaction(
      () => session.reader?.uid,
      () => void this.tellPermissions(),
    )
    analytics.connect(audience.hear)
    const appsFlyerKey = environment.get('APPSFLYER_KEY')
    if (appsFlyerKey)
      await startAppsFlyer(appsFlyerKey, environment.get('APPSFLYER_APP_ID')).catch((error) =>
        log.debug(`Error inicializando AppsFlyer: ${error}`),
      )
  }

  private async tellCampaigns() {
    await this.tellPermissions()
    this.cleverTap?.recordEvent('app_launched')
  }

  /** What the reader allows the newspaper to do. */
  private async tellPermissions() {
    const { cleverTap, place, late } = this
    if (!cleverTap) return
    const isGranted = await late.notifications.permission.isPushPermissionGranted()
    cleverTap.pushProfileFragment({ Permiso_Notificaciones: isGranted })
    await place?.start()
  }
}
