import { Dimensions } from 'react-native'
import { NotificationTopicsService } from '@/core/topics/NotificationTopicsService'
import {
  NotificationCenterStore,
  notificationItemsKey,
} from '@/features/notifications/NotificationCenterStore'
import { NotificationOpener } from '@/features/notifications/opening/NotificationOpener'
import { PushNotificationProvider } from '@/features/notifications/PushNotificationProvider'
import { PermissionPrompts } from '@/features/notifications/permission/PermissionPrompts'
import { PushPermissionService } from '@/features/notifications/permission/PushPermissionService'
import { BrowserSubscription } from '@/features/notifications/push/BrowserSubscription'
import { InAppMessageGate } from '@/features/notifications/push/InAppMessageGate'
import { PushDiagnostics } from '@/features/notifications/push/PushDiagnostics'
import { PushNotificationService } from '@/features/notifications/push/PushNotificationService'
import { PushSubscriptionSync } from '@/features/notifications/push/PushSubscriptionSync'
import { setAppBadge } from '@/platform/appBadge/setAppBadge'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { onOtherTab } from '@/platform/preferences/onOtherTab'
import { openPush } from '@/platform/push/openPush'
import type { PushService } from '@/platform/push/PushService'
import { tabletWidth } from '@/ui/theme'
import type { LateServices } from './LateServices'

/** The newspaper's notifications: whether they may come, which ones the reader wants, and what has come. */
export class NotificationParts {
  /** Nothing where this device or this build can have no notifications. */
  readonly push: PushService | undefined
  /** What the newspaper has told this reader. */
  readonly centre: PushNotificationProvider
  readonly permission: PushPermissionService
  readonly prompts: PermissionPrompts
  /** Of which topics the reader wants to hear: the one list, whoever changes it. */
  readonly topics: NotificationTopicsService
  readonly diagnostics: PushDiagnostics
  /** Leads readers to what a notification is about. */
  readonly opener: NotificationOpener
  private readonly gate: InAppMessageGate
  private service: PushNotificationService | undefined

  constructor(private readonly late: LateServices) {
    const { app, session } = late
    const { config, errorReporter, preferences, runtime, site } = app
    this.diagnostics = new PushDiagnostics(errorReporter, runtime.platform)
    const push = this.openPushService()
    this.push = push
    this.opener = new NotificationOpener({
      site,
      coordinator: app.navigation,
      navigation: late.linkParts.navigation,
      openOutside: (url) => outsideApps.open(url),
      diagnostics: this.diagnostics,
    })
    this.gate = new InAppMessageGate(push, () => Dimensions.get('window').width >= tabletWidth)
    this.permission = new PushPermissionService({
      push,
      gate: this.gate,
      report(granted, source, emitsEvent) {
        const { cleverTap } = late.audience
        cleverTap?.pushProfileFragment({ Permiso_Notificaciones: granted })
        if (emitsEvent) cleverTap?.recordEvent('push_permission_updated', { granted, source })
      },
    })
    const store = new NotificationCenterStore(preferences)
    this.centre = new PushNotificationProvider({
      store,
      permission: this.permission,
      diagnostics: this.diagnostics,
      connection: app.connection,
      site,
      setBadge: setAppBadge,
      pictureOfArticle: async (id) => (await late.articles.lookUp(id)).mainImageUrl,
    })
    this.prompts = new PermissionPrompts({
      centre: this.centre,
      permission: this.permission,
      store,
      config,
      setKeys: (keys) => errorReporter.setCustomKeys(keys),
    })
    this.topics = new NotificationTopicsService({
      preferences,
      tags: () => late.audience.tags,
      reader: () => session.reader?.uid,
      onChosen: (topics) => late.audience.cleverTap?.pushNotificationsPreference(topics),
    })
  }

  start() {
    if (this.service) return
    this.service = this.openService()
    this.service.start()
    onOtherTab(notificationItemsKey, this.centre.reload)
    // A phone that unfolds is a tablet.
    Dimensions.addEventListener('change', () =>
      this.gate.configureInAppMessagesForDevice('did_change_metrics'),
    )
  }

  /** Nothing more for the reader who leaves. */
  async forget(): Promise<void> {
    this.diagnostics.forgetReader()
    await Promise.all([this.push?.signOut(), this.centre.forget()])
  }

  private openPushService(): PushService | undefined {
    const { app, session } = this.late
    const appId = app.environment.get('KEY_ONE_SIGNAL')
    try {
      return openPush({
        appId,
        newsroom: app.environment.apiUrl,
        fetchAsReader: (address, init) =>
          session.fetch(address, init, { server: 'API_URL', token: 'account' }),
      })
    } catch (error) {
      this.diagnostics.recordStartFailure('flutter_init_failed', error, appId)
      return undefined
    }
  }

  private openService(): PushNotificationService {
    const { late, push, centre, permission, gate, diagnostics, opener } = this
    const { config, environment, lifecycle, runtime, site } = late.app
    return new PushNotificationService({
      appId: environment.get('KEY_ONE_SIGNAL'),
      push,
      centre,
      permission,
      gate,
      subscription:
        push &&
        (runtime.platform === 'web'
          ? new BrowserSubscription({ permission, onReady: () => this.tellWhatWaited() })
          : new PushSubscriptionSync({
              push,
              permission,
              config,
              diagnostics,
              lifecycle,
              onReady: ({ token }) => this.tellWhatWaited(token),
            })),
      opener,
      diagnostics,
      session: late.session,
      lifecycle,
      site,
      onToken: (token) => late.audience.cleverTap?.setPushToken(token),
    })
  }

  /** The push service knows this device now. */
  private async tellWhatWaited(pushToken = '') {
    const { cleverTap, tags, vehicleTags } = this.late.audience
    cleverTap?.setPushToken(pushToken)
    await this.topics.syncTopicTags({})
    await tags.processPendingQueue()
    await vehicleTags.syncWithOneSignal()
  }
}
