const hour = 3_600_000
/** A carrier, or a proxy that names nobody, has thousands of readers behind one address. */
const mostInAnHour = 1_000
const pauseMs = 2_000

interface Place {
  slips: number
  /** Who has come in from there. */
  readers: Set<string>
  openAt: number
}

/**
 * Slows down whoever tries the same on everybody: one password, or whether an address has an account. Readers slip too,
 * and the more of them come in from a place, the more slips there are theirs: a crowd isn't held up by its size.
 */
export class Slips {
  private hour = 0
  private places = new Map<string, Place>()

  constructor(
    private readonly clock: () => Date,
    private readonly most = mostInAnHour,
  ) {}

  add(place: string): void {
    this.at(place).slips++
  }

  /** Once each: nobody makes room for their own slips by coming in again and again. */
  welcome(place: string, uid: string): void {
    this.at(place).readers.add(uid)
  }

  /** How many milliseconds to wait first; 0 lets one attempt through. */
  begin(place: string): number {
    const known = this.ofThisHour().get(place)
    if (!known || known.slips < this.most + known.readers.size) return 0
    const now = this.clock().getTime()
    if (known.openAt > now) return known.openAt - now
    known.openAt = now + pauseMs
    return 0
  }

  private at(place: string): Place {
    const known = this.ofThisHour().get(place) ?? { slips: 0, readers: new Set(), openAt: 0 }
    this.places.set(place, known)
    return known
  }

  private ofThisHour() {
    const hourNow = Math.floor(this.clock().getTime() / hour)
    if (this.hour !== hourNow) this.places = new Map()
    this.hour = hourNow
    return this.places
  }
}
