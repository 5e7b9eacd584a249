import type { AddressBar } from '@/platform/history/AddressBar'

/** For tests: a browser's address bar with its history, back and forward buttons. */
export class FakeAddressBar implements AddressBar {
  private entries: { location: string; kept: unknown }[]
  private at = 0
  private listener: (location: string, kept: unknown) => void = () => {}

  constructor(readonly openedAt: string) {
    this.entries = [{ location: openedAt, kept: null }]
  }

  get location() {
    return this.entries[this.at]!.location
  }
  get addresses() {
    return this.entries.map(({ location }) => location)
  }
  restore() {
    return this.entries[this.at]!.kept
  }
  push(location: string, kept: unknown) {
    this.entries = [...this.entries.slice(0, ++this.at), { location, kept: copyOf(kept) }]
  }
  replace(location: string, kept: unknown) {
    this.entries[this.at] = { location, kept: copyOf(kept) }
  }
  back(_location: string, _kept: unknown, by = 1) {
    this.at -= by
  }
  listen(listener: (location: string, kept: unknown) => void) {
    this.listener = listener
    return () => {}
  }

  cover() {
    return () => {}
  }

  /** The reader uses the browser's own buttons. */
  press(button: 'back' | 'forward') {
    this.at += button === 'back' ? -1 : 1
    const { location, kept } = this.entries[this.at]!
    this.listener(location, kept)
  }

  /** The page is loaded anew: what is in memory is lost, the browser's history stays. */
  reloaded(): FakeAddressBar {
    const bar = new FakeAddressBar(this.location)
    bar.entries = this.entries
    bar.at = this.at
    return bar
  }
}

const copyOf = (kept: unknown): unknown => JSON.parse(JSON.stringify(kept))
