import { action, makeObservable, observableRef, when } from 'mobx'
import { wait } from '@/core/async/wait'
import { within } from '@/core/async/within'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { errorName } from '@/core/diagnostics/reports/errorText'
import type { AppUpdateInfo, AppUpdates } from '@/platform/appUpdates/AppUpdates'
import type { InstalledPackage } from '@/platform/packageInfo/InstalledPackage'
import { parseFlavorUpdateConfig } from './parseFlavorUpdateConfig'
import { isVersionLower, parseAppVersion } from './versions'

export type UpdatePromptKind = 'none' | 'optional' | 'force'
export type UpdateTarget = 'store' | 'directDownload'

export interface UpdateCheckResult {
  /** The app may not go on with this version. */
  readonly blocked: boolean
  readonly available: boolean
  readonly prompt: UpdatePromptKind
  readonly target?: UpdateTarget
  /** Names the branch that was taken, for whoever reads a report. */
  readonly reason: string
}

interface Offer {
  readonly build: 'production' | 'nonprod'
  readonly kind: 'optional' | 'force'
  readonly target: UpdateTarget
  /** Where a build that no store has is downloaded. */
  readonly downloadUrl?: string
  /** What the store has said of it. */
  readonly info?: AppUpdateInfo
}

/** What the reader is asked. */
export interface UpdatePrompt {
  readonly kind: 'optional' | 'force'
  readonly title: string
  readonly message: string
  update(): void
  /** Later, or not with this version: nothing where the phone lets no app close itself. */
  readonly decline?: () => void
}

interface AppUpdateNeeds {
  updates: AppUpdates
  config: Pick<RemoteConfigService, 'getFlag' | 'getText'>
  errors: Pick<ErrorReportingService, 'reportDomainError' | 'addBreadcrumb'>
  installed: InstalledPackage
  platform: 'android' | 'ios'
  isProduction: boolean
  /** The splash is shown: nobody has begun to read. */
  isAtStart: () => boolean
  /** Rejects when nobody opens it. */
  open: (address: string) => Promise<void>
}

/** A store that takes longer says it at the next start. */
const storePatience = 4_000
/** Whoever was sent an article waits no longer to hear whether they may read it. */
const linkPatience = 1_000

/** Asks at the start whether there is a newer app, and whether the reader must have it. No failure keeps anybody out. */
export class AppUpdateService {
  /** Observable. */
  prompt: UpdatePrompt | undefined
  private firstLook: Promise<unknown> | undefined
  /** What the first look has found, for the question that follows it. */
  private found: Promise<Offer | UpdateCheckResult> | undefined
  /** What the store has been asked and hasn't answered yet. */
  private storeAnswer: Promise<AppUpdateInfo | undefined> | undefined

  constructor(private readonly needs: AppUpdateNeeds) {
    makeObservable<this, 'show'>(this, { prompt: observableRef, show: action })
  }

  /** Nobody shows a question any more. It stays where the phone has only made its window anew. */
  splashClosed() {
    if (!this.needs.isAtStart()) this.show(undefined)
  }

  /** Looks whether an update keeps the reader here, before a link or a notification leads them on. */
  look(): Promise<unknown> {
    this.firstLook ??= within(linkPatience, this.lookAhead())
    return this.firstLook
  }

  /** Fulfilled once the reader may be led past the splash. Whoever has left it already isn't called back. */
  async wayIsFree(): Promise<void> {
    if (!this.needs.isAtStart()) return
    await this.look()
    await when(() => this.prompt?.kind !== 'force')
  }

  async checkAndHandle(): Promise<UpdateCheckResult> {
    const first = await this.found
    this.found = undefined
    // A phone that is busy starting may not have heard the store, and the newsroom's word may have come only now.
    const found = await this.find(first && 'kind' in first ? first.info : undefined)
    const result = 'kind' in found ? await this.ask(found) : found
    const { blocked, reason, prompt, target = 'none', available } = result
    // Back from the store, or the newsroom has thought better of it: the way is free. Of a question that was answered nothing
    // is left, and another one may have taken its place: Android has made the window anew.
    if (prompt === 'none') this.show(undefined)
    log.debug(
      `[APP_UPDATE][SPLASH] blocked=${blocked} reason=${reason} prompt=${prompt} target=${target} available=${available}`,
    )
    return result
  }

