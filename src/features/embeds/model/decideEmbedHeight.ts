import { clamp } from '@/core/numbers/clamp'
import { seconds } from '@/core/time/durations'
import type { HeightReport } from './HeightReport'

export const leastHeight = 320
export const leastCompactHeight = 64
export const greatestHeight = 60_000

/** Where the block stands when a report comes in. */
export interface BlockHeights {
  /** The app's screen, for pages that don't say what they see. */
  readonly viewport: number
  readonly current?: number
  /** What the page has asked for before. */
  readonly reference?: number
  readonly changedAt?: number
}

export interface EmbedHeightDecision {
  /** Absent when the change is held back. */
  readonly height?: number
  readonly viewport: number
  readonly isCompact: boolean
  /** How the height was found: as the page has measured it, or in another way. */
  readonly label: string
  /** What was held back. */
  readonly pending?: number
}

/** A single line or a small table: the piece may be lower than others. */
function isCompactEmbed(
  { quality, meaningful, height, raw: written }: HeightReport,
  viewport: number,
): boolean {
  const raw = written || height
  const isTiny = height > 0 && height <= 48 && raw <= 48
  if (quality === 'fallback' && meaningful <= 0 && isTiny && viewport > 0) return true
  const own = meaningful > 0 ? meaningful + 8 : 0
  if (height < leastCompactHeight || own < leastCompactHeight || raw <= 0 || viewport <= 0) return false
  const isLowInSmallPage = own <= 96 && raw <= 360 && own <= raw - 24
  const isAsHighAsPage = Math.abs(raw - own) <= 28 && raw <= 0.95 * viewport && raw <= viewport - 32
  const isLowOnScreen =
    raw >= 0.55 * viewport && raw <= viewport + 72 && own <= 0.78 * viewport && own <= raw - 24
  return isLowInSmallPage || isAsHighAsPage || isLowOnScreen
}

/** A page whose visible part was measured too early is as high as its document says. */
function rawHeightFallback(
  proposed: number,
  { quality, raw, meaningful }: HeightReport,
  viewport: number,
): number {
  if (quality !== 'good' || raw <= 0 || meaningful <= 0) return proposed
  const whole = Math.min(raw, greatestHeight)
  const isMuchMore = whole >= 1.55 * proposed
  return isMuchMore && whole <= (viewport > 0 ? 5.5 * viewport : greatestHeight) ? whole : proposed
}

/** Turns one report into the height to apply. Small pieces may be small; sudden leaps have to prove themselves. */
export function decideEmbedHeight(
  report: HeightReport,
  block: BlockHeights,
  now = Date.now(),
): EmbedHeightDecision {
  const viewport = report.viewport || block.viewport
  const isCompact = isCompactEmbed(report, viewport)
  const least = isCompact ? leastCompactHeight : leastHeight
  const proposed = clamp(report.height, least, greatestHeight)
  let height = rawHeightFallback(proposed, report, viewport)
  let label = height === proposed ? report.quality : 'raw-fallback'
  const own = report.meaningful + 8
  if (isCompact && report.meaningful > 0 && own <= height - 8) {
    height = own
    label = 'compact'
  }
  const decision = { viewport, isCompact, label }
  return isHeldBack(height, report, block, now) ? { ...decision, pending: height } : { ...decision, height }
}

function isHeldBack(height: number, { viewport, source }: HeightReport, block: BlockHeights, now: number) {
  const { current, reference, changedAt } = block
  const isLeap = current !== undefined && height > current + 260 && height > 1.35 * current
  if (!isLeap || viewport > 0 || source === 'load' || source === 'remeasure') return false
  const isConfirmed =
    changedAt !== undefined &&
    now - changedAt <= 1.8 * seconds &&
    reference !== undefined &&
    height >= reference - 120
  return !isConfirmed
}
