import type { IconName } from './IconName'

export interface IconProps {
  name: IconName
  size?: number
  color: string
  /** Fills the drawing as well: a saved bookmark, a play button. */
  filled?: boolean
  /** Fills it with a breath of its colour: the place where the reader is. */
  tinted?: boolean
}
