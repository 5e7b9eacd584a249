import { log } from '@/core/diagnostics/log'
import type { PushService } from '@/platform/push/PushService'

/**
 * When the push service may lay messages over the app: on phones whose reader has allowed notifications, never on
 * tablets. Until the permission is known, never.
 */
export class InAppMessageGate {
  private isPermissionGateOpen: boolean | undefined
  private lastAppliedPause: boolean | undefined

  constructor(
    private readonly push: Pick<PushService, 'pauseMessages'> | undefined,
    private readonly isTablet: () => boolean,
  ) {}

  setPermissionGate(isOpen: boolean, source: string) {
    if (isOpen === this.isPermissionGateOpen) return
    this.isPermissionGateOpen = isOpen
    this.configureInAppMessagesForDevice(source)
  }

  /** Again whenever the window has changed its size. */
  configureInAppMessagesForDevice(source: string) {
    const isPaused = !this.isPermissionGateOpen || this.isTablet()
    if (isPaused === this.lastAppliedPause) return
    try {
      this.push?.pauseMessages(isPaused)
      this.lastAppliedPause = isPaused
    } catch (error) {
      log.debug(`KVNAV NOTIF: IAM - Error aplicando estado paused (${source}): ${error}`)
    }
  }
}
