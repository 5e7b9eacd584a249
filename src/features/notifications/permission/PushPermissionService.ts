import { log } from '@/core/diagnostics/log'
import type { PushService } from '@/platform/push/PushService'
import type { InAppMessageGate } from '../push/InAppMessageGate'
import { isSubscriptionReady } from '../push/PushDiagnostics'

/**
 * Whether notifications may come. `canRequest`: the system would still ask the reader. `deniedOrOff`: only its settings
 * can change that. `unknown`: the device didn't say, or can't have any.
 */
export type PushPermissionState = 'unknown' | 'canRequest' | 'deniedOrOff' | 'subscribed'

interface PermissionNeeds {
  /** Nothing where this device or this build can have no notifications. */
  push: Pick<PushService, 'permission' | 'ask' | 'openSettings' | 'subscription' | 'optIn'> | undefined
  gate: Pick<InAppMessageGate, 'setPermissionGate'>
  /** Tells the campaigns; the source says what led to it. */
  report(isGranted: boolean, source: string, emitsEvent: boolean): void
}

/** Where a device, a browser or a build can have none. */
export const noNotificationsHere = 'Este dispositivo no puede recibir notificaciones de Kovarelo.'

const states = { granted: 'subscribed', askable: 'canRequest', off: 'deniedOrOff' } as const

/** Asks the device, and lets the device ask the reader. What to say before that is for the prompts. */
export class PushPermissionService {
  constructor(private readonly needs: PermissionNeeds) {}

  /** False where nobody needs to be asked for anything. */
  get isPossible(): boolean {
    return this.needs.push !== undefined
  }

  async getPermissionState(): Promise<PushPermissionState> {
    const { push } = this.needs
    try {
      const permission = await push?.permission()
      // The phone would show them, but the push service doesn't know it yet.
      if (permission === 'granted' && !isSubscriptionReady(await push!.subscription())) push!.optIn()
      return permission ? states[permission] : 'unknown'
    } catch (error) {
      log.debug(`PushPermissionService: ${error}`)
      return 'unknown'
    }
  }

  async isPushPermissionGranted(): Promise<boolean> {
    return (await this.needs.push?.permission().catch(() => undefined)) === 'granted'
  }

  async isSubscribed(): Promise<boolean> {
    try {
      const { push } = this.needs
      return (await push?.permission()) === 'granted' && (await push!.subscription()).isOptedIn
    } catch {
      return false
    }
  }

  /** Lets the system ask. True when notifications may come afterwards. */
  async requestNativePermission(reason: string): Promise<boolean> {
    const isGranted = (await this.needs.push?.ask().catch(() => false)) ?? false
    if (isGranted) this.needs.push?.optIn()
    await this.reportPermission(`request_native:${reason}`)
    return isGranted
  }

  /** In browsers somebody has to say where the settings are. */
  get canOpenSettings(): boolean {
    return this.needs.push?.openSettings !== undefined
  }

  async openSystemNotificationSettings(): Promise<void> {
    await this.needs.push?.openSettings?.()
  }

  /** The push service's own messages come only to readers who have allowed notifications. */
  syncInAppGate(reason: string, isAllowed: boolean) {
    this.needs.gate.setPermissionGate(isAllowed, `permission_gate:${reason}`)
  }

  async reportPermission(source: string, emitsEvent = true): Promise<void> {
    this.needs.report(await this.isPushPermissionGranted(), source, emitsEvent)
  }
}
