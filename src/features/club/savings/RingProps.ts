import type { Arc, ArcLabel } from './arcs'

export interface RingProps {
  arcs: readonly Arc[]
  /** As many as pieces. */
  labels: readonly ArcLabel[]
  size: number
}
