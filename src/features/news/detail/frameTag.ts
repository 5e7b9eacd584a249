import { textOf } from '@/core/text/json'
import type { Attributes } from '../html/attributes'
import { firstFrame } from './embedSources'

const height = /^(\d{2,4})(?:px)?$/i
const styledHeight = /(?:^|[;\s])height\s*:\s*(\d{2,4})px/i

/** As its makers wrote it down; a width in points makes the height a matter of proportions. */
export interface FrameSize {
  /** In points. */
  readonly height?: number
  readonly aspectRatio?: number
}

/** A share of the page that it was copied from says nothing here. */
export function sizeOfFrame(frame: Attributes | undefined): FrameSize {
  const [, written] =
    height.exec(frame?.get('height')?.trim() ?? '') ?? styledHeight.exec(frame?.get('style') ?? '') ?? []
  const points = Number(written)
  if (!points) return {}
  const width = frame?.get('width') ?? ''
  const aspectRatio = width.includes('%') ? Number.NaN : Number.parseInt(width, 10) / points
  return aspectRatio > 0.66 && aspectRatio < 3.34 ? { aspectRatio } : { height: points }
}

export const frameSizeIn = (value: unknown): FrameSize => sizeOfFrame(firstFrame(textOf(value)))

export function frameTitleIn(value: unknown): string | undefined {
  return firstFrame(textOf(value))?.get('title')?.trim() || undefined
}
