import type { IconName } from './IconName'

export interface IconProps {
  name: IconName
  size?: number
  color: string
  /** Fills the drawing as well: a saved bookmark, a play button. */
  filled?: boolean
}
