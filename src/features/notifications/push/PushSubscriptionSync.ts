import { wait } from '@/core/async/wait'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ErrorSeverity } from '@/core/diagnostics/reports/ErrorDescriptor'
import { seconds } from '@/core/time/durations'
import type { DeviceLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { PushService, PushSubscription } from '@/platform/push/PushService'
import type { PushPermissionService } from '../permission/PushPermissionService'
import { isSubscriptionReady, type PushDiagnostics, subscriptionStatus } from './PushDiagnostics'

type RecoveryStatus = 'alreadyReady' | 'recovered' | 'notReady' | 'loginFailed' | 'skippedNoSystemPermission'

/** Nothing while nobody is signed in. */
type Pseudonym = () => string | undefined

type Facts = Readonly<Record<string, unknown>>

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
  lifecycle: Pick<DeviceLifecycle, 'isInForeground' | 'state'>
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
    if (this.isSyncing) return this.note('subscription_sync_already_running', { source })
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
    const { config } = this.needs
    if (!config.getFlag('push_notifications_subscription_recovery_enabled'))
      return void this.note('subscription_recovery_disabled', { source })
    if (this.isRecovering) return void this.note('subscription_recovery_already_running', { source })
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
      const data = { source, status, attempts, has_user_hash, max_attempts, retry_delay_ms }
      this.judge(status, { ...data, ...subscriptionStatus(subscription) })
      return result
    } catch (error) {
      return void this.report('subscription_recovery_failed', error, 'P2', { source })
    } finally {
      this.isRecovering = false
    }
  }

  private async untilKnown(source: string) {
    const { push, permission, lifecycle } = this.needs
    const start = this.clock()
    let subscription = nobody
    let isGranted = false
    let hasNudged = false
    let attempt = 0
    while (this.clock() - start < patience) {
      if (!lifecycle.isInForeground)
        return this.note('subscription_sync_deferred', { source, lifecycle: lifecycle.state, attempt })
      subscription = await push.subscription()
      if (subscription.id) return this.onSubscriptionReady(subscription, source)
      isGranted = await permission.isPushPermissionGranted()
      attempt += 1
      if (isGranted && !hasNudged && attempt >= 2) {
        hasNudged = true
        push.optIn()
        this.note('subscription_opt_in_repair', { source, attempt, opted_in: subscription.isOptedIn })
      }
      await this.pause(1 * seconds)
    }

    const isHalfKnown = subscription.isOptedIn || subscription.token !== ''
    const data = {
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
    const facts = { ...data, wait_seconds: patience / seconds, repair_attempted: hasNudged }
    this.report('subscription_sync_timeout', error, 'P1', facts)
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

  private judge(status: RecoveryStatus, data: Facts) {
    this.note('subscription_recovery_result', data)
    if (status === 'alreadyReady' || status === 'recovered') this.hasReportedFailure = false
    else if (status !== 'skippedNoSystemPermission' && !this.hasReportedFailure) {
      this.hasReportedFailure = true
      const error = new Error('OneSignal push subscription recovery did not finish ready')
      this.report(`subscription_recovery_${status}`, error, 'P2', data)
    }
  }

  private async onSubscriptionReady(subscription: PushSubscription, source: string) {
    const { id, isOptedIn } = subscription
    const { diagnostics, permission, onReady } = this.needs
    diagnostics.setOneSignalCrashlyticsKeys({
      optedIn: isOptedIn,
      permission: await permission.isPushPermissionGranted(),
      platform: diagnostics.platform,
      subscriptionId: id,
    })
    this.note('subscription_ready', { subscription_id: id, source, opted_in: isOptedIn })
    try {
      await onReady(subscription)
    } catch (error) {
      this.note('subscription_topic_sync_failed', { source, error: (error as Error)?.name })
    }
  }

  private note(event: string, data: Facts) {
    const { diagnostics } = this.needs
    diagnostics.recordOneSignalBreadcrumb(event, { platform: diagnostics.platform, ...data })
  }

  private report(action: string, error: unknown, priority: ErrorSeverity, data: Facts) {
    const { diagnostics } = this.needs
    diagnostics.recordOneSignalAnomaly(action, error, {
      data: { platform: diagnostics.platform, ...data },
      recovery: 'not_recovered',
      priority,
    })
  }
}
