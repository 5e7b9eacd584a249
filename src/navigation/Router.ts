import { compareStructural, makeAutoObservable } from 'mobx'
import type { AddressBar } from '@/platform/history/AddressBar'
import { locationOf, type Place, placeOf } from './location'
import { canOpen, home, landingLocation, type RouterRules } from './placeRules'
import type { RouteName } from './routes'

/** One page of the stack: a place, and what was handed over beside its address. */
export interface Entry extends Place {
  key: string
  extra?: unknown
}

/** How the reader came to the page on top. */
export interface Move {
  kind: 'go' | 'push' | 'replace' | 'back'
  from?: Entry
  to: Entry
}

/** What is kept in the browser's history for each address, so that back, forward and reload find it again. */
interface Kept {
  stack: { key: string; location: string }[]
  /** What the browser's back button leads to, the nearest last. */
  behind: string[]
}

const pages = (stack: readonly Entry[]) => stack.map(({ key, location }) => `${key} ${location}`).join('\n')

function isKept(value: unknown): value is Kept {
  const { stack, behind } = (value ?? {}) as Partial<Kept>
  const isStack = Array.isArray(stack) && stack.length > 0
  return isStack && stack.every((page) => typeof page?.location === 'string') && Array.isArray(behind)
}

/** More than a reader goes back through; what lies further behind opens from its address alone. */
const extrasKept = 50
const stepsKept = 20

/**
 * The one router of the app. A place is reached with `go` (its own new stack), `push` (on top of what is there)
 * or `replace` (instead of the page on top); `back` always leads somewhere.
 */
export class Router {
  stack: readonly Entry[] = []
  lastMove: Move | undefined
  /** The home stays as it was left, also while the reader is elsewhere. */
  private home: Entry | undefined
  private behind: readonly string[] = []
  private readonly extras = new Map<string, unknown>()

