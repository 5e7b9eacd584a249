import { observable, runInAction } from 'mobx'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import type { KeptText } from '@/platform/keptText/KeptText'
import { type CarItem, type CarList, carLists } from './CarItem'
import type { SnapshotContext } from './CarProfile'
import type { FetchedCount, VehicleCrashlytics } from './diagnostics/VehicleCrashlytics'
import type { Fields } from './diagnostics/VehicleDiagnosticRecord'
import { ageBucket } from './diagnostics/vehicleFailure'

/** Where a list comes from: the stores that the app's own screens show, so a car never knows other news than they do. */
export interface CarSource {
  /** What can be heard of what is known now. */
  items(): readonly CarItem[]
  /** Somebody has answered, or the phone remembers it: a list without entries is an empty one. */
  isKnown(): boolean
  /** How much is known, and how much of that has a recording. */
  received(): Pick<FetchedCount, 'received' | 'withAudio'>
  /** Nobody is there for whom it could be asked. */
  isLocked?(): boolean
  /** Never rejects: gives the reason why the newsroom could not be asked, or nothing. */
  load(): Promise<unknown>
  /** Takes out what has no recording after all. */
  check?(): Promise<void>
}

interface Needs {
  sources: Record<CarList, CarSource>
  memory: KeptText
  /** Changes with whoever reads. */
  owner(): string
  /** How many entries of which lists outlive this visit. */
  kept: Partial<Record<CarList, number>>
  crashlytics: Pick<VehicleCrashlytics, 'reportFetchFailure' | 'reportFetchResult' | 'reportLocked'>
  clock(): number
}

type Lists = Partial<Record<CarList, readonly CarItem[]>>

interface VehicleSnapshot {
  version: number
  ownerFingerprint: string
  savedAtMillis: number
  news: Lists
}

/** An older snapshot has other entries. */
const version = 3

/**
 * The lists of the car. One that nobody knows yet is what an earlier drive of the same reader has left; nobody else ever
 * gets it.
 */
export class CarNews {
  private readonly progress = observable.map<CarList, 'loading' | 'loaded' | 'failed'>()
  private readonly running = new Map<CarList, Promise<void>>()
  private readonly loadedAt = new Map<CarList, number>()
  /** What the device has kept for this reader. */
  private known: { owner: string; snapshot: VehicleSnapshot | undefined } | undefined

  constructor(private readonly needs: Needs) {}

  itemsOf(list: CarList): readonly CarItem[] {
    const source = this.needs.sources[list]
    const items = source.items()
    return items.length > 0 || source.isKnown() ? items : this.keptOf(list)
  }

  /** Why there is nothing in it. */
  stateOf(list: CarList) {
    const isEmpty = this.itemsOf(list).length === 0
    return {
      showOfflinePlaceholder: isEmpty && this.progress.get(list) === 'failed',
      isLoading: isEmpty && this.progress.get(list) === 'loading',
    }
  }

  /** Since the newsroom was last asked, and has answered. An empty list may fill at any time. */
  ageOf(list: CarList): number {
    const isLocked = this.needs.sources[list].isLocked?.()
    if (!isLocked && this.itemsOf(list).length === 0) return Number.POSITIVE_INFINITY
    const snapshotAt = this.keptOf(list).length > 0 ? this.snapshot?.savedAtMillis : undefined
    return this.needs.clock() - (this.loadedAt.get(list) ?? snapshotAt ?? Number.NEGATIVE_INFINITY)
  }

  /** Overlapping calls share what is under way. `why` is for the reports. */
  async refresh(lists: readonly CarList[], why: Fields): Promise<void> {
    await Promise.all(
      lists.map((list) => {
        const running =
          this.running.get(list) ?? this.load(list, why).finally(() => this.running.delete(list))
        this.running.set(list, running)
        return running
      }),
    )
    this.keep()
  }

  /** Of what is under way; false when nothing was. */
  async arrivalOf(lists: readonly CarList[]): Promise<boolean> {
    const underWay = lists.flatMap((list) => this.running.get(list) ?? [])
    await Promise.all(underWay)
    return underWay.length > 0
  }