  private async lookAhead() {
    this.found = this.find()
    const found = await this.found
    if ('kind' in found && found.kind === 'force') await this.ask(found)
  }

  private async find(known?: AppUpdateInfo): Promise<Offer | UpdateCheckResult> {
    try {
      return await (this.needs.isProduction ? this.checkProduction(known) : this.checkNonProduction())
    } catch (error) {
      void this.needs.errors.reportDomainError(error, {
        feature: 'app_update',
        action: 'check_and_handle',
        reason: 'app_update_check_failed',
      })
      return goOn(`check_error:${errorName(error)}`)
    }
  }

  private async checkProduction(known?: AppUpdateInfo): Promise<Offer | UpdateCheckResult> {
    const { config, platform } = this.needs
    if (!config.getFlag('app_update_enabled_production')) return goOn('production_disabled')
    if (!config.getFlag('app_update_show_prompt_production')) return goOn('production_prompt_disabled')
    const current = this.currentVersionString
    const minSupported = config.getText(`app_update_production_${platform}_min_supported_version`)
    const facts = { current_version: current, min_supported: minSupported }
    const mustUpdate = isVersionLower(current, minSupported)
    const info = known ?? (await this.askStore())
    if (!info) {
      this.addBreadcrumb('app_update_production_null_info', facts)
      return goOn('production_no_update_info')
    }
    if (!(info.updateAvailable ?? isVersionLower(current, info.storeVersion ?? ''))) {
      // The newsroom wants a version that the store doesn't have yet.
      if (mustUpdate) this.addBreadcrumb('app_update_production_force_inconsistent', { ...facts, platform })
      return goOn('production_no_update_available')
    }
    return {
      build: 'production',
      kind: mustUpdate ? 'force' : 'optional',
      target: 'store',
      info,
    }
  }

  private async checkNonProduction(): Promise<Offer | UpdateCheckResult> {
    const { config, installed, platform } = this.needs
    if (!config.getFlag('app_update_enabled_nonprod')) return goOn('nonprod_disabled')
    if (!config.getFlag('app_update_show_prompt_nonprod')) return goOn('nonprod_prompt_disabled')
    const flavor = installed.applicationId === 'com.kovarelo.kvappdev' ? 'dev' : 'pre'
    const published = config.getText(`app_update_nonprod_${platform}_by_flavor`)
    const wanted = parseFlavorUpdateConfig(published, flavor)
    if (!wanted) {
      this.addBreadcrumb('app_update_nonprod_config_missing', { flavor, platform })
      return goOn('nonprod_config_missing')
    }
    const current = this.currentVersionString
    const { latest, minSupported, downloadUrl } = wanted
    if (!parseAppVersion(current) || !parseAppVersion(latest)) {
      const facts = { current_version: current, latest, min_supported: minSupported, flavor }
      this.addBreadcrumb('app_update_nonprod_version_parse_error', facts)
      return goOn('nonprod_invalid_version_data')
    }
    if (!isVersionLower(current, latest)) return goOn('nonprod_already_latest')
    if (!isWebAddress(downloadUrl)) {
      this.addBreadcrumb('app_update_nonprod_check_unavailable', {
        flavor,
        platform,
        update_url: downloadUrl,
      })
      return goOn('nonprod_check_unavailable')
    }
    return {
      build: 'nonprod',
      kind: isVersionLower(current, minSupported) ? 'force' : 'optional',
      target: 'directDownload',
      downloadUrl,
    }
  }

  /** The version that the reader has, with its build number. */
  private get currentVersionString(): string {
    const { version = '1.0.0', buildNumber = '1' } = this.needs.installed
    const [name, build] = [version.trim(), buildNumber.trim()]
    if (name === '' && build === '') return '0.0.0+0'
    return build !== '' && !name.includes('+') ? `${name}+${build}` : name
  }

