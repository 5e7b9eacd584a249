export interface LogoProps {
  /** One of the two is enough: the name keeps its proportions. */
  height?: number
  width?: number | `${number}%`
  color: string
  /** Its first letter, for places where the whole name could not be read. */
  isInitial?: boolean
  /** The one logo that stands for the paper on its screen: it moves from one screen to the next instead of fading. */
  isShared?: boolean
}
