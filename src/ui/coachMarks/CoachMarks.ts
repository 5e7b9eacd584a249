import { makeAutoObservable } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { coachMarkKey } from './coachMarkKey'
import { viewNamed } from './useCoachMarkTarget'

/** One hint: the screen is dimmed but for what it points at. */
export interface CoachMark {
  /** The device remembers it by this name. */
  id: string
  /** A name given with `useCoachMarkTarget`. */
  target: string
  title: string
  description: string
  /** Stands above what it points at wherever it fits there. */
  isAbove?: boolean
}

/** Hints that follow one another. A single one is a tour as well. */
export interface CoachMarkTour {
  marks: readonly CoachMark[]
  /** "Regresar" leads to the hint before. */
  canGoBack?: boolean
}

/** Shows new readers around: one hint at a time, and each tour once on a device. */
export class CoachMarks {
  tour: CoachMarkTour | undefined = undefined
  private index = 0
  /** For a phone whose storage can't be opened: it would show them again and again. */
  private readonly seen = new Set<string>()

  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getBool' | 'setBool'>,
    private readonly isInSight = (target: string) => viewNamed(target) !== undefined,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get current(): CoachMark | undefined {
    return this.tour?.marks[this.index]
  }

  get step(): number {
    return this.index + 1
  }

  /** What the hint points at may look different meanwhile. */
  get activeId(): string | undefined {
    return this.current?.id
  }

  wasShown({ marks }: CoachMarkTour): boolean {
    const id = marks[0]?.id
    return id === undefined || this.seen.has(id) || this.preferences.getBool(coachMarkKey(id)) === true
  }

  /** False when it was shown before, when another one is on the screen, or when there is nothing to point at yet. */
  start(tour: CoachMarkTour): boolean {
    if (this.tour || this.wasShown(tour) || !this.isInSight(tour.marks[0]!.target)) return false
    this.tour = tour
    this.show(0)
    return true
  }

  next() {
    this.go(1)
  }

  back() {
    this.go(-1)
  }

  close() {
    this.tour = undefined
  }

  /** What isn't on the screen is passed over. */
  private go(direction: 1 | -1) {
    const marks = this.tour?.marks ?? []
    let index = this.index + direction
    while (marks[index] && !this.isInSight(marks[index]!.target)) index += direction
    if (marks[index]) this.show(index)
    else this.close()
  }

  private show(index: number) {
    this.index = index
    // Already now: whoever closes the app in the middle has seen it all the same.
    const { id } = this.current!
    this.seen.add(id)
    void this.preferences.setBool(coachMarkKey(id), true)
  }
}
