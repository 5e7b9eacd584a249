import { isJsonObject } from '@/core/text/json'

/** What a page says about its height, in points. 0 stands for what it doesn't say. */
export interface HeightReport {
  /** What it wants to have. */
  readonly height: number
  /** The whole document. */
  readonly raw: number
  /** Down to the last thing that can be seen. */
  readonly meaningful: number
  readonly viewport: number
  readonly quality: string
  /** What made it speak: "load", "resize", "mutation" … */
  readonly source: string
}

/** Nothing for what is no height: pages can say whatever they like. */
export function readHeightReport(message: unknown): HeightReport | undefined {
  const isReport = isJsonObject(message)
  const raw = isReport ? numberIn(message.raw) : 0
  const height = isReport ? numberIn(message.h) || raw : numberIn(message)
  if (height <= 0) return undefined
  if (!isReport) return { height, raw: 0, meaningful: 0, viewport: 0, quality: 'legacy', source: 'legacy' }
  return {
    height,
    raw,
    meaningful: numberIn(message.meaningful),
    viewport: numberIn(message.vh),
    quality: typeof message.quality === 'string' ? message.quality : 'fallback',
    source: typeof message.source === 'string' ? message.source : 'probe',
  }
}

/** Numbers may arrive as texts. */
export function numberIn(value: unknown): number {
  const number = typeof value === 'number' ? value : typeof value === 'string' ? Number.parseFloat(value) : 0
  return Number.isFinite(number) && number > 0 ? number : 0
}
