/** All in points, of the window or of whatever something lies in. */
export interface Point {
  x: number
  y: number
}

export interface Size {
  width: number
  height: number
}

export interface Box extends Point, Size {}

export interface Insets {
  top: number
  bottom: number
  left: number
  right: number
}
