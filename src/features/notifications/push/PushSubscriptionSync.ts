import { wait } from '@/core/async/wait'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { seconds } from '@/core/time/durations'
import type { PushService, PushSubscription } from '@/platform/push/PushService'
import type { PushPermissionService } from '../permission/PushPermissionService'
import { isSubscriptionReady, type PushDiagnostics, subscriptionStatus } from './PushDiagnostics'

type RecoveryStatus = 'alreadyReady' | 'recovered' | 'notReady' | 'loginFailed' | 'skippedNoSystemPermission'

/** Nothing while nobody is signed in. */
type Pseudonym = () => string | undefined

interface RecoveryResult {
  status: RecoveryStatus
  subscription: PushSubscription
  attempts: number
}

interface SyncNeeds {
  push: Pick<PushService, 'subscription' | 'optIn' | 'signIn'>
  permission: Pick<PushPermissionService, 'isPushPermissionGranted'>
  config: Pick<RemoteConfigService, 'getFlag' | 'getClampedInt'>
  diagnostics: PushDiagnostics
  isInForeground(): boolean
  /** The push service knows this device now: what waited for that can go. */
  onReady(subscription: PushSubscription): Promise<unknown>
  clock?: () => number
  pause?: (milliseconds: number) => Promise<void>
}

const patience = 30 * seconds
const nobody: PushSubscription = { isOptedIn: false, id: '', token: '' }

/**
 * Sees to it that the push service can reach this device. After a start or a return it may take a while until it knows
 * the device, and sometimes it needs a nudge.
 */
export class PushSubscriptionSync {
  private isSyncing = false
  private isRecovering = false
  /** A run of failures is reported once. */
  private hasReportedFailure = false
  private readonly clock
  private readonly pause

  constructor(private readonly needs: SyncNeeds) {
    this.clock = needs.clock ?? Date.now
    this.pause = needs.pause ?? wait
  }

  async syncPushSubscription(source: string): Promise<void> {
    const { platform } = this.needs.diagnostics
    if (this.isSyncing) return this.note('subscription_sync_already_running', { platform, source })
    this.isSyncing = true
    try {
      await this.untilKnown(source)
    } catch {
      // The phone's side is on its way out; the next return tries again.
    } finally {
      this.isSyncing = false
    }
  }

  /** Also tells the push service who reads, by their pseudonym: somebody else may by the time that it listens. */
  async recover(source: string, readerNow: Pseudonym = () => undefined): Promise<RecoveryResult | undefined> {
    const { config, diagnostics } = this.needs
    const { platform } = diagnostics
    if (!config.getFlag('push_notifications_subscription_recovery_enabled')) {
      this.note('subscription_recovery_disabled', { platform, source })
      return undefined
    }
    if (this.isRecovering) {
      this.note('subscription_recovery_already_running', { platform, source })
      return undefined
    }
    this.isRecovering = true
    const max_attempts = config.getClampedInt('push_notifications_subscription_recovery_max_attempts', 1, 10)
    const retry_delay_ms = config.getClampedInt(
      'push_notifications_subscription_recovery_retry_delay_ms',
      250,
      5000,
    )
    try {
      const result = await this.attemptRecovery(source, readerNow, max_attempts, retry_delay_ms)
      const { status, subscription, attempts } = result
      const has_user_hash = readerNow() !== undefined
      const data = { platform, source, status, attempts, has_user_hash, max_attempts, retry_delay_ms }
      this.judge(status, { ...data, ...subscriptionStatus(subscription) })
      return result
    } catch (error) {
      diagnostics.recordOneSignalAnomaly('subscription_recovery_failed', error, {
        data: { platform, source },
        recovery: 'not_recovered',
        priority: 'P2',
      })
      return undefined
    } finally {
      this.isRecovering = false
    }
  }

