export interface LogoProps {
  /** One of the two is enough: the name keeps its proportions. */
  height?: number
  width?: number | `${number}%`
  color: string
}
