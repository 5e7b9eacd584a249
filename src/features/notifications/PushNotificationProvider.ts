import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { isPlaceholderImageUrl } from '@/features/news/model/placeholderImage'
import { articleIdFromPayload } from '@/navigation/links/articleIds'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { NotificationCenterStore } from './NotificationCenterStore'
import type { PushPermissionService, PushPermissionState } from './permission/PushPermissionService'
import type { PushDiagnostics } from './push/PushDiagnostics'
import type { NotificationEvent } from './record/captureNotification'
import { mergeNotificationItems } from './record/mergeNotifications'
import type { NotificationItem } from './record/NotificationItem'
import { extractNotificationImageUrl } from './record/notificationPictures'

interface ProviderNeeds {
  store: NotificationCenterStore
  permission: Pick<PushPermissionService, 'getPermissionState' | 'syncInAppGate'>
  diagnostics: PushDiagnostics
  connection: Pick<Connection, 'reloadOnReturn'>
  site: OwnSite
  setBadge(count: number): Promise<void>
  /** Empty when the article has none. */
  pictureOfArticle(id: number): Promise<string>
}

/** What the newspaper has told this reader, the newest first, and whether it may go on. */
export class PushNotificationProvider {
  items: readonly NotificationItem[] = []
  /** Nothing until the device has been asked, and the list is there. */
  permissionState: PushPermissionState | undefined = undefined
  private loading: Promise<void> | undefined
  private isLoaded = false
  private hydration = Promise.resolve()
  /** On their way, or without a picture. */
  private readonly askedArticles = new Set<number>()

  constructor(private readonly needs: ProviderNeeds) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get unreadCount(): number {
    return this.items.filter(({ isRead }) => !isRead).length
  }

  /** Nobody waits for a device that can't read its storage. It is asked again at the next occasion. */
  initialize(): Promise<void> {
    this.loading ??= this.needs.store.ensureReady().then(this.loadFirst, (error) => {
      this.loading = undefined
      log.debug(`PushNotificationProvider: Error loading notifications: ${error}`)
    })
    return this.loading
  }

  /** What came while the device could not read its storage stands with what it had kept. */
  private loadFirst() {
    const { items } = this
    this.reload()
    if (items.length > 0) void this.change(mergeNotificationItems(this.items, items))
  }

  /** Also when another tab has changed the list. */
  reload() {
    this.isLoaded = true
    this.items = this.needs.store.loadItems().map(withOwnPicture)
    void this.syncAppBadge()
    this.hydrateArticleImages()
  }

  async onNotificationEvent({ item, notificationId, source }: NotificationEvent): Promise<void> {
    await this.initialize()
    void this.change(mergeNotificationItems(this.items, [item]))
    this.needs.diagnostics.recordOneSignalBreadcrumb('notification_stream_event', {
      source,
      notification_id: notificationId,
      capture_source: item.additionalData._captureSource,
    })
  }

  /** What came while the app was closed. True when the device has kept it. */
  async mergeNativeCaptures(captured: readonly NotificationItem[]): Promise<boolean> {
    await this.initialize()
    const merged = mergeNotificationItems(this.items, captured)
    this.needs.diagnostics.recordOneSignalBreadcrumb('native_capture_merge', {
      incoming_count: captured.length,
      current_count: this.items.length,
      merged_count: merged.length,
    })
    return this.change(merged)
  }

  markAsRead(id: string) {
    const item = this.items.find((each) => each.id === id)
    if (item && !item.isRead)
      void this.change(this.items.map((each) => (each === item ? { ...item, isRead: true } : each)))
  }

  async refreshPermissionState(): Promise<PushPermissionState> {
    const state = await this.needs.permission.getPermissionState()
    await this.initialize()
    this.tellPermissionState(state)
    void this.syncAppBadge()
    return state
  }

  tellPermissionState(state: PushPermissionState) {
    this.permissionState = state
    this.needs.permission.syncInAppGate('push_provider_state_sync', state === 'subscribed')
  }

  /** The reader leaves: what was told to them is nobody else's business. */
  async forget(): Promise<void> {
    await this.initialize()
    runInAction(() => {
      this.items = []
    })
    await this.needs.store.forgetItems()
    await this.syncAppBadge()
  }

  private change(items: readonly NotificationItem[]): Promise<boolean> {
    runInAction(() => {
      this.items = items
    })
    void this.syncAppBadge()
    this.hydrateArticleImages()
    return this.save()
  }

  /** Before the device's own list is there, it would be erased. */
  private async save(): Promise<boolean> {
    return this.isLoaded && this.needs.store.saveItems(this.items)
  }

  private async syncAppBadge() {
    try {
      await this.needs.setBadge(this.unreadCount)
    } catch (error) {
      log.debug(`PushNotificationProvider: Error syncing badge: ${error}`)
    }
  }

  /** Whoever sent one without a picture meant that of its article. They are asked for one after the other. */
  private hydrateArticleImages() {
    for (const { imageUrl, additionalData } of this.items) {
      const id = articleIdFromPayload(additionalData, this.needs.site)
      if (imageUrl || id === undefined || this.askedArticles.has(id)) continue
      this.askedArticles.add(id)
      this.hydration = this.hydration.then(() => this.hydrateArticleImage(id))
    }
  }

  private async hydrateArticleImage(id: number) {
    const { connection, diagnostics, pictureOfArticle, site } = this.needs
    try {
      const imageUrl = (await pictureOfArticle(id)).trim()
      // In this run of the app it is not asked for again.
      if (imageUrl === '' || isPlaceholderImageUrl(imageUrl)) return
      runInAction(() => {
        this.items = this.items.map((item) =>
          !item.imageUrl && articleIdFromPayload(item.additionalData, site) === id
            ? { ...item, imageUrl }
            : item,
        )
      })
      await this.save()
    } catch (error) {
      diagnostics.recordOneSignalBreadcrumb('notification_center_article_image_hydration_failed', {
        article_id: id,
        error: (error as Error)?.name,
      })
      connection.reloadOnReturn(error, this.hydrateArticleImages)
    }
    this.askedArticles.delete(id)
  }
}

const withOwnPicture = (item: NotificationItem): NotificationItem =>
  item.imageUrl ? item : { ...item, imageUrl: extractNotificationImageUrl(item.additionalData) ?? null }