  private async untilKnown(source: string) {
    const { push, permission, diagnostics, isInForeground } = this.needs
    const { platform } = diagnostics
    const start = this.clock()
    let subscription = nobody
    let isGranted = false
    let hasNudged = false
    let attempt = 0
    while (this.clock() - start < patience) {
      if (!isInForeground()) return this.note('subscription_sync_deferred', { platform, source, attempt })
      subscription = await push.subscription()
      if (subscription.id) return this.onSubscriptionReady(subscription, source)
      isGranted = await permission.isPushPermissionGranted()
      attempt += 1
      if (isGranted && !hasNudged && attempt >= 2) {
        hasNudged = true
        push.optIn()
        this.note('subscription_opt_in_repair', {
          platform,
          source,
          attempt,
          opted_in: subscription.isOptedIn,
        })
      }
      await this.pause(1 * seconds)
    }

    const isHalfKnown = subscription.isOptedIn || subscription.token !== ''
    const data = {
      platform,
      source,
      attempts: attempt,
      opted_in: subscription.isOptedIn,
      system_permission: isGranted,
    }
    if (!isGranted || !isHalfKnown) return this.note('subscription_sync_unready_without_permission', data)
    const result = await this.recover(`subscription_sync_timeout:${source}`)
    if (result) {
      const recovery_ready = result.status === 'alreadyReady' || result.status === 'recovered'
      const recovered = { recovery_status: result.status, recovery_attempts: result.attempts, recovery_ready }
      return this.note('subscription_sync_timeout_recovery_result', { ...data, ...recovered })
    }
    const error = new Error('OneSignal subscription missing after repair sync wait')
    diagnostics.recordOneSignalAnomaly('subscription_sync_timeout', error, {
      data: { ...data, wait_seconds: patience / seconds, repair_attempted: hasNudged },
      recovery: 'not_recovered',
      priority: 'P1',
    })
  }

  private async attemptRecovery(
    source: string,
    readerNow: Pseudonym,
    mostAttempts: number,
    delay: number,
  ): Promise<RecoveryResult> {
    const { push, permission } = this.needs
    if (!(await permission.isPushPermissionGranted()))
      return { status: 'skippedNoSystemPermission', subscription: nobody, attempts: 0 }
    let subscription = await push.subscription()
    let attempts = 0
    if (!isSubscriptionReady(subscription)) push.optIn()
    while (!isSubscriptionReady(subscription)) {
      if (attempts === mostAttempts) return { status: 'notReady', subscription, attempts }
      attempts += 1
      await this.pause(delay)
      subscription = await push.subscription()
    }
    const isKnown = await this.logIn(readerNow())
    await this.onSubscriptionReady(subscription, `subscription_recovery:${source}`)
    const status = !isKnown ? 'loginFailed' : attempts > 0 ? 'recovered' : 'alreadyReady'
    return { status, subscription, attempts }
  }

  private async logIn(pseudonym: string | undefined): Promise<boolean> {
    if (!pseudonym) return true
    try {
      await this.needs.push.signIn(pseudonym)
      this.needs.diagnostics.setOneSignalCrashlyticsKeys({ externalUserId: pseudonym })
      return true
    } catch {
      return false
    }
  }

  private judge(status: RecoveryStatus, data: Readonly<Record<string, unknown>>) {
    this.note('subscription_recovery_result', data)
    if (status === 'alreadyReady' || status === 'recovered') this.hasReportedFailure = false
    else if (status !== 'skippedNoSystemPermission' && !this.hasReportedFailure) {
      this.hasReportedFailure = true
      const error = new Error('OneSignal push subscription recovery did not finish ready')
      this.needs.diagnostics.recordOneSignalAnomaly(`subscription_recovery_${status}`, error, {
        data,
        recovery: 'not_recovered',
        priority: 'P2',
      })
    }
  }

  private async onSubscriptionReady(subscription: PushSubscription, source: string) {
    const { id, isOptedIn } = subscription
    const { diagnostics, permission, onReady } = this.needs
    const { platform } = diagnostics
    diagnostics.setOneSignalCrashlyticsKeys({
      optedIn: isOptedIn,
      permission: await permission.isPushPermissionGranted(),
      platform,
      subscriptionId: id,
    })
    this.note('subscription_ready', { subscription_id: id, platform, source, opted_in: isOptedIn })
    try {
      await onReady(subscription)
    } catch (error) {
      this.note('subscription_topic_sync_failed', { platform, source, error: (error as Error)?.name })
    }
  }

  private note(event: string, data: Readonly<Record<string, unknown>>) {
    this.needs.diagnostics.recordOneSignalBreadcrumb(event, data)
  }
}
