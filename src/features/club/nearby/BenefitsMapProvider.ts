import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { findReader, PositionQuestion, type PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import { seconds } from '@/core/time/durations'
import type { Coordinates } from '@/platform/position/Position'
import type { BenefitFiltersProvider } from '../benefits/BenefitFiltersProvider'
import type { BenefitsRepository } from '../data/BenefitsRepository'
import { distanceBetween, type NearbyBenefit } from './NearbyBenefit'

interface Needs {
  position: PositionQuestionNeeds
  repository: Pick<BenefitsRepository, 'getNearbyBenefits'>
  filters: Pick<BenefitFiltersProvider, 'selectedCategory'>
}

/** Why the map can't show where the reader is. `off`: the device tells no app. */
type Trouble = 'refused' | 'off' | 'lost'

/** Where the map begins for whom the app can't find. */
export const cityCentre: Coordinates = { latitude: 4.598, longitude: -74.076 }
const farEnough = 50
const settlingTime = 0.8 * seconds
const tries = [
  [10 * seconds, { isExact: true }],
  [15 * seconds, { isExact: false }],
] as const

/** What there is around the reader, or around where they have moved the map. One for each visit. */
export class BenefitsMapProvider {
  readonly question: PositionQuestion
  /** Where the reader is. */
  reader: Coordinates | undefined = undefined
  trouble: Trouble | undefined = undefined
  isLocating = false
  isLoading = false
  /** Nothing until the club has answered. */
  benefits: readonly NearbyBenefit[] | undefined = undefined
  failure: unknown = undefined
  index = 0
  private centre = cityCentre
  private timer: ReturnType<typeof setTimeout> | undefined
  private readonly latest = new Latest()

  constructor(private readonly needs: Needs) {
    this.question = new PositionQuestion(needs.position)
    makeAutoObservable<this, 'needs' | 'centre' | 'timer' | 'latest'>(
      this,
      {
        question: false,
        needs: false,
        centre: false,
        timer: false,
        latest: false,
        reader: observableRef,
        benefits: observableRef,
        failure: observableRef,
      },
      { autoBind: true },
    )
  }

  get selected(): NearbyBenefit | undefined {
    return this.benefits?.[this.index]
  }

  /** Asks the device anew: the reader may have walked on, or changed their mind. */
  async locate({ isWished = false } = {}): Promise<void> {
    if (this.isLocating) return
    this.isLocating = true
    const trouble = await this.find(isWished)
    runInAction(() => {
      this.trouble = trouble
      this.isLocating = false
    })
    if (!this.benefits || this.failure) await this.load()
  }

  /** For a picture of the map: nobody is asked for anything. */
  async glance(): Promise<void> {
    const { position } = this.needs.position
    if (!position || !(await this.question.isAllowed())) return
    const found = await findReader(position, [[15 * seconds, { isExact: false }]])
    if (!found || (this.reader && distanceBetween(found, this.reader) < farEnough)) return
    const { latitude, longitude } = found
    runInAction(() => {
      this.reader = { latitude, longitude }
    })
    await this.loadAround({ latitude, longitude })
  }

  select(index: number) {
    if (this.benefits?.[index]) this.index = index
  }

  /** The reader has moved the map, and may go on. */
  lookAround(centre: Coordinates) {
    if (distanceBetween(centre, this.centre) < farEnough) return
    clearTimeout(this.timer)
    this.timer = setTimeout(() => void this.loadAround(centre), settlingTime)
  }

  /** Around the same place: for another kind of benefits, or after a failure. */
  async load({ isAnew = false } = {}): Promise<void> {
    const { repository, filters } = this.needs
    const isCurrent = this.latest.start()
    const { centre } = this
    this.isLoading = true
    try {
      const found = await repository.getNearbyBenefits(centre, filters.selectedCategory?.id)
      const from = this.reader ?? centre
      const sorted = [...found].sort(
        (one, other) => distanceBetween(one, from) - distanceBetween(other, from),
      )
      if (isCurrent()) this.show(sorted, isAnew)
    } catch (failure) {
      if (isCurrent()) this.settle(failure)
    }
  }

  close() {
    clearTimeout(this.timer)
    this.latest.cancel()
    this.question.answer(false)
  }

  private async find(isWished: boolean): Promise<Trouble | undefined> {
    const { position } = this.needs.position
    if (!(await this.question.ask({ isWished })) || !position) return 'refused'
    if (!(await position.isServiceOn().catch(() => true))) return 'off'
    const found = await findReader(
      position,
      tries.map(([patience, options]) => [patience, options]),
    )
    if (!found) return this.reader ? undefined : 'lost'
    const { latitude, longitude } = found
    const place = { latitude, longitude }
    const hasMoved = !this.reader || distanceBetween(place, this.reader) >= farEnough
    if (hasMoved || isWished) {
      runInAction(() => {
        this.reader = place
      })
      await this.loadAround(place, { isAnew: true })
    }
    return undefined
  }

  private loadAround(centre: Coordinates, how?: { isAnew: boolean }): Promise<void> {
    clearTimeout(this.timer)
    this.centre = centre
    return this.load(how)
  }

  /** The benefit that the reader was looking at stays, if it is still there. Elsewhere they begin with the nearest. */
  private show(benefits: readonly NearbyBenefit[], isAnew: boolean) {
    const before = isAnew ? undefined : this.selected
    this.benefits = benefits
    this.index = Math.max(
      0,
      benefits.findIndex(({ benefitId }) => benefitId === before?.benefitId),
    )
    this.settle()
  }

  private settle(failure?: unknown) {
    this.failure = failure
    this.isLoading = false
  }
}