  constructor(
    private readonly bar: AddressBar,
    private readonly rules: RouterRules = {},
    /** Numbers the pages. Pages of an earlier visit may still lie in the browser's history, hence the time. */
    private lastKey = Date.now(),
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Opens the address that the app was started with; a reload finds the pages below it again. */
  start() {
    const kept = this.bar.restore()
    if (isKept(kept)) this.behind = kept.behind
    this.arrive('go', this.stackFrom(kept) ?? this.stackOf(this.bar.openedAt, undefined, true))
    this.bar.replace(this.location, this.kept())
    this.bar.listen(this.followBrowser)
  }

  get current(): Entry {
    return this.stack[this.stack.length - 1]!
  }

  get location(): string {
    return this.current.location
  }

  get canGoBack(): boolean {
    return this.stack.length > 1
  }

  /** Nothing lies behind this page: here a phone's back button leaves the app. */
  get isAtStart(): boolean {
    if (this.canGoBack) return false
    return this.location === home || ['splash', 'tour'].includes(this.current.route.name)
  }

  /** Every page that stays alive, the one on top last. */
  get livePages(): readonly Entry[] {
    return this.home && this.stack[0]?.key !== this.home.key ? [this.home, ...this.stack] : this.stack
  }

  /** Going to where one is changes nothing, unless something new is handed over. */
  go(location: string, extra?: unknown) {
    const next = this.stackOf(location, extra)
    const isHere =
      extra === undefined && next.length === this.stack.length && next.at(-1)!.location === this.location
    if (!isHere) this.show('go', next)
  }

  /**
   * A page with the home below it, as it was left, or the home of the club: what a link or a notification leads to,
   * wherever the reader was. What comes from outside may not show everything.
   */
  openOver(below: string, location: string) {
    const top = this.entryOf(location, undefined, true)
    const isBase = top.route === placeOf(below)?.route
    if (top.route.parent || top.route.name === 'home' || isBase)
      return this.show('go', this.stackOf(top.location))
    const base = this.stackOf(below === home ? (this.home?.location ?? home) : below)
    this.show('go', [...base, top])
  }

  /** The home is never on top of something: pushing it goes there. A second tap on the same button opens nothing. */
  push(location: string, extra?: unknown) {
    const entry = this.entryOf(location, extra)
    if (entry.route.name === 'home') return this.go(entry.location, extra)
    // None before the start.
    const top = this.stack.at(-1)
    const isHere = top?.location === entry.location && (!extra || compareStructural(extra, top.extra))
    if (!isHere) this.show('push', [...this.stack, entry])
  }

  /** A page that lies below others comes to the top as it was left; one that is gone is opened anew. */
  returnTo(entry: Entry) {
    const index = this.stack.findIndex(({ key }) => key === entry.key)
    if (index < 0) this.push(entry.location, entry.extra)
    else if (index < this.stack.length - 1) this.show('go', this.stack.slice(0, index + 1))
  }

  /**
   * These pages have done their work: they go, wherever they lie, and the browser's way back passes them over as well.
   * Whoever is on one of them is led to what lies below, or to `location`.
   */
  finish(isDone: (page: Place) => boolean, location?: string) {
    const left = this.stack.filter((page) => !isDone(page))
    if (isDone(this.current)) {
      const next = location === undefined && left.length > 0 ? left : this.stackOf(location ?? home)
      const steps = this.stepsOver(isDone, next)
      this.behind = this.behind.slice(0, this.behind.length - steps)
      this.arrive(next === left ? 'back' : 'go', next)
      if (steps > 0) this.bar.back(this.location, this.kept(), steps)
    } else this.arrive('replace', left)
    this.bar.replace(this.location, this.kept())
  }

  replace(location: string, extra?: unknown) {
    const entry = this.entryOf(location, extra)
    const below = entry.route.name === 'home' ? [] : this.stack.slice(0, -1)
    this.arrive('replace', [...below, entry])
    this.bar.replace(this.location, this.kept())
  }

  goNamed(name: RouteName, ...rest: LocationArguments) {
    this.go(locationOf(name, ...rest))
  }

  pushNamed(name: RouteName, ...rest: LocationArguments) {
    this.push(locationOf(name, ...rest))
  }

  /** Leaves the page on top; from the last page it leads to the home of what the reader was in. */
  back() {
    const next = this.canGoBack ? this.stack.slice(0, -1) : this.stackOf(this.homeOfCurrent)
    this.arrive('back', next)
    const isBehind = this.behind.at(-1) === pages(next)
    if (!isBehind) return this.bar.replace(this.location, this.kept())
    this.behind = this.behind.slice(0, -1)
    this.bar.back(this.location, this.kept())
  }

  /** The phone has closed these pages by itself. Those that the reader opened meanwhile stay. */
  leave(closed: readonly Entry[]) {
    const next = this.stack.filter(({ key }) => !closed.some((entry) => entry.key === key))
    if (next.length > 0 && next.length < this.stack.length) this.arrive('back', next)
  }

  private get homeOfCurrent(): string {
    const { route } = this.current
    if (route.isClub && route.name !== 'home-club') return '/home-club'
    // From a section of the home back to the front page.
    return route.name === 'home' ? home : (this.home?.location ?? home)
  }

  private show(kind: Move['kind'], next: readonly Entry[]) {
    // The splash is no page: going back to it would only lead here again.
    if (this.stack.at(-1)?.route.name === 'splash') {
      this.arrive(kind, next)
      return this.bar.replace(this.location, this.kept())
    }
    this.behind = [...this.behind, pages(this.stack)].slice(-stepsKept)
    this.arrive(kind, next)
    this.bar.push(this.location, this.kept())
  }

  private arrive(kind: Move['kind'], next: readonly Entry[]) {
    const from = this.stack.at(-1)
    this.stack = next
    if (next[0]!.route.name === 'home') this.home = next[0]
    this.lastMove = { kind, from, to: this.current }
  }

  /** How far back in the browser the first of these pages stands, or the next page itself, as it was left. */
  private stepsOver(isDone: (page: Place) => boolean, next: readonly Entry[]): number {
    const tops = this.behind.map((written) => placeOf(written.slice(written.lastIndexOf(' ') + 1)))
    let steps = 0
    for (let top = tops.pop(); top && isDone(top); top = tops.pop()) steps++
    const isNext = this.behind.at(-1 - steps) === pages(next)
    return isNext ? steps + 1 : steps
  }

  private followBrowser(location: string, kept: unknown) {
    const next = this.stackFrom(kept) ?? this.stackOf(location, undefined, true)
    this.behind = isKept(kept) ? kept.behind : []
    if (pages(next) !== pages(this.stack)) this.arrive('back', next)
    if (this.location !== location) this.bar.replace(this.location, this.kept())
  }

  private kept(): Kept {
    return { stack: this.stack.map(({ key, location }) => ({ key, location })), behind: [...this.behind] }
  }

  /**
   * The pages of an earlier moment. Those that can't be shown any more are left out. So is a sign-in on top that is over;
   * any other page there leads where its address does.
   */
  private stackFrom(kept: unknown): Entry[] | undefined {
    if (!isKept(kept)) return undefined
    const entries = kept.stack.map(({ key, location }) => {
      const extra = this.extras.get(key)
      const place = placeOf(location)
      if (!place || !canOpen(place, extra) || this.rules.redirect?.(place)) return undefined
      // A page that is still there is the same one, and has nothing to draw anew.
      const isIt = (page: Entry) => page.key === key && page.location === location
      return this.livePages.find(isIt) ?? { ...place, key, extra }
    })
    const open = entries.filter((entry) => entry !== undefined)
    const isOver = open.length > 0 && placeOf(kept.stack.at(-1)!.location)?.route.isAccount
    return entries.at(-1) || isOver ? open : undefined
  }

  /** The stack that an address stands for by itself: the page and those that lie below it. */
  private stackOf(location: string, extra?: unknown, isFromOutside = false): Entry[] {
    const top = this.entryOf(location, extra, isFromOutside)
    const parent = top.route.parent
    return parent ? [...this.stackOf(this.parentLocation(parent)), top] : [top]
  }

  private parentLocation(parent: RouteName): string {
    return parent === 'home' ? (this.home?.location ?? home) : locationOf(parent)
  }

  private entryOf(location: string, extra?: unknown, isFromOutside = false): Entry {
    const place = placeOf(landingLocation(location, extra, this.rules, isFromOutside))!
    // The home is one page that stays as it was left; every other page is a new one each time.
    const key = place.route.name === 'home' ? 'home' : `${place.route.name}#${++this.lastKey}`
    this.keepExtra(key, extra)
    return { ...place, key, extra }
  }

  private keepExtra(key: string, extra: unknown) {
    if (extra === undefined) return void this.extras.delete(key)
    this.extras.set(key, extra)
    const [oldest] = this.extras.keys()
    if (this.extras.size > extrasKept && oldest) this.extras.delete(oldest)
  }
}

type LocationArguments = Parameters<typeof locationOf> extends [RouteName, ...infer Rest] ? Rest : never
