import { parseJsonLeniently } from '@/core/text/json'
import type { KeptText } from '@/platform/keptText/KeptText'

/** A front page has about as many. */
const mostTexts = 500

/** The translations that a visit begins with. The device keeps them, or each visit would begin in Spanish. */
export class FirstTexts {
  private readonly shown = new Set<string>()

  constructor(private readonly kept: KeptText) {}

  /** Those of the last visit, by their keys. */
  begin(): ReadonlyMap<string, string> {
    this.shown.clear()
    const pairs = parseJsonLeniently(this.kept.read() ?? '')
    const isPair = (pair: unknown): pair is [string, string] =>
      Array.isArray(pair) && pair.length === 2 && pair.every((text) => typeof text === 'string')
    return new Map(Array.isArray(pairs) ? pairs.filter(isPair) : [])
  }

  noteShown(key: string) {
    if (this.shown.size < mostTexts) this.shown.add(key)
  }

  has(key: string): boolean {
    return this.shown.has(key)
  }

  keep(known: ReadonlyMap<string, string>) {
    const pairs = [...this.shown].flatMap((key) => {
      const text = known.get(key)
      // What came back as it was is asked for again at the next visit. Within one, a name stands on many cards.
      return text === undefined || key.endsWith(`::${text}`) ? [] : [[key, text]]
    })
    this.kept.write(JSON.stringify(pairs))
  }

  forget() {
    this.shown.clear()
    this.kept.write('')
  }
}
