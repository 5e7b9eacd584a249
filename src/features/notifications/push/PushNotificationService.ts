import { reaction } from 'mobx'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { PushListener, PushNotification, PushService } from '@/platform/push/PushService'
import type { NotificationOpener } from '../opening/NotificationOpener'
import type { PushNotificationProvider } from '../PushNotificationProvider'
import type { PushPermissionService } from '../permission/PushPermissionService'
import { captureNotification } from '../record/captureNotification'
import type { InAppMessageGate } from './InAppMessageGate'
import type { PushDiagnostics } from './PushDiagnostics'
import type { PushSubscriptionSync } from './PushSubscriptionSync'

interface PushNeeds {
  /** Nothing where this device or this build can have no notifications. */
  push: PushService | undefined
  /** How the push service knows the app. */
  appId: string | undefined
  centre: PushNotificationProvider
  permission: PushPermissionService
  gate: InAppMessageGate
  subscription: Pick<PushSubscriptionSync, 'syncPushSubscription' | 'recover'> | undefined
  opener: NotificationOpener
  diagnostics: PushDiagnostics
  session: Pick<ReaderSession, 'reader'>
  lifecycle: AppLifecycle
  site: OwnSite
  /** Campaigns reach the phone by it too. */
  onToken(token: string): void
}

/** What comes from the push service, and where it goes. */
export class PushNotificationService {
  constructor(private readonly needs: PushNeeds) {}

  /** Once. Phones can't wait with it, since a notification may have started the app. In browsers nothing is urgent. */
  start() {
    const { appId, push, centre, diagnostics, permission, subscription } = this.needs
    const { platform } = diagnostics
    diagnostics.recordOneSignalBreadcrumb('initialize_start', { platform, app_id: appId })
    diagnostics.recordOneSignalBreadcrumb('provider_initialize')
    void centre.initialize()
    if (!push) return
    diagnostics.setOneSignalCrashlyticsKeys({ platform, appId })
    const listener: PushListener = {
      onReceived: (notification) => this.receive(notification),
      onCaught: (notifications) =>
        centre.mergeNativeCaptures(
          notifications.map((each) => captureNotification(each, 'terminated', this.needs.site).item),
        ),
      onUnreadable: (what, error) =>
        diagnostics.recordOneSignalAnomaly(
          what === 'item' ? 'native_capture_invalid_item' : 'native_capture_drain_failed',
          error,
          { data: { platform } },
        ),
      onOpened: (notification) => this.open(notification),
      onPermission: (isGranted) => this.followPermission(isGranted),
      onSubscription: (token) => {
        // The rest may have to wait for a look that is still under way.
        this.needs.onToken(token)
        void subscription?.syncPushSubscription('push_subscription_observer')
      },
      onMessageTouched: (touch) => void this.needs.opener.handleInAppMessageClick(touch),
    }
    try {
      push.start(listener)
    } catch (error) {
      diagnostics.recordStartFailure('flutter_bridge_init_failed', error, appId)
    }
    void permission.reportPermission('init_observers', false)
    void centre.refreshPermissionState()
    void subscription?.syncPushSubscription('initialize_observers_ready')
    // A session that the app before this one has left counts as one of an earlier start too.
    void this.identify('refresh_session')
    // Somebody has signed in, or has another address now.
    reaction(this.pseudonym, () => void this.identify('configure_user_services'))
    this.needs.lifecycle.subscribe((isInForeground) => void (isInForeground && this.resume()))
    diagnostics.recordOneSignalBreadcrumb('initialize_complete', { platform })
  }

  private receive(notification: PushNotification) {
    const { centre, diagnostics, site } = this.needs
    const event = captureNotification(notification, 'foreground', site)
    diagnostics.recordOneSignalBreadcrumb('foreground_received', {
      notification_id: notification.id,
      capture_source: event.item.additionalData._captureSource,
    })
    void centre.onNotificationEvent(event)
  }

  private open(notification: PushNotification) {
    const { centre, diagnostics, opener, site } = this.needs
    const { id, launchUrl } = notification
    if (!opener.accepts(id)) return
    const event = captureNotification(notification, 'flutterClick', site)
    diagnostics.recordOneSignalBreadcrumb('flutter_click', { notification_id: id, launch_url: launchUrl })
    void centre.onNotificationEvent(event)
    void opener.navigateToNotificationTarget(event)
  }

  private followPermission(isGranted: boolean) {
    const { centre, diagnostics, permission, subscription } = this.needs
    diagnostics.recordOneSignalBreadcrumb('permission_observer', { permission: isGranted })
    void subscription?.syncPushSubscription('permission_observer')
    void permission.reportPermission('permission_observer')
    void centre.refreshPermissionState()
  }

  /** Meanwhile the reader may have changed their mind in the phone's settings. */
  private resume() {
    const { centre, gate, subscription } = this.needs
    gate.configureInAppMessagesForDevice('lifecycle_resumed')
    void centre.refreshPermissionState()
    void subscription?.syncPushSubscription('lifecycle_resumed')
  }

  /** Those without an address would all be the same reader. */
  private readonly pseudonym = () => {
    const { email = '' } = this.needs.session.reader ?? {}
    return email.trim() ? hashUserIdFromEmail(email) : undefined
  }

  private async identify(source: 'refresh_session' | 'configure_user_services') {
    const { push, diagnostics, subscription } = this.needs
    const pseudonym = this.pseudonym()
    if (!pseudonym || !push) return
    try {
      await push.signIn(pseudonym)
      diagnostics.recordOneSignalBreadcrumb(`login_${source}`)
      // They may have left meanwhile.
      if (this.pseudonym() === pseudonym)
        diagnostics.noteReader(pseudonym, source === 'refresh_session' ? 'refresh' : 'login')
    } catch (error) {
      diagnostics.recordOneSignalAnomaly('login_failed', error, { data: { source } })
    }
    await subscription?.recover(`auth_${source}`, this.pseudonym)
  }
}
