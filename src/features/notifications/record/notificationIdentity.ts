import { trimmedText } from '@/core/text/json'
import type { NotificationData } from './NotificationItem'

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
const opened = ['android_native_click', 'flutter_click', 'notification_center_open']

const firstText = (data: NotificationData, keys: readonly string[]) =>
  keys.map((key) => trimmedText(data[key])).find(Boolean)

export const providerNotificationIdOf = (data: NotificationData) => firstText(data, providerIdKeys)

export function notificationIdentityKey(data: NotificationData, id: string): string | undefined {
  const provider = trimmedText(data._captureProvider)
  const providerId = providerNotificationIdOf(data)
  if (provider && providerId) return `${provider}:${providerId}`
  const request = firstText(data, requestKeys)
  if (request) return `request:${request}`
  return id.trim() ? `item:${id.trim()}` : undefined
}

/** One notification can reach the app on several ways, each of which tells something else of it. */
export function isSameNotification(
  data: NotificationData,
  id: string,
  otherData: NotificationData,
  otherId: string,
): boolean {
  if (id === otherId) return true
  const identity = notificationIdentityKey(data, id)
  if (identity && identity === notificationIdentityKey(otherData, otherId)) return true
  const collapses = collapseKeysOf(data)
  if (collapseKeysOf(otherData).some((key) => collapses.includes(key))) return true
  const providerId = providerNotificationIdOf(data)
  const isProviderUnknown = !trimmedText(data._captureProvider) || !trimmedText(otherData._captureProvider)
  return isProviderUnknown && providerId !== undefined && providerId === providerNotificationIdOf(otherData)
}

const collapseKeysOf = (data: NotificationData) =>
  collapseKeys.map((key) => trimmedText(data[key])).filter(Boolean)

/** The reader has opened it. */
export const isOpenedCapture = (data: NotificationData) => opened.includes(trimmedText(data._captureSource))
