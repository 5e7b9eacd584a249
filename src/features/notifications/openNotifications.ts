import { when } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import type { Router } from '@/navigation/Router'
import { openLayers } from '@/ui/sheets/openLayers'
import { NotificationAudio } from './centre/NotificationAudio'
import type { NotificationsServices } from './NotificationsScope'
import { centreTarget } from './opening/centreTarget'
import type { NotificationOpener } from './opening/NotificationOpener'
import { timeToLookAround } from './permission/PermissionPrompts'
import type { PushDiagnostics } from './push/PushDiagnostics'
import type { NotificationItem } from './record/NotificationItem'

type Given = 'centre' | 'permission' | 'prompts' | 'topics'

interface NotificationNeeds extends Pick<NotificationsServices, 'session' | 'myNews'> {
  notifications: Pick<NotificationsServices, Given> & {
    diagnostics: PushDiagnostics
    opener: Pick<NotificationOpener, 'openLink'>
  }
  notifiedAudio: Omit<ConstructorParameters<typeof NotificationAudio>[0], 'site' | 'clock'>
  notifiedSaving: NotificationsServices['saving']
  /** The hints that show a new reader around. */
  coachMarks: { readonly activeId: string | undefined }
  app: Pick<NotificationsServices, 'config' | 'menu' | 'site'> & {
    analytics: AnalyticsService
    banner: NotificationsServices['banners']
    router: Router
  }
}

export function openNotifications(house: NotificationNeeds): NotificationsServices {
  const { app, session } = house
  const { centre, permission, prompts, topics, diagnostics, opener } = house.notifications
  const { analytics, banner: banners, config, menu, router, site } = app
  const listening = new NotificationAudio({ site, ...house.notifiedAudio })

  /** The centre prefers pages of the app; the link is for all that has none. */
  async function open({ id, additionalData }: NotificationItem) {
    centre.markAsRead(id)
    diagnostics.recordOneSignalBreadcrumb('notification_center_open', {
      notification_id: id,
      capture_source: additionalData._captureSource,
    })
    const target = centreTarget(additionalData, site)
    if (!target) return log.debug(`No se encontró destino válido en la notificación ${id}`)
    if ('location' in target) return router.openOver(target.below, target.location)
    const data = { ...additionalData, _captureSource: 'notification_center_open' }
    await opener.openLink('notification', target.url, data)
  }

  return {
    centre,
    permission,
    prompts,
    topics,
    listening,
    get saving() {
      return house.notifiedSaving
    },
    get myNews() {
      return house.myNews
    },
    site,
    session,
    menu,
    config,
    banners,
    analytics,
    open: (item) => void open(item),
    async askOnFrontPage() {
      const isHere = () => router.current.route.name === 'home' && house.coachMarks.activeId === undefined
      const isFree = () => isHere() && openLayers.count === 0
      do {
        await when(isHere)
        await wait(timeToLookAround)
      } while (!isFree())
      await prompts.maybeShowSoftPrompt(isFree)
    },
  }
}
