import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { trimmedText } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import type { NavigationCoordinator } from '@/navigation/arrival/NavigationCoordinator'
import type { URLNavigationService } from '@/navigation/arrival/URLNavigationService'
import { namedArticleId, payloadTargetUrl } from '@/navigation/links/articleIds'
import { type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'
import { schemeOf } from '@/platform/openAddress/isRefusedAddress'
import type { MessageTouch } from '@/platform/push/PushService'
import type { PushDiagnostics } from '../push/PushDiagnostics'
import type { NotificationEvent } from '../record/captureNotification'
import type { NotificationData } from '../record/NotificationItem'
import { inAppMessageClickUrl } from './inAppMessageClickUrl'

interface OpenerNeeds {
  site: OwnSite
  coordinator: Pick<NavigationCoordinator, 'setActive'>
  navigation: Pick<URLNavigationService, 'navigateFromURL'>
  openOutside(url: string): Promise<void>
  diagnostics: PushDiagnostics
  clock?: () => number
}

/** The phone may tell of one touch twice. */
const sameTouch = 5 * seconds
/** Nothing keeps the splash and the welcome waiting for longer. */
const longestNavigation = 15 * seconds
/** What may leave the app: whoever sends a notification must not start anything else here. */
const outsideSchemes = ['http', 'https', 'mailto', 'tel', 'sms', 'market', 'whatsapp']

/** Leads readers to what a notification is about. */
export class NotificationOpener {
  private readonly recentClicks = new Map<string, number>()
  private lastNavigation = Promise.resolve()

  constructor(private readonly needs: OpenerNeeds) {}

  /** False for the echo of a touch that was taken already. */
  accepts(id: string): boolean {
    const now = (this.needs.clock ?? Date.now)()
    for (const [other, at] of this.recentClicks) if (now - at > sameTouch) this.recentClicks.delete(other)
    if (this.recentClicks.has(id)) {
      this.needs.diagnostics.recordOneSignalBreadcrumb('duplicate_flutter_click_suppressed', {
        notification_id: id,
      })
      return false
    }
    this.recentClicks.set(id, now)
    return true
  }

  /** One after the other: of two that are touched at once, the later is what the reader sees in the end. */
  navigateToNotificationTarget(event: NotificationEvent): Promise<void> {
    this.lastNavigation = this.lastNavigation.then(() => this.navigateTo(event))
    return this.lastNavigation
  }

  private async navigateTo({ notificationId: notification_id, item }: NotificationEvent): Promise<void> {
    const { diagnostics, coordinator, site } = this.needs
    const { additionalData: data } = item
    const target = notificationTarget(data, site)
    if (target === undefined) {
      // By this name the reports count Android alone.
      if (diagnostics.platform !== 'android') return
      const error = new Error('Android native OneSignal click did not include launchUrl')
      diagnostics.recordOneSignalAnomaly('android_native_click_missing_launch_url', error, {
        data: { notification_id },
      })
      return
    }
    diagnostics.recordOneSignalBreadcrumb('notification_navigation_start', {
      notification_id,
      capture_source: data._captureSource,
      launch_url: target,
    })
    // Neither the splash nor the welcome may move the reader meanwhile.
    await coordinator.setActive('notification', true)
    try {
      let isOurs: boolean | undefined
      const open = async () => {
        isOurs = await this.openLink('notification', target, data)
      }
      await within(longestNavigation, open())
      diagnostics.recordOneSignalBreadcrumb('notification_navigation_complete', {
        notification_id,
        handled_internally: isOurs,
        fallback_home: isHomePage(target, site),
      })
    } catch (error) {
      const capture_source = data._captureSource
      const given = { data: { notification_id, capture_source } }
      diagnostics.recordOneSignalAnomaly('notification_navigation_failed', error, given)
    } finally {
      await coordinator.setActive('notification', false)
    }
  }

  /** What the app doesn't show opens outside of it, unless it is open there already. True when the app shows it. */
  async openLink(
    origin: 'inAppMessage' | 'notification',
    url: string,
    additionalData: NotificationData,
    isOpenOutside = false,
  ): Promise<boolean> {
    const { navigation, site } = this.needs
    const fallbackToHome = isHomePage(url, site)
    const isOurs = await navigation.navigateFromURL(origin, url, { additionalData, fallbackToHome })
    if (!isOurs && !fallbackToHome && !isOpenOutside) await this.openExternally(url)
    return isOurs
  }

  /** A button or a link in a message of the push service that lies over the app. */
  async handleInAppMessageClick(touch: MessageTouch): Promise<void> {
    const url = inAppMessageClickUrl(touch)
    if (!url) return log.debug('KVNAV NOTIF: IAM click sin URL - no se solicita permiso nativo aquí')
    const { messageId: in_app_message_id, actionId: in_app_message_action_id, isClosing } = touch
    const message = { in_app_message_id, in_app_message_action_id, in_app_message_closing: isClosing }
    try {
      const additionalData = { origin: 'in_app_message', ...message }
      // The service opens the address in its own field by itself, but knows nothing of one in a button's name.
      const isOpenOutside = Boolean(touch.url?.trim())
      await this.openLink('inAppMessage', url, additionalData, isOpenOutside)
    } catch (error) {
      this.needs.diagnostics.recordOneSignalAnomaly('iam_navigation_failed', error, {
        data: { in_app_message_id },
      })
    }
  }

  private async openExternally(url: string) {
    try {
      if (outsideSchemes.includes(schemeOf(url) ?? '')) await this.needs.openOutside(url)
      else log.debug(`KVNAV NOTIF: ❌ No se pudo abrir la URL externamente: ${url}`)
    } catch (error) {
      log.debug(`KVNAV NOTIF: ❌ Error lanzando URL externa: ${error}`)
    }
  }
}

/** Its link, or the address of the benefit or article that it names. A touch leads wherever the centre's entry does. */
export function notificationTarget(data: NotificationData, site: OwnSite): string | undefined {
  const { clubDomain, origin } = site
  const launchUrl = trimmedText(data.launchUrl)
  if (launchUrl) return launchUrl
  const benefit = trimmedText(data.clubBrisalaId)
  if (benefit) return `https://${clubDomain}/benefit/${encodeURIComponent(benefit)}`
  const article = namedArticleId(data, site)
  return article ? `${origin}/app/articulo/${article}` : payloadTargetUrl(data)
}

function isHomePage(url: string, site: OwnSite): boolean {
  const link = parseLink(url)
  return link !== undefined && ownHostOf(link, site) === site.siteDomain && ['', '/'].includes(link.path)
}
