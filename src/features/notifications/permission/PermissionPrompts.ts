import { makeAutoObservable } from 'mobx'
import { wait } from '@/core/async/wait'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import { days, seconds } from '@/core/time/durations'
import type { NotificationCenterStore } from '../NotificationCenterStore'
import type { PushNotificationProvider } from '../PushNotificationProvider'
import type { PushPermissionService } from './PushPermissionService'

/**
 * `softPrompt`: our own question before the system's. `waysToAllow`, `waysToRefuse`: where the settings are that an app
 * can't open. `impossible`: there is nothing to allow here.
 */
type Question = 'softPrompt' | 'waysToAllow' | 'waysToRefuse' | 'impossible'

interface PromptNeeds {
  centre: Pick<PushNotificationProvider, 'tellPermissionState' | 'refreshPermissionState'>
  permission: PushPermissionService
  store: NotificationCenterStore
  config: Pick<RemoteConfigService, 'notificationsSnoozeDays'>
  /** For reports of what fails later. */
  setKeys(keys: Readonly<Record<string, string>>): unknown
  clock?: () => number
  pause?: (milliseconds: number) => Promise<void>
}

/** Asks the reader for notifications in our own words before the system does, and takes a no for an answer. */
export class PermissionPrompts {
  /** What the reader is being asked. */
  question: Question | undefined = undefined
  private answered: ((answer: boolean | undefined) => void) | undefined
  private readonly clock
  private readonly pause

  constructor(private readonly needs: PromptNeeds) {
    this.clock = needs.clock ?? Date.now
    this.pause = needs.pause ?? wait
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Closing it without an answer is a no. One that never reached the screen has none. */
  answer(isYes: boolean | undefined) {
    this.question = undefined
    this.answered?.(isYes)
    this.answered = undefined
  }

  /** The reader wants to change it, wherever that is possible. */
  async openNotificationSettings(origin: string): Promise<void> {
    const { centre, permission, store } = this.needs
    try {
      const state = await centre.refreshPermissionState()
      if (state === 'canRequest') {
        if (await permission.requestNativePermission(`open_notification_settings:${origin}`)) {
          await store.ensureReady()
          await store.saveLastPermissionGrantedAt(new Date(this.clock()))
          return centre.tellPermissionState('subscribed')
        }
        if ((await centre.refreshPermissionState()) === 'subscribed') return
      }
      await this.leadToSettings(state === 'subscribed' ? 'waysToRefuse' : 'waysToAllow')
    } catch (error) {
      log.debug(`PushNotificationProvider: Error opening settings: ${error}`)
    }
  }

  /** Asks a reader who gets no notifications whether they want some, unless they have said no of late. */
  async maybeShowSoftPrompt(isStillWelcome = () => true): Promise<void> {
    const { centre, config, permission, setKeys, store } = this.needs
    if (!permission.isPossible || this.question) return
    await store.ensureReady()
    const state = await centre.refreshPermissionState()
    setKeys({
      notifications_enabled: String(state === 'subscribed'),
      notification_state: `PushPermissionState.${state}`,
    })
    if (state === 'subscribed') return

    const quietTime = config.notificationsSnoozeDays * days
    const now = this.clock()
    const latest = new Date(now + quietTime)
    const snooze = store.promptSnoozeUntil
    // Whoever shortens the time shortens it for everybody.
    if (snooze && snooze > latest) await store.writePromptSnoozeUntil(latest)
    if (snooze && snooze.getTime() > now) return
    const grantedAt = store.lastPermissionGrantedAt?.getTime() ?? Number.NEGATIVE_INFINITY
    if (state !== 'canRequest' && grantedAt + quietTime > now) return
    if (!isStillWelcome()) return

    const isWanted = await this.ask('softPrompt')
    if (isWanted === undefined) return
    if (isWanted && state === 'canRequest') {
      await this.pause(300)
      if (await permission.requestNativePermission('push_provider_soft_prompt_can_request')) {
        centre.tellPermissionState('subscribed')
        return store.saveLastPermissionGrantedAt(new Date(this.clock()))
      }
    } else if (isWanted) {
      await store.writePromptSnoozeUntil(undefined)
      return this.leadToSettings('waysToAllow')
    }
    await store.writePromptSnoozeUntil(new Date(this.clock() + quietTime))
  }

  private async leadToSettings(help: 'waysToAllow' | 'waysToRefuse'): Promise<void> {
    const { permission } = this.needs
    if (permission.canOpenSettings) await permission.openSystemNotificationSettings()
    else await this.ask(permission.isPossible ? help : 'impossible')
  }

  private ask(question: Question): Promise<boolean | undefined> {
    this.answered?.(undefined)
    this.question = question
    return new Promise((resolve) => {
      this.answered = resolve
    })
  }
}

/** So long the reader looks at the front page before anything is asked of them. */
export const timeToLookAround = 5 * seconds
