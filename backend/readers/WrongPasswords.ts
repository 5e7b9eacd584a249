const hour = 3_600_000
/** A carrier, or a proxy that names nobody, has thousands of readers behind one address. */
const mostInAnHour = 1_000
const pauseMs = 2_000

/** Slows down whoever tries one password on everybody. Nobody is kept out by the slips of others, only held up a little. */
export class WrongPasswords {
  private hour = 0
  private places = new Map<string, { count: number; openAt: number }>()

  constructor(
    private readonly clock: () => Date,
    private readonly most = mostInAnHour,
  ) {}

  add(place: string): void {
    const known = this.ofThisHour().get(place)
    if (known) known.count++
    else this.places.set(place, { count: 1, openAt: 0 })
  }

  /** How many milliseconds to wait first; 0 lets one attempt through. */
  begin(place: string): number {
    const known = this.ofThisHour().get(place)
    if (!known || known.count < this.most) return 0
    const now = this.clock().getTime()
    if (known.openAt > now) return known.openAt - now
    known.openAt = now + pauseMs
    return 0
  }

  private ofThisHour() {
    const hourNow = Math.floor(this.clock().getTime() / hour)
    if (this.hour !== hourNow) this.places = new Map()
    this.hour = hourNow
    return this.places
  }
}
