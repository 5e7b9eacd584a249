import type { Sketch } from '../kit/Sketch'

export interface Scene {
  draw: (sketch: Sketch) => string
  /** Stands under a roof: no rain falls, and lamps light it at night. */
  indoors?: boolean
  /** Has street lamps or floodlights for the night. */
  lamps?: boolean
  /** Never mirrored: a map, a chart. Odd variants of the others look the other way. */
  oneWay?: boolean
}
