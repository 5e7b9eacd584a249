import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject, lenientInteger, parseJsonLeniently } from '@/core/text/json'
import { minutes } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { TagsService } from './TagsService'
import { type UsageFeature, usageFeatures } from './usageFeatures'

interface FeatureUsage {
  flag: boolean
  count: number
  last: Date | undefined
}

interface Needs {
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>
  tags: Pick<TagsService, 'sendTags'>
  lifecycle: Pick<AppLifecycle, 'subscribe'>
}

const storageKey = 'user_behavior_usage_v1'
const guest = 'anonymous'
const activityTime = 3 * minutes
const everyFeature = Object.keys(usageFeatures) as UsageFeature[]

/** Counts for each reader what they use, and lets notifications be aimed by it. */
export class UserBehaviorTagManager {
  private records = {} as Record<UsageFeature, FeatureUsage>
  private currentUserKey: string | undefined
  private activityTimer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly needs: Needs) {
    needs.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) this.refreshActivityFlag()
    })
  }

  /** Somebody reads: by the id of their account, or as a guest without one. */
  loadForUser(id: string | undefined) {
    const userKey = id || guest
    if (userKey === this.currentUserKey) return
    this.currentUserKey = userKey
    clearTimeout(this.activityTimer)
    const kept = this.readAll()[userKey]
    const usageOf = (feature: UsageFeature) =>
      readUsage(isJsonObject(kept) ? kept[usageFeatures[feature]] : undefined)
    this.records = Object.fromEntries(
      everyFeature.map((feature) => [feature, usageOf(feature)]),
    ) as typeof this.records
    this.persist()
    this.refreshActivityFlag()
    for (const feature of everyFeature) this.pushFeatureTags(feature)
  }

  /** The reader uses it now. */
  recordUsage(feature: UsageFeature, at = new Date()) {
    const used = feature === 'activity3Min' ? [feature] : [feature, 'activity3Min' as const]
    for (const each of used) {
      const usage = this.records[each]
      usage.flag = true
      usage.count++
      usage.last = latest(usage.last, at)
    }
    if (feature !== 'activity3Min') this.restartActivityTimer()
    this.persist()
    for (const each of used) this.pushFeatureTags(each)
  }

  /** The reader is known to have used it at least so often, and until then. */
  ensureUsage(feature: UsageFeature, at: Date, count: number) {
    const usage = this.records[feature]
    const raised = {
      flag: usage.flag || count >= 1,
      count: Math.max(usage.count, count),
      last: latest(usage.last, at),
    }
    if (raised.flag === usage.flag && raised.count === usage.count && raised.last === usage.last) return
    this.records[feature] = raised
    this.persist()
    this.pushFeatureTags(feature)
  }

  private refreshActivityFlag() {
    const activity = this.records.activity3Min
    if (!activity?.last) return
    if (Date.now() - activity.last.getTime() < activityTime) return this.restartActivityTimer()
    clearTimeout(this.activityTimer)
    if (!activity.flag) return
    activity.flag = false
    this.persist()
    this.pushFeatureTags('activity3Min')
  }

  private restartActivityTimer() {
    clearTimeout(this.activityTimer)
    this.activityTimer = setTimeout(() => this.refreshActivityFlag(), activityTime)
  }

  private pushFeatureTags(feature: UsageFeature) {
    const { flag, count, last } = this.records[feature]
    const tag = usageFeatures[feature]
    void this.needs.tags.sendTags({
      [tag]: String(flag),
      [`${tag}_count`]: String(count),
      ...(last && { [`${tag}_last`]: last.toISOString() }),
    })
  }

  private readAll(): Record<string, unknown> {
    const kept = parseJsonLeniently(this.needs.preferences.getText(storageKey) ?? '{}')
    if (isJsonObject(kept)) return kept
    log.debug('SharedPreferencesService: Error reading user behavior usage')
    return {}
  }

  private persist() {
    const usage = Object.fromEntries(everyFeature.map((each) => [usageFeatures[each], this.records[each]]))
    const all = { ...this.readAll(), [this.currentUserKey!]: usage }
    void this.needs.preferences.setText(storageKey, JSON.stringify(all))
  }
}

const latest = (known: Date | undefined, at: Date) => (known && known >= at ? known : at)

/** What can't be read counts as never used. */
function readUsage(json: unknown): FeatureUsage {
  const { flag, count, last } = isJsonObject(json) ? json : {}
  const date = new Date(typeof last === 'string' ? last : Number.NaN)
  return {
    flag: flag === true,
    count: lenientInteger(count ?? 0, 0),
    last: Number.isNaN(date.getTime()) ? undefined : date,
  }
}
