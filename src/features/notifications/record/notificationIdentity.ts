import { trimmedText } from '@/core/text/json'
import type { NotificationData, NotificationItem } from './NotificationItem'

const providerIdKeys = [
  '_providerNotificationId',
  'providerNotificationId',
  'notificationId',
  'notification_id',
  'onesignal_notification_id',
  'os_notification_id',
  'wzrk_pid',
  'wzrk_id',
  'W$id',
  'messageId',
  'message_id',
]
const collapseKeys = ['_collapseKey', 'collapseKey', 'collapse_key', 'collapseId', 'collapse_id']
const requestKeys = ['_requestId', 'requestId', 'request_id', '_messageId', ...collapseKeys]

const firstText = (data: NotificationData, keys: readonly string[]) =>
  keys.map((key) => trimmedText(data[key])).find(Boolean)

const providerNotificationIdOf = (data: NotificationData) => firstText(data, providerIdKeys)

function notificationIdentityKey({ id, additionalData: data }: NotificationItem): string | undefined {
  const provider = trimmedText(data._captureProvider)
  const providerId = providerNotificationIdOf(data)
  if (provider && providerId) return `${provider}:${providerId}`
  const request = firstText(data, requestKeys)
  if (request) return `request:${request}`
  return id.trim() ? `item:${id.trim()}` : undefined
}

/** One notification can reach the app on several ways, each of which tells something else of it. */
export function isSameNotification(one: NotificationItem, other: NotificationItem): boolean {
  if (one.id === other.id) return true
  const identity = notificationIdentityKey(one)
  if (identity && identity === notificationIdentityKey(other)) return true
  const { additionalData: data } = one
  const { additionalData: otherData } = other
  const collapses = collapseKeysOf(data)
  if (collapseKeysOf(otherData).some((key) => collapses.includes(key))) return true
  const providerId = providerNotificationIdOf(data)
  const isProviderUnknown = !trimmedText(data._captureProvider) || !trimmedText(otherData._captureProvider)
  return isProviderUnknown && providerId !== undefined && providerId === providerNotificationIdOf(otherData)
}

const collapseKeysOf = (data: NotificationData) =>
  collapseKeys.map((key) => trimmedText(data[key])).filter(Boolean)
