import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { ClaritySdk } from '@/platform/analytics/ClaritySdk'
import { clarityUserTypeLabel } from '../reader/readerTypes'
import { pageOf } from './webUrls'

const longest = 255
const pseudonym = /^[a-f0-9]{64}$/

/** Lets the newspaper see visits as they were. Made for readers' builds only. */
export class ClarityService {
  /** Until a new visit has begun, all that is said belongs to the one before, or to none. */
  private visit: Promise<unknown>
  /** What is known of the reader. Whoever comes back after half an hour is on another visit, which has to be told again. */
  private readonly tags = new Map<string, string>()

  constructor(
    private readonly sdk: ClaritySdk,
    projectId: string,
  ) {
    this.visit = within(
      10 * seconds,
      sdk.start(projectId, () => this.tellTags()),
    )
  }

  /** Somebody else reads from now on. */
  startNewVisit() {
    this.tags.clear()
    this.visit = within(10 * seconds, this.sdk.startNewSession())
  }

  trackScreenUrl(url: string) {
    const page = pageOf(url)
    if (page) this.tell('setCurrentScreenName', () => this.sdk.setCurrentScreenName(page.slice(0, longest)))
  }

  setUserTypeTags(marfeelCode: string) {
    this.setTag('user_type', clarityUserTypeLabel(marfeelCode))
    this.setTag('marfeel_user_type_code', marfeelCode)
  }

  setCustomUserId(id: string) {
    if (pseudonym.test(id)) this.setTag('userId', id)
    else log.debug('[Clarity] setCustomUserId skipped: invalid SHA-256 hash format')
  }

  private setTag(name: string, value: string) {
    if (!value) return
    this.tags.set(name, value.slice(0, longest))
    this.tellTags([name])
  }

  private tellTags(names: Iterable<string> = this.tags.keys()) {
    for (const name of names) {
      const value = this.tags.get(name)!
      this.tell(`setCustomTag(${name})`, () => this.sdk.setCustomTag(name, value))
    }
  }

  private async tell(operation: string, work: () => Promise<boolean>) {
    await this.visit
    const isDone = await work().catch(() => false)
    if (!isDone) log.debug(`[Clarity] ${operation} failed`)
  }
}
