import { makeAutoObservable } from 'mobx'
import { clamp } from '@/core/numbers/clamp'
import { seconds } from '@/core/time/durations'
import { decideEmbedHeight, greatestHeight, leastCompactHeight, leastHeight } from './decideEmbedHeight'
import { GrowthWatch } from './GrowthWatch'
import { type HeightReport, readHeightReport } from './HeightReport'
import {
  canRegionScroll,
  hitScrollRegion,
  parseRegionReport,
  type RegionReport,
  type Touch,
} from './scrollRegions'

export interface EmbedLimits {
  /** As long as nothing is known. */
  start: number
  least?: number
  /** From here on the reader is asked whether to see all of it. */
  collapsed?: number
  most?: number
  /** A picture in the form of a page: never folded. */
  expandsToContent?: boolean
}

const fallbackAfter = 1.8 * seconds
const lockLasts = 2.2 * seconds
/** Changes that nobody sees. */
const tolerance = 8

/**
 * How high a piece of the web stands among the app's own, and whose a touch on it is. There is one for each piece, whatever
 * its kind: what the page inside reports comes in here, what the block looks like comes out.
 */
export class EmbeddedHtmlController {
  contentHeight: number | undefined
  isExpanded = false
  isOverflowing = false
  hasMeasuredHeight = false
  /** The page doesn't say how high it is: the reader may open it nevertheless. */
  showExpandFallback = false
  manualExpandedHeight: number | undefined
  allowsCompactHeight = false
  /** The page goes on growing by itself; it stays as it is and scrolls inside. */
  isRestless = false
  gestureLockedByWeb = false
  electionScrollableRegions: RegionReport | undefined
  deptoScrollableRegions: RegionReport | undefined

