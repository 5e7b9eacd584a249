import { isJsonObject } from '@/core/text/json'

export type NotificationData = Readonly<Record<string, unknown>>

/** One entry of the notification centre. */
export interface NotificationItem {
  readonly id: string
  readonly title: string
  readonly body: string
  readonly imageUrl: string | null
  /** What it leads to. */
  readonly redirectUrl: string | null
  /** ISO text of when it first came. */
  readonly receivedAt: string
  readonly isRead: boolean
  /** Its own data, and how it was captured. */
  readonly additionalData: NotificationData
}

/** Throws for what is no item. */
export function notificationItemFromJson(json: unknown, now = new Date()): NotificationItem {
  if (!isJsonObject(json) || typeof json.id !== 'string') throw new TypeError('A notification without an id')
  const { id, additionalData, isRead } = json
  if (additionalData != null && !isJsonObject(additionalData))
    throw new TypeError('additionalData is no object')
  if (isRead != null && typeof isRead !== 'boolean') throw new TypeError('isRead is no boolean')
  const receivedAt = new Date(checkedText(json, 'receivedAt') ?? '')
  return {
    id,
    title: checkedText(json, 'title') ?? '',
    body: checkedText(json, 'body') ?? '',
    imageUrl: checkedText(json, 'imageUrl'),
    redirectUrl: checkedText(json, 'redirectUrl'),
    receivedAt: (Number.isNaN(receivedAt.getTime()) ? now : receivedAt).toISOString(),
    isRead: isRead ?? false,
    additionalData: additionalData ?? {},
  }
}

function checkedText(json: NotificationData, key: string): string | null {
  const value = json[key] ?? null
  if (value !== null && typeof value !== 'string') throw new TypeError(`${key} is no text`)
  return value
}
