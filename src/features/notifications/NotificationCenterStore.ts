import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { parseJsonLeniently } from '@/core/text/json'
import { type NotificationItem, notificationItemFromJson } from './record/NotificationItem'

export const notificationItemsKey = 'notification_center_items_v1'
const grantedKey = 'last_notification_permission_granted_at'
const snoozeKey = 'notifications_prompt_snooze_until'

/** What the device keeps of notifications: the list, which is the reader's, and when it last asked for them. */
export class NotificationCenterStore {
  constructor(
    private readonly preferences: Pick<
      SharedPreferencesService,
      'ensureInitialized' | 'getText' | 'setText' | 'remove'
    >,
  ) {}

  ensureReady(): Promise<void> {
    return this.preferences.ensureInitialized()
  }

  /** An entry that can't be read costs only itself. */
  loadItems(): NotificationItem[] {
    const items = parseJsonLeniently(this.preferences.getText(notificationItemsKey) ?? '')
    return Array.isArray(items) ? items.flatMap(itemOrNothing) : []
  }

  /** True when the device has kept them. */
  saveItems(items: readonly NotificationItem[]): Promise<boolean> {
    return this.preferences.setText(notificationItemsKey, JSON.stringify(items))
  }

  forgetItems(): Promise<void> {
    return this.preferences.remove(notificationItemsKey)
  }

  get lastPermissionGrantedAt(): Date | undefined {
    return this.dateUnder(grantedKey)
  }
  async saveLastPermissionGrantedAt(date: Date): Promise<void> {
    await this.preferences.setText(grantedKey, date.toISOString())
  }

  get promptSnoozeUntil(): Date | undefined {
    return this.dateUnder(snoozeKey)
  }
  async writePromptSnoozeUntil(date: Date | undefined): Promise<void> {
    if (date) await this.preferences.setText(snoozeKey, date.toISOString())
    else await this.preferences.remove(snoozeKey)
  }

  private dateUnder(key: string): Date | undefined {
    const date = new Date(this.preferences.getText(key) ?? '')
    return Number.isNaN(date.getTime()) ? undefined : date
  }
}

function itemOrNothing(json: unknown): NotificationItem[] {
  try {
    return [notificationItemFromJson(json)]
  } catch (error) {
    log.debug(`NotificationCenterStore: invalid item skipped: ${error}`)
    return []
  }
}
