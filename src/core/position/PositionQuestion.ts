import { makeAutoObservable } from 'mobx'
import { log } from '@/core/diagnostics/log'
import { days } from '@/core/time/durations'
import type { Coordinates, FormerPlace, Position } from '@/platform/position/Position'
import type { RemoteConfigService } from '../config/RemoteConfigService'
import type { SharedPreferencesService } from '../storage/SharedPreferencesService'

export interface PositionQuestionNeeds {
  /** Nothing where the device finds none. */
  position: Position | undefined
  preferences: Pick<SharedPreferencesService, 'ensureInitialized' | 'getText' | 'setText' | 'remove'>
  config: Pick<RemoteConfigService, 'getClampedInt'>
  /** Campaigns hear what the reader has answered. */
  tellAnswer?: (isGranted: boolean, source: string) => void
  clock?: () => number
}

/** Kept on the device, for all who ask. */
const snoozeKey = 'location_prompt_snooze_until'

/**
 * Asks the reader for their position in the newspaper's own words before the system does, and takes a no for an answer.
 * Each page has its own and shows what `question` says: with its own words, or with `LocationSoftPrompt`.
 */
export class PositionQuestion {
  /** `settingsHelp`: where the settings are that an app can't open. */
  question: 'softPrompt' | 'settingsHelp' | undefined = undefined
  private answered: ((isYes: boolean) => void) | undefined

  constructor(private readonly needs: PositionQuestionNeeds) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  async isAllowed(): Promise<boolean> {
    const permission = await this.needs.position?.permission().catch(() => undefined)
    return permission === 'granted'
  }

  /**
   * True when the app may know the position in the end. `isWished`: the reader has just asked for it themselves. Never
   * rejects: a question that can't be put is a no.
   */
  async ask({ isWished = false } = {}): Promise<boolean> {
    try {
      return await this.lead(isWished)
    } catch (error) {
      log.debug(`Not asked for the position: ${error}`)
      return false
    }
  }

  private async lead(isWished: boolean): Promise<boolean> {
    const { position } = this.needs
    if (!position || this.question) return false
    if (await this.isAllowed()) return true
    await this.needs.preferences.ensureInitialized()
    if (!isWished && this.isSnoozed()) return false
    if (!(await this.put('softPrompt'))) {
      this.snooze()
      return false
    }
    this.needs.preferences.remove(snoozeKey)
    const isGranted = await this.askSystem(position)
    if (!isGranted) this.snooze()
    return isGranted
  }

  /** Leaving without an answer is a no. */
  answer(isYes: boolean) {
    this.question = undefined
    this.answered?.(isYes)
    this.answered = undefined
  }

  private async askSystem(position: Position): Promise<boolean> {
    const { tellAnswer } = this.needs
    const seemsOff = (await position.permission().catch(() => 'askable')) === 'off'
    // Android says so, too, where its question was closed without an answer or the reader wants it each time: only asking tells.
    const answer = await position.ask()
    if (answer !== 'off' || !seemsOff) {
      const isGranted = answer === 'granted'
      tellAnswer?.(isGranted, 'soft_prompt_request')
      return isGranted
    }
    tellAnswer?.(false, 'open_app_settings')
    // Who has switched the search off for all apps finds nothing of it in the settings of this one.
    const isServiceOn = await position.isServiceOn().catch(() => true)
    if (position.openSettings && isServiceOn) await position.openSettings()
    else await this.put('settingsHelp')
    return false
  }

  private put(question: 'softPrompt' | 'settingsHelp'): Promise<boolean> {
    this.question = question
    return new Promise((resolve) => {
      this.answered = resolve
    })
  }

  /** Whoever shortens the time shortens it for everybody. */
  private isSnoozed(): boolean {
    const until = Date.parse(this.needs.preferences.getText(snoozeKey) ?? '')
    if (until > this.latestSnooze) this.snooze()
    return Math.min(until, this.latestSnooze) > this.now
  }

  private snooze() {
    void this.needs.preferences.setText(snoozeKey, new Date(this.latestSnooze).toISOString())
  }

  private get latestSnooze(): number {
    return this.now + this.needs.config.getClampedInt('location_soft_prompt_snooze_days', 1) * days
  }

  private get now(): number {
    return (this.needs.clock ?? Date.now)()
  }
}

/** For who wants to be found by a device that finds nobody. */
export const serviceIsOff = 'La ubicación de tu dispositivo está apagada. Enciéndela en sus ajustes.'

/** Where the reader is, from the best answer that the device has in time. */
export async function findReader(
  position: Position,
  tries: readonly Parameters<Position['current']>[],
): Promise<Coordinates | FormerPlace | undefined> {
  for (const [patience, options] of tries) {
    try {
      return await position.current(patience, options)
    } catch (error) {
      log.debug(`Error obteniendo la ubicación: ${error}`)
    }
  }
  return position.lastKnown().catch(() => undefined)
}