  /** Asks whether the recordings exist: what can't be had goes. */
  async check(): Promise<void> {
    await Promise.all(carLists.map((list) => this.needs.sources[list].check?.()))
  }

  /** The reader has left. */
  forget() {
    runInAction(() => this.progress.clear())
    this.running.clear()
    this.loadedAt.clear()
    this.remember(undefined)
  }

  /** For a car that keeps lists of its own. */
  get context(): SnapshotContext {
    const { owner, clock } = this.needs
    return { ownerFingerprint: owner(), savedAtMillis: this.snapshot?.savedAtMillis ?? clock() }
  }

  get keptCount(): number {
    return Object.values(this.snapshot?.news ?? {}).flat().length
  }

  /** What there is to fall back on, in the words of the reports. */
  get fallback() {
    const { snapshot } = this
    return {
      fallback_age_bucket: ageBucket(snapshot && this.needs.clock() - snapshot.savedAtMillis),
      fallback_source: snapshot ? 'persisted_snapshot' : 'empty_payload',
    }
  }

  /** How much each list offers, in the words of the reports. */
  get sizes() {
    const [home, three_min, playlist] = carLists.map((list) => this.itemsOf(list).length)
    return { home, three_min, playlist }
  }

  isKept(list: CarList): boolean {
    return this.needs.sources[list].items().length === 0 && this.itemsOf(list).length > 0
  }

  private async load(list: CarList, why: Fields) {
    const { crashlytics, sources, clock } = this.needs
    const source = sources[list]
    if (source.isLocked?.()) {
      this.loadedAt.set(list, clock())
      return crashlytics.reportLocked({ ...this.fallback, ...why })
    }
    runInAction(() => this.progress.set(list, 'loading'))
    const askedAt = clock()
    const failure = await source.load()
    runInAction(() => this.progress.set(list, failure === undefined ? 'loaded' : 'failed'))
    if (failure === undefined) {
      this.loadedAt.set(list, askedAt)
      return crashlytics.reportFetchResult(list, { ...source.received(), returned: source.items().length })
    }
    const hasOther = carLists.some((each) => this.itemsOf(each).length > 0)
    crashlytics.reportFetchFailure(list, failure, {
      strategy: this.keptCount > 0 ? 'persisted_snapshot' : hasOther ? 'cache' : 'none',
      context: { ...this.fallback, ...why },
    })
  }

  /**
   * As old as its oldest list: what could not be loaded doesn't grow younger by being kept again. One of which nobody knows how
   * old it is leaves the others their place.
   */
  keep() {
    const { kept, owner } = this.needs
    const isKnown = (list: CarList) => this.itemsOf(list).length > 0 && Number.isFinite(this.ageOf(list))
    const lists = carLists.filter((list) => kept[list] && isKnown(list))
    if (lists.length === 0) return this.remember(undefined)
    this.remember({
      version,
      ownerFingerprint: owner(),
      savedAtMillis: this.needs.clock() - Math.max(...lists.map((list) => this.ageOf(list))),
      news: Object.fromEntries(lists.map((list) => [list, this.itemsOf(list).slice(0, kept[list])])),
    })
  }

  private remember(snapshot: VehicleSnapshot | undefined) {
    this.known = { owner: this.needs.owner(), snapshot }
    this.needs.memory.write(snapshot ? JSON.stringify(snapshot) : '')
  }

  private keptOf(list: CarList): readonly CarItem[] {
    return this.snapshot?.news[list] ?? []
  }

  private get snapshot(): VehicleSnapshot | undefined {
    const owner = this.needs.owner()
    if (this.known?.owner !== owner) this.known = { owner, snapshot: this.read(owner) }
    return this.known.snapshot
  }

  private read(owner: string): VehicleSnapshot | undefined {
    const value = parseJsonLeniently(this.needs.memory.read() ?? '')
    const isOurs = isJsonObject(value) && value.version === version && value.ownerFingerprint === owner
    return isOurs && isJsonObject(value.news) ? (value as unknown as VehicleSnapshot) : undefined
  }
}
