import { localIsoText } from '@/core/time/localIsoText'
import { payloadTargetUrl } from '@/navigation/links/articleIds'
import { isClubLink, type OwnSite } from '@/navigation/links/ownSite'
import type { PushNotification } from '@/platform/push/PushService'
import { buildPushAttribution } from '../opening/pushAttribution'
import type { NotificationItem } from './NotificationItem'
import { extractNotificationImageUrl, withPictureHints } from './notificationPictures'

/** How a notification came to the app, by the names under which it is stored. */
const captureSources = {
  foreground: 'flutter_foreground',
  terminated: 'flutter_terminated',
  flutterClick: 'flutter_click',
} as const
export type NotificationSource = keyof typeof captureSources

/** A notification that comes, or that the reader opens. */
export interface NotificationEvent {
  readonly notificationId: string
  readonly source: NotificationSource
  /** As an entry of the centre, with all that we note about how it came. */
  readonly item: NotificationItem
}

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
    _sourceNotificationId: id,
    _capturedAt: localIsoText(Date.now()),
    ...(launchUrl && { launchUrl, ...buildPushAttribution(launchUrl) }),
    ...(isClubLink(launchUrl, site) && { isClubBrisala: true }),
  }
  const additionalData = withPictureHints(captured, pictures)
  const item = {
    id: `onesignal_${id}`,
    title,
    body,
    imageUrl: extractNotificationImageUrl(additionalData) ?? null,
    redirectUrl: payloadTargetUrl(additionalData) ?? null,
    receivedAt,
    isRead: source === 'flutterClick',
    additionalData,
  }
  return { notificationId: id, source, item }
}
