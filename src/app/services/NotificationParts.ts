import { Dimensions } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { NotificationTopicsService, type PushTags } from '@/core/topics/NotificationTopicsService'
import { NotificationCenterStore } from '@/features/notifications/NotificationCenterStore'
import { NotificationOpener } from '@/features/notifications/opening/NotificationOpener'
import { PushNotificationProvider } from '@/features/notifications/PushNotificationProvider'
import { PermissionPrompts } from '@/features/notifications/permission/PermissionPrompts'
import { PushPermissionService } from '@/features/notifications/permission/PushPermissionService'
import { InAppMessageGate } from '@/features/notifications/push/InAppMessageGate'
import { PushDiagnostics } from '@/features/notifications/push/PushDiagnostics'
import { PushNotificationService } from '@/features/notifications/push/PushNotificationService'
import { PushSubscriptionSync } from '@/features/notifications/push/PushSubscriptionSync'
import { setAppBadge } from '@/platform/appBadge/setAppBadge'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openPush } from '@/platform/push/openPush'
import type { PushService } from '@/platform/push/PushService'
import { tabletWidth } from '@/ui/theme'
import type { LateServices } from './LateServices'

/** The newspaper's notifications: whether they may come, which ones the reader wants, and what has come. */
export class NotificationParts {
  /** What the newspaper has told this reader. */
  readonly centre: PushNotificationProvider
  readonly permission: PushPermissionService
  readonly prompts: PermissionPrompts
  /** Of which topics the reader wants to hear: the one list, whoever changes it. */
  readonly topics: NotificationTopicsService
  private readonly service: PushNotificationService

  constructor(late: LateServices) {
    const { app, session } = late
    const { analytics, config, environment, errorReporter, lifecycle, preferences, runtime, site } = app
    const push = openPush({
      appId: environment.get('KEY_ONE_SIGNAL'),
      newsroom: environment.apiUrl,
      fetchAsReader: (address, init) => session.fetch(address, init),
    })
    const diagnostics = new PushDiagnostics(errorReporter, runtime.platform)
    const store = new NotificationCenterStore(preferences)
    const gate = new InAppMessageGate(push, () => Dimensions.get('window').width >= tabletWidth)
    this.permission = new PushPermissionService({
      push,
      gate,
      report(granted, source, emitsEvent) {
        analytics.setUserProperty('Permiso_Notificaciones', String(granted))
        if (emitsEvent) analytics.logEvent('push_permission_updated', { granted: String(granted), source })
      },
    })
    this.centre = new PushNotificationProvider({
      store,
      permission: this.permission,
      diagnostics,
      site,
      setBadge: setAppBadge,
      pictureOfArticle: async (id) => (await late.content.getArticleDetail(id)).mainImageUrl,
    })
    this.prompts = new PermissionPrompts({
      centre: this.centre,
      permission: this.permission,
      store,
      config,
      setKeys: (keys) => errorReporter.setCustomKeys(keys),
    })
    this.topics = new NotificationTopicsService({ preferences, tags: tagsOf(push) })
    const { permission, centre, topics } = this
    const isInForeground = () => lifecycle.isInForeground
    const onReady = () => topics.syncTopicTags({})
    this.service = new PushNotificationService({
      push,
      centre,
      permission,
      gate,
      // The newsroom knows each browser from the start.
      subscription:
        push && runtime.platform !== 'web'
          ? new PushSubscriptionSync({ push, permission, config, diagnostics, isInForeground, onReady })
          : undefined,
      opener: new NotificationOpener({
        site,
        coordinator: app.navigation,
        navigation: late.linkParts.navigation,
        openOutside: (url) => outsideApps.open(url),
        diagnostics,
      }),
      diagnostics,
      session,
      lifecycle,
      site,
    })
  }

  start() {
    this.service.start()
  }

  forget(): Promise<void> {
    return this.service.forget()
  }
}

/** The reader's choice holds on the device in any case. */
const tagsOf = (push: PushService | undefined): PushTags => {
  const change = async (added: Readonly<Record<string, string>>, removed: readonly string[]) => {
    await push?.changeTags(added, removed).catch((error) => log.debug(`TAGS_SERVICE: ❌ ${error}`))
  }
  return {
    sendTags: (tags) => change(tags, []),
    deleteTags: (keys) => change({}, keys),
    getTags: async () => push?.tags().catch(() => undefined),
  }
}
