import { makeAutoObservable, runInAction } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import { within } from '@/core/async/within'
import type { Connection } from '@/core/network/connection/Connection'
import { findReader, PositionQuestion, type PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import { minutes, seconds } from '@/core/time/durations'
import type { Coordinates, FormerPlace, Position } from '@/platform/position/Position'
import type { BenefitCategory } from '../benefits/BenefitFiltersProvider'
import type { BenefitsRepository } from '../data/BenefitsRepository'
import { distanceBetween, type NearbyBenefit } from './NearbyBenefit'

/** Where a map has last found its reader, and when they were there. */
export interface LastFound {
  place?: Coordinates
  at?: number
}

interface Needs {
  position: PositionQuestionNeeds
  repository: Pick<BenefitsRepository, 'getNearbyBenefits'>
  connection: Pick<Connection, 'reloadOnReturn'>
  /** All maps share it. The next one begins there. */
  lastFound: LastFound
}

interface Surroundings {
  centre: Coordinates
  category: number | undefined
  day: string
}

/** Why the map can't show where the reader is. `off`: the device tells no app. */
type Trouble = 'refused' | 'off' | 'lost'

/** Where the map begins for whom the app can't find. */
export const cityCentre: Coordinates = { latitude: 4.598, longitude: -74.076 }
const farEnough = 50
/** Whoever looks away for less finds the map as they have left it. */
const visitLength = 10 * minutes
/** Longer than this nobody looks at an empty map: meanwhile it shows what there is in the city. */
const patience = 2 * seconds
const settlingTime = 0.8 * seconds
const roughly: Parameters<Position['current']> = [15 * seconds, { isExact: false }]
const exactly: Parameters<Position['current']> = [10 * seconds, { isExact: true }]

/** What there is around the reader, or around where they have moved the map. One for each visit. */
export class BenefitsMapProvider {
  readonly question: PositionQuestion
  /** Where the reader is: found just now, or a few minutes ago. */
  reader: Coordinates | undefined
  /** Where the map begins, and goes when they are found elsewhere. Nothing while nobody was ever found. */
  start: Coordinates | undefined
  trouble: Trouble | undefined = undefined
  isLocating = false
  /** The kind that the reader looks for here. Around the corner everything may be of interest. */
  category: BenefitCategory | undefined = undefined
  /**
   * Moving the map leaves what is on it until there is something newer. Another category doesn't, nor does another day:
   * places don't say until when their benefits last.
   */
  readonly found: Loaded<readonly NearbyBenefit[], Surroundings>
  private chosen: NearbyBenefit | undefined = undefined
  /** They have wished for another kind, and not moved the map since. */
  private seeksKind = false
  private centre: Coordinates
  /** Where the map is by now, until something is asked for around it. */
  private next: Coordinates | undefined = undefined
  private day = today()
  private foundAt = 0
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly needs: Needs) {
    const { connection, lastFound, position } = needs
    this.reader = latelyIn(lastFound)
    this.start = lastFound.place
    this.centre = this.start ?? cityCentre
    this.question = new PositionQuestion(position)
    this.found = new Loaded((place) => this.findAround(place), {
      question: () => ({ centre: this.centre, category: this.category?.id, day: this.day }),
      about: ({ category, day }) => [category, day],
      connection,
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /**
   * What the reader was looking at stays, if it is still there: this very branch, or else the nearest one with the same
   * benefit. Elsewhere they begin with the nearest of all.
   */
  get index(): number {
    const { chosen } = this
    if (!chosen) return 0
    const benefits = this.found.value ?? []
    const isSame = ({ benefitId }: NearbyBenefit) => benefitId === chosen.benefitId
    const places = [
      benefits.indexOf(chosen),
      benefits.findIndex((each) => isSame(each) && distanceBetween(each, chosen) === 0),
      benefits.findIndex(isSame),
    ]
    return places.find((place) => place >= 0) ?? 0
  }

  get selected(): NearbyBenefit | undefined {
    return this.found.value?.[this.index]
  }

  /** Once a visit. Who wishes it, or couldn't be found, is looked for anew. */
  async locate({ isWished = false } = {}): Promise<void> {
    this.day = today()
    if (this.isLocating) return
    if (this.reader && !isWished && Date.now() - this.foundAt < visitLength) return this.found.ask()
    this.isLocating = true
    // For whoever only comes back it stays said until they are found: nothing moves.
    if (isWished) this.trouble = undefined
    const finding = this.find(isWished)
    if (!(await within(patience, finding))) void this.found.ask()
    const trouble = await finding
    runInAction(() => {
      this.trouble = trouble
      if (trouble) this.reader = undefined
      this.isLocating = false
    })
    if (!this.found.value || this.found.failure) await this.found.ask()
  }

  /** For a picture of the map: nobody is asked for anything. */
  async glance(): Promise<void> {
    this.day = today()
    const { position } = this.needs.position
    const isAllowed = await this.question.isAllowed()
    if (position && isAllowed) return this.follow(await findReader(position, [roughly]))
    runInAction(() => {
      this.reader = undefined
    })
  }

  /** The map goes there. */
  select(index: number) {
    this.chosen = this.found.value?.[index] ?? this.chosen
    this.next = this.chosen
  }

  /** Whoever wishes for another kind means where the map is by now. */
  selectCategory(category: BenefitCategory | undefined): Promise<void> {
    this.category = category
    this.seeksKind = true
    return this.lookHere()
  }

  /** Once the other kind is there: its nearest may lie beyond the edge of the map. */
  leadsToKind(): boolean {
    const { seeksKind } = this
    this.seeksKind = false
    return seeksKind && this.selected !== undefined
  }

  /** The reader has moved the map, and may go on. */
  lookAround(centre: Coordinates) {
    // Whoever comes back at once has only had a look.
    clearTimeout(this.timer)
    this.next = distanceBetween(centre, this.centre) < farEnough ? undefined : centre
    if (!this.next) return
    this.seeksKind = false
    this.timer = setTimeout(() => void this.lookHere(), settlingTime)
  }

  close() {
    clearTimeout(this.timer)
    this.found.forget()
    this.question.answer(false)
  }

  private async find(isWished: boolean): Promise<Trouble | undefined> {
    const { position } = this.needs.position
    if (!(await this.question.ask({ isWished })) || !position) return 'refused'
    if (!(await position.isServiceOn().catch(() => true))) return 'off'
    runInAction(() => {
      if (this.trouble !== 'lost') this.trouble = undefined
    })
    const followed = this.follow(await findReader(position, [exactly, roughly]), isWished)
    // However long the club takes to say what there is.
    if (!this.reader) return 'lost'
    await followed
    return undefined
  }

  private lookHere(): Promise<void> {
    this.turnTo(this.next ?? this.centre)
    return this.found.ask()
  }

  private turnTo(centre: Coordinates) {
    clearTimeout(this.timer)
    this.next = undefined
    this.centre = centre
  }

  /** For who is where the map began it stays as it is, unless they have wished to be found. */
  private async follow(found: Coordinates | FormerPlace | undefined, isWished = false): Promise<void> {
    const { lastFound } = this.needs
    // The device may only remember where it was.
    if (found) this.foundAt = lastFound.at = 'at' in found ? found.at : Date.now()
    const place = found ?? latelyIn(lastFound)
    const isHere = place && this.start && distanceBetween(place, this.start) < farEnough
    if (place && (isWished || !isHere)) this.beginAt(place)
    if (place) lastFound.place = this.start
    this.reader = latelyIn(lastFound)
    if (this.reader) this.trouble = undefined
    if (this.start) await this.found.ask()
  }

  /** The device says more of the place than belongs into a question. */
  private beginAt({ latitude, longitude }: Coordinates) {
    this.start = { latitude, longitude }
    this.chosen = undefined
    this.turnTo(this.start)
  }

  private async findAround({ centre, category }: Surroundings): Promise<readonly NearbyBenefit[]> {
    const found = await this.needs.repository.getNearbyBenefits(centre, category)
    const from = this.reader ?? centre
    return [...found].sort((one, other) => distanceBetween(one, from) - distanceBetween(other, from))
  }
}

/** Where somebody was a few minutes ago they still are, as far as anybody knows. */
const latelyIn = ({ place, at = 0 }: LastFound) => (Date.now() - at < visitLength ? place : undefined)

const today = () => new Date().toDateString()
