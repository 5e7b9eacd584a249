import type { NotificationItem } from './NotificationItem'
import { isSameNotification } from './notificationIdentity'

const mostNotifications = 100

/** What two captures tell of one notification. */
function mergeNotificationPair(known: NotificationItem, next: NotificationItem): NotificationItem {
  return {
    id: known.id,
    title: next.title || known.title,
    body: next.body || known.body,
    imageUrl: next.imageUrl || known.imageUrl,
    redirectUrl: next.redirectUrl || known.redirectUrl,
    receivedAt: [known.receivedAt, next.receivedAt].sort()[0]!,
    isRead: known.isRead || next.isRead,
    additionalData: { ...known.additionalData, ...next.additionalData },
  }
}

/**
 * The newest first, and no more than the centre holds. One that is opened later stays where it was: at the next start it
 * would be there again.
 */
export function mergeNotificationItems(
  current: readonly NotificationItem[],
  incoming: readonly NotificationItem[],
): NotificationItem[] {
  const items = [...current]
  for (const next of incoming) {
    const place = items.findIndex((item) => isSameNotification(item, next))
    const known = items[place]
    if (known) items[place] = mergeNotificationPair(known, next)
    else items.push(next)
  }
  return items.sort(newestFirst).slice(0, mostNotifications)
}

const newestFirst = (one: NotificationItem, other: NotificationItem) =>
  other.receivedAt.localeCompare(one.receivedAt)