  private async askStore(): Promise<AppUpdateInfo | undefined> {
    const appId = this.needs.config.getText('app_update_production_ios_app_id')
    // Whom it has kept waiting once only hears what it has to say by now.
    const late = wait(this.storeAnswer ? linkPatience : storePatience).then(() => undefined)
    try {
      this.storeAnswer ??= this.needs.updates.checkForUpdate(appId).finally(() => {
        this.storeAnswer = undefined
      })
      return await Promise.race([this.storeAnswer, late])
    } catch (error) {
      log.debug(`[APP_UPDATE] check_error ${error}`)
      return undefined
    }
  }

  private async ask(offer: Offer): Promise<UpdateCheckResult> {
    const { build, kind, target } = offer
    const { config, isAtStart, updates } = this.needs
    if (!isAtStart()) return goOn(`${build}_context_unmounted`)
    const isForced = kind === 'force'
    const reason = `${build}_${kind}_dialog_shown`
    const result = { blocked: isForced, available: true, prompt: kind, target, reason }
    if (isForced && this.prompt?.kind === kind) return result
    const prompt: UpdatePrompt = {
      kind,
      title: config.getText('app_update_dialog_title'),
      message: config.getText(`app_update_dialog_message_${kind}`),
      update: () => {
        if (!isForced) this.show(undefined)
        void this.onUpdatePressed(offer, `${build}_${kind}`)
      },
      decline: isForced ? updates.closeApp : () => this.show(undefined),
    }
    this.show(prompt)
    if (!isForced) await when(() => this.prompt !== prompt)
    return result
  }

  private show(prompt: UpdatePrompt | undefined) {
    this.prompt = prompt
  }

  private async onUpdatePressed(offer: Offer, context: string) {
    if (await this.startUpdate(offer)) return
    const message = 'Failed to start update'
    log.debug(`[APP_UPDATE] dialog_error context=${context} message=${message}`)
    const { platform } = this.needs
    const use_store = String(offer.target === 'store')
    this.addBreadcrumb('app_update_dialog_error', { context, message, use_store, platform })
  }

  private async startUpdate({ target, downloadUrl = '', info }: Offer): Promise<boolean> {
    if (target === 'directDownload') return this.openFirst([downloadUrl])
    const isUnderWay =
      info?.immediateUpdateAllowed && (await this.needs.updates.startImmediateUpdate().catch(() => false))
    return isUnderWay || this.openFirst(this.storePages())
  }

  private storePages(): string[] {
    const { config, installed, platform } = this.needs
    if (platform === 'android') {
      const query = `details?id=${encodeURIComponent(installed.applicationId || 'com.zamu.web')}`
      return [`market://${query}`, `https://play.google.com/store/apps/${query}`]
    }
    const published = config.getText('app_update_production_ios_store_url')
    const appId = config.getText('app_update_production_ios_app_id')
    return [published, appId && `https://apps.apple.com/app/id${appId}`].filter(isWebAddress)
  }

  /** A phone without the store's app has a browser. */
  private async openFirst(addresses: readonly string[]): Promise<boolean> {
    for (const address of addresses) {
      try {
        await this.needs.open(address)
        return true
      } catch (error) {
        log.debug(`[APP_UPDATE] open_store_error ${error}`)
      }
    }
    return false
  }

  private addBreadcrumb(name: string, facts: Readonly<Record<string, string>>) {
    try {
      this.needs.errors.addBreadcrumb(name, facts)
    } catch (error) {
      log.debug(`[APP_UPDATE] ${name} ${JSON.stringify(facts)} error=${error}`)
    }
  }
}

const goOn = (reason: string): UpdateCheckResult => ({
  blocked: false,
  available: false,
  prompt: 'none',
  reason,
})

const isWebAddress = (address: string) => /^https?:\/\/[^/\s]/i.test(address.trim())
