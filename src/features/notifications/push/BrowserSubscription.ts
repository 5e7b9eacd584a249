import type { PushPermissionService } from '../permission/PushPermissionService'
import type { PushSubscriptionSync } from './PushSubscriptionSync'

interface Needs {
  permission: Pick<PushPermissionService, 'isPushPermissionGranted'>
  /** What waited for the reader's leave can go. */
  onReady(): Promise<unknown>
}

/** The newsroom can reach a browser as soon as its reader allows it; phones take longer. */
export class BrowserSubscription implements Pick<PushSubscriptionSync, 'syncPushSubscription' | 'recover'> {
  private isReady = false

  constructor(private readonly needs: Needs) {}

  async syncPushSubscription(): Promise<void> {
    const wasReady = this.isReady
    this.isReady = await this.needs.permission.isPushPermissionGranted()
    if (this.isReady && !wasReady) await this.needs.onReady()
  }

  async recover() {
    return undefined
  }
}
