/** What the smallest thing takes besides its bytes and its name. */
const wrapping = 1_000

/** Keeps what was asked for last, up to a weight in bytes. */
export class Shelf<Item> {
  private readonly items = new Map<string, { item: Item; bytes: number }>()
  private total = 0

  constructor(private readonly mostBytes: number) {}

  get(key: string): Item | undefined {
    const kept = this.items.get(key)
    if (!kept) return undefined
    this.items.delete(key)
    this.items.set(key, kept)
    return kept.item
  }

  put(key: string, item: Item, itsBytes: number): void {
    this.remove(key)
    const bytes = itsBytes + key.length + wrapping
    this.items.set(key, { item, bytes })
    this.total += bytes
    for (const oldest of this.items.keys()) {
      if (this.total <= this.mostBytes) break
      this.remove(oldest)
    }
  }

  private remove(key: string): void {
    this.total -= this.items.get(key)?.bytes ?? 0
    this.items.delete(key)
  }
}