  /** The reader wants to see all of it, however long it is by now. */
  private isWantedWhole = false
  private refusedHeight: number | undefined
  private pending: { height: number; at: number } | undefined
  private readonly growth = new GrowthWatch()
  private fallbackTimer: ReturnType<typeof setTimeout> | undefined
  private lockTimer: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly limits: EmbedLimits,
    /** The height of the app's screen. */
    private readonly viewport: () => number,
    /** As the piece was when the reader last came by. */
    kept?: number,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
    if (kept) this.accept(kept, kept < leastHeight)
  }

  /** At which the block is shown. */
  get height(): number {
    const { start, collapsed = 2_200, expandsToContent } = this.limits
    const usual = this.allowsCompactHeight ? leastCompactHeight : Math.min(start, leastHeight)
    const least = this.limits.least ?? usual
    const whole = this.contentHeight ?? this.manualExpandedHeight ?? start
    if (this.isExpanded) return clamp(this.manualExpandedHeight ?? whole, least, this.most)
    if (expandsToContent) return clamp(whole, least, this.most)
    return this.contentHeight === undefined ? start : clamp(this.contentHeight, least, collapsed)
  }

  /** "Ver completo" has something to show. */
  get canExpand(): boolean {
    return (
      !this.limits.expandsToContent && !this.isExpanded && (this.isOverflowing || this.showExpandFallback)
    )
  }

  /** It says how high it is: there is nothing to scroll inside, even while only its beginning is shown. */
  get isStill(): boolean {
    return !this.isRestless && (this.contentHeight ?? this.refusedHeight) !== undefined
  }

  private get most() {
    return this.limits.most ?? greatestHeight
  }

  private get heightForAnomaly() {
    return this.limits.expandsToContent ? greatestHeight : 14_000
  }

  /** What a page, or a frame that can't be looked into, says about its height. */
  applyHeightReport(message: unknown) {
    const report = readHeightReport(message)
    if (!report) return
    const { contentHeight: current, pending } = this
    const block = {
      viewport: this.viewport(),
      current,
      reference: pending?.height,
      changedAt: pending?.at,
    }
    const decision = decideEmbedHeight(report, block)
    this.pending = decision.pending === undefined ? undefined : { height: decision.pending, at: Date.now() }
    if (decision.height === undefined) return
    const height = Math.min(decision.height, this.most)
    if (this.isAnomaly(height, decision.viewport)) return this.refuse(height)

    this.settleFallback()
    // On a slow network it was long in coming: only from here on it has its time to come to rest.
    if (!this.hasMeasuredHeight) this.growth.begin()
    this.hasMeasuredHeight = true
    this.refusedHeight = undefined
    if (!this.isCalm(height, report)) return
    if (this.isExpanded && report.viewport === 0) return
    if (current === undefined || Math.abs(height - current) >= tolerance)
      this.accept(height, decision.isCompact)
  }

  private accept(height: number, isCompact: boolean) {
    const { collapsed = 2_200, expandsToContent = false } = this.limits
    this.contentHeight = height
    this.allowsCompactHeight = isCompact
    this.isOverflowing = !expandsToContent && height > collapsed + 1
    this.manualExpandedHeight = undefined
    // What has become short again needs no opening, and without its pictures any piece is short.
    this.isExpanded = this.isOverflowing && this.isWantedWhole
  }

  private isAnomaly(height: number, viewport: number) {
    const ratio = this.limits.expandsToContent ? 40 : 9
    const before = this.contentHeight ?? 0
    return (
      height > this.heightForAnomaly ||
      (viewport > 0 && height / viewport > ratio) ||
      (before > 0 && height > 2.5 * before && viewport > 0 && height > 4 * viewport)
    )
  }

  /**
   * An odd report may be a slip of the page. If nothing else is known, or the page insists, the piece is truly that long:
   * the reader decides.
   */
  private refuse(height: number) {
    const insists = this.refusedHeight !== undefined && Math.abs(height - this.refusedHeight) <= 24
    this.refusedHeight = height
    if (insists || this.contentHeight === undefined) return this.offerWhole(height)
    // Pages tell a height once. What isn't taken back is meant.
    clearTimeout(this.fallbackTimer)
    this.fallbackTimer = setTimeout(() => this.offerWhole(height), fallbackAfter)
  }

  private offerWhole(height: number) {
    this.settleFallback()
    // It has no button: nobody could ever see the rest.
    if (this.limits.expandsToContent) return this.accept(height, false)
    this.manualExpandedHeight = height
    this.showExpandFallback = true
  }

  private isCalm(height: number, { source }: HeightReport): boolean {
    const calmHeight = this.growth.note(height, this.contentHeight, source)
    if (calmHeight === undefined) return !this.isRestless || this.isExpanded
    this.isRestless = true
    this.contentHeight = calmHeight
    this.isOverflowing = true
    return false
  }

  expand() {
    const viewport = this.viewport()
    const computed = viewport > 0 ? viewport * 1.35 : this.height * 1.5
    this.manualExpandedHeight ??= this.contentHeight ?? clamp(computed, this.height, this.most)
    // A restless page got no further than this: from now on it scrolls inside its larger frame.
    if (this.isRestless) this.manualExpandedHeight = Math.max(this.height, viewport || this.height)
    this.isExpanded = this.isWantedWhole = true
    this.showExpandFallback = false
  }

  /** Another document begins. The last height stays until the new one is known. */
  resetMeasurement() {
    this.settleFallback()
    this.hasMeasuredHeight = false
    this.deptoScrollableRegions = undefined
    this.electionScrollableRegions = undefined
    this.refusedHeight = undefined
    this.pending = undefined
    this.isRestless = false
    this.growth.begin()
    this.releaseWebGesture()
  }

  /** The page is there, and should say how high it is before long. */
  armHeightProbeFallback(onUnmeasured?: () => void) {
    // An odd height is one as well, and may still have to prove itself.
    if (this.hasMeasuredHeight || this.refusedHeight !== undefined) return
    clearTimeout(this.fallbackTimer)
    this.fallbackTimer = setTimeout(() => {
      onUnmeasured?.()
      this.showExpandFallbackIfUnmeasured()
    }, fallbackAfter)
  }

  private showExpandFallbackIfUnmeasured() {
    if (this.contentHeight === undefined) this.showExpandFallback = true
  }

  private settleFallback() {
    clearTimeout(this.fallbackTimer)
    this.showExpandFallback = false
  }

  // Whose a touch is

  setElectionRegions(message: unknown) {
    this.electionScrollableRegions = parseRegionReport(message)
  }

  setDeptoMenu(message: unknown) {
    const isOpen = (message as { open?: unknown } | null)?.open === true
    this.deptoScrollableRegions = isOpen ? parseRegionReport(message) : undefined
  }

  /** The page scrolls within itself for a while, and the list around it stands still. */
  lockWebGesture() {
    this.gestureLockedByWeb = true
    clearTimeout(this.lockTimer)
    this.lockTimer = setTimeout(this.releaseWebGesture, lockLasts)
  }

  releaseWebGesture() {
    clearTimeout(this.lockTimer)
    this.gestureLockedByWeb = false
  }

  /** Whether the page gets a touch. `delta` is how far the finger has moved down by now. */
  decideGesture(touch: Touch, width: number, delta = 0): boolean {
    const block = { width, height: this.height }
    const reports = [this.deptoScrollableRegions, this.electionScrollableRegions]
    const [region] = reports.flatMap((report) => (report && hitScrollRegion(touch, block, report)) ?? [])
    // Without a region it is as the page has said.
    if (region ? canRegionScroll(region, delta) : this.gestureLockedByWeb) this.lockWebGesture()
    else this.releaseWebGesture()
    return this.gestureLockedByWeb
  }

  dispose() {
    clearTimeout(this.fallbackTimer)
    clearTimeout(this.lockTimer)
  }
}
