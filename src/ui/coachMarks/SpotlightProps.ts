/** The window that stays bright, on the screen. */
export interface SpotlightProps {
  x: number
  y: number
  width: number
  height: number
  radius: number
}
