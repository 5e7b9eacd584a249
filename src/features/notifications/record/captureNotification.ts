import { isClubLink, type OwnSite } from '@/navigation/links/ownSite'
import type { PushNotification } from '@/platform/push/PushService'
import { buildPushAttribution } from '../opening/pushAttribution'
import {
  captureSources,
  type NotificationEvent,
  type NotificationItem,
  type NotificationSource,
} from './NotificationItem'
import { withPictureHints } from './notificationPictures'

/** A notification with all that we note about how it came. */
export function captureNotification(
  notification: PushNotification,
  source: NotificationSource,
  site: OwnSite,
): NotificationEvent {
  const { id, title, body, launchUrl, data, pictures, receivedAt } = notification
  const captured = {
    ...data,
    _captureProvider: 'onesignal',
    _captureSource: captureSources[source],
    _providerNotificationId: id,
    _capturedAt: new Date().toISOString(),
    ...(launchUrl && { launchUrl, ...buildPushAttribution(launchUrl) }),
    ...(isClubLink(launchUrl, site) && { isClubBrisala: true }),
  }
  return { notificationId: id, title, body, data: withPictureHints(captured, pictures), source, receivedAt }
}

/** For those that came while nobody could hear them. */
export function itemOfCaptured({
  notificationId,
  title,
  body,
  data,
  receivedAt,
}: NotificationEvent): NotificationItem {
  const redirectUrl = typeof data.launchUrl === 'string' ? data.launchUrl : null
  return {
    id: `onesignal_${notificationId}`,
    title,
    body,
    imageUrl: null,
    redirectUrl,
    receivedAt,
    isRead: false,
    additionalData: { ...data, _sourceNotificationId: notificationId },
  }
}
