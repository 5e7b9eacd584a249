import { makeAutoObservable, observableRef } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { PushNotification } from '@/platform/push/PushService'

interface NotificationItem {
  readonly id: string
  readonly title: string
  readonly body: string
  readonly redirectUrl?: string
  readonly receivedAt: string
  readonly isRead: boolean
  readonly additionalData: Readonly<Record<string, unknown>>
}

const key = 'notification_center_items_v1'
const limit = 100

/** What the newspaper has told this reader, the newest first. */
export class PushNotificationProvider {
  items: readonly NotificationItem[]

  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText' | 'remove'>,
  ) {
    this.items = readItems(preferences.getText(key))
    makeAutoObservable<this, 'preferences'>(this, { items: observableRef, preferences: false })
  }

  get unreadCount(): number {
    return this.items.filter(({ isRead }) => !isRead).length
  }

  /** One notification can arrive on several ways, and stays one. True when the device has kept them. */
  add(notifications: readonly PushNotification[], isOpened = false): Promise<boolean> {
    const items = new Map(this.items.map((item) => [item.id, item]))
    for (const { id, title, body, launchUrl, data, receivedAt } of notifications) {
      const known = items.get(id)
      items.set(id, {
        id,
        title,
        body,
        redirectUrl: launchUrl,
        receivedAt: known && known.receivedAt < receivedAt ? known.receivedAt : receivedAt,
        isRead: isOpened || known?.isRead === true,
        additionalData: { ...known?.additionalData, ...data },
      })
    }
    const newestFirst = [...items.values()].sort((a, b) => b.receivedAt.localeCompare(a.receivedAt))
    this.items = newestFirst.slice(0, limit)
    return this.preferences.setText(key, JSON.stringify(this.items))
  }

  forget(): Promise<void> {
    this.items = []
    return this.preferences.remove(key)
  }
}

function readItems(text = '[]'): NotificationItem[] {
  try {
    const items: unknown = JSON.parse(text)
    return Array.isArray(items) ? items.filter((item) => typeof item?.id === 'string') : []
  } catch {
    return []
  }
}
