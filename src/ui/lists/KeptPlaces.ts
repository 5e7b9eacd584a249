/** What stood at the upper edge of a list, and how far the reader had got in it. */
export interface ListPlace {
  row: string
  /** What it was within the row, where that holds several. */
  thing?: string
  offset: number
  /** What stood below, for when the row itself comes later than the others, or no more. */
  next?: ListPlace
}

/** More than a reader goes back through. */
const limit = 50

/** Where the reader stood in each list. */
export class KeptPlaces {
  private readonly places: Map<string, ListPlace>

  constructor(earlier: readonly (readonly [string, ListPlace])[] = []) {
    this.places = new Map(earlier)
  }

  of(page: string): ListPlace | undefined {
    return this.places.get(page)
  }

  /** Nothing for a list that stands at its start. */
  keep(page: string, place: ListPlace | undefined) {
    this.places.delete(page)
    if (place) this.places.set(page, place)
    const [oldest] = this.places.keys()
    if (this.places.size > limit && oldest) this.places.delete(oldest)
  }

  /** `keep` is called when the page is about to go: phones never load the app anew under the reader's eyes. */
  beforeReload(_keep: () => void): () => void {
    return () => {}
  }

  get all(): readonly (readonly [string, ListPlace])[] {
    return [...this.places]
  }
}
