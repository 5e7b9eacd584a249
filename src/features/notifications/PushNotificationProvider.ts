import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import { isPlaceholderPicture } from '@/core/text/imageAddresses'
import { trimmedText } from '@/core/text/json'
import { articleIdFromPayload, payloadTargetUrl } from '@/navigation/links/articleIds'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { NotificationCenterStore } from './NotificationCenterStore'
import type { PushPermissionService, PushPermissionState } from './permission/PushPermissionService'
import type { PushDiagnostics } from './push/PushDiagnostics'
import { mergeNotificationItems, mostNotifications, newestFirst } from './record/mergeNotifications'
import type { NotificationEvent, NotificationItem } from './record/NotificationItem'
import { isOpenedCapture, isSameNotification, providerNotificationIdOf } from './record/notificationIdentity'
import { extractNotificationImageUrl } from './record/notificationPictures'

interface ProviderNeeds {
  store: NotificationCenterStore
  permission: Pick<PushPermissionService, 'getPermissionState' | 'syncInAppGate'>
  diagnostics: PushDiagnostics
  site: OwnSite
  setBadge(count: number): Promise<void>
  /** Empty when the article has none. */
  pictureOfArticle(id: number): Promise<string>
}

/** What the newspaper has told this reader, the newest first, and whether it may go on. */
export class PushNotificationProvider {
  items: readonly NotificationItem[] = []
  permissionState: PushPermissionState = 'unknown'
  private loading: Promise<void> | undefined
  private isHydrating = false
  /** Asked once in a run of the app. */
  private readonly imagelessArticles = new Set<number>()

  constructor(private readonly needs: ProviderNeeds) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get unreadCount(): number {
    return this.items.filter(({ isRead }) => !isRead).length
  }

  /** Nothing is added before the device's own list is there: saving would erase it. */
  initialize(): Promise<void> {
    this.loading ??= this.needs.store.ensureReady().then(this.reload)
    return this.loading
  }

  /** Also when another tab has changed the list. */
  reload() {
    this.items = this.needs.store.loadItems().map(withOwnPicture)
    void this.syncAppBadge()
    void this.hydrateArticleImages()
  }

  async onNotificationEvent(event: NotificationEvent): Promise<void> {
    await this.initialize()
    const { data, notificationId: notification_id, source } = event
    this.upsert(event)
    this.needs.diagnostics.recordOneSignalBreadcrumb('notification_stream_event', {
      source,
      notification_id,
      capture_source: data._captureSource,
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
    return this.change(merged.map(withOwnPicture))
  }

  markAsRead(id: string) {
    const item = this.items.find((each) => each.id === id)
    if (item && !item.isRead)
      void this.change(this.items.map((each) => (each === item ? { ...item, isRead: true } : each)))
  }

  async refreshPermissionState(): Promise<PushPermissionState> {
    this.tellPermissionState(await this.needs.permission.getPermissionState())
    void this.syncAppBadge()
    return this.permissionState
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

  private upsert({ notificationId, title, body, data: told, receivedAt }: NotificationEvent) {
    const id = this.itemIdFor(notificationId, told)
    const known = this.items.find((item) => item.id === id)
    const data = { ...known?.additionalData, ...told, _sourceNotificationId: notificationId }
    const item: NotificationItem = {
      id,
      title: title || known?.title || '',
      body: body || known?.body || '',
      imageUrl: extractNotificationImageUrl(data) ?? known?.imageUrl ?? null,
      redirectUrl: payloadTargetUrl(data) ?? known?.redirectUrl ?? null,
      receivedAt: known?.receivedAt ?? receivedAt,
      isRead: known?.isRead || isOpenedCapture(told),
      additionalData: data,
    }
    const others = this.items.filter((each) => each.id !== id)
    void this.change([item, ...others].sort(newestFirst).slice(0, mostNotifications))
  }

  private itemIdFor(notificationId: string, data: NotificationEvent['data']): string {
    const known = this.items.find((item) =>
      isSameNotification(item.additionalData, item.id, data, notificationId),
    )
    if (known) return known.id
    const provider = trimmedText(data._captureProvider)
    const providerId = providerNotificationIdOf(data)
    const base =
      provider && providerId
        ? `${tidyId(provider)}_${tidyId(providerId)}`
        : notificationId.trim() || String(Date.now() * 1000)
    const isTaken = (id: string) => this.items.some((item) => item.id === id)
    let id = base
    for (let number = 1; isTaken(id); number++) id = `${base}_${number}`
    return id
  }

  private change(items: readonly NotificationItem[]): Promise<boolean> {
    runInAction(() => {
      this.items = items
    })
    void this.syncAppBadge()
    void this.hydrateArticleImages()
    return this.needs.store.saveItems(items)
  }

  private async syncAppBadge() {
    try {
      await this.needs.setBadge(this.unreadCount)
    } catch (error) {
      log.debug(`PushNotificationProvider: Error syncing badge: ${error}`)
    }
  }

  /** Whoever sent one without a picture meant that of its article. */
  private async hydrateArticleImages() {
    if (this.isHydrating) return
    this.isHydrating = true
    try {
      const failed = new Set<number>()
      for (;;) {
        const id = this.items
          .filter(({ imageUrl }) => !imageUrl)
          .map(({ additionalData }) => articleIdFromPayload(additionalData, this.needs.site))
          .find((each) => each !== undefined && !this.imagelessArticles.has(each) && !failed.has(each))
        if (id === undefined) return
        if (!(await this.hydrateArticleImage(id))) failed.add(id)
      }
    } finally {
      this.isHydrating = false
    }
  }

  private async hydrateArticleImage(id: number): Promise<boolean> {
    const { diagnostics, pictureOfArticle, site, store } = this.needs
    try {
      const imageUrl = (await pictureOfArticle(id)).trim()
      if (imageUrl === '' || isPlaceholderPicture(imageUrl)) {
        this.imagelessArticles.add(id)
        return true
      }
      const items = this.items.map((item) =>
        !item.imageUrl && articleIdFromPayload(item.additionalData, site) === id
          ? { ...item, imageUrl }
          : item,
      )
      runInAction(() => {
        this.items = items
      })
      await store.saveItems(items)
      return true
    } catch (error) {
      diagnostics.recordOneSignalBreadcrumb('notification_center_article_image_hydration_failed', {
        article_id: id,
        error: (error as Error)?.name,
      })
      return false
    }
  }
}

const tidyId = (text: string) => text.trim().replace(/[^A-Za-z0-9._-]+/g, '_') || 'unknown'

const withOwnPicture = (item: NotificationItem): NotificationItem =>
  item.imageUrl ? item : { ...item, imageUrl: extractNotificationImageUrl(item.additionalData) ?? null }
