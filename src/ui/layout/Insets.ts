export interface Insets {
  top: number
  bottom: number
  left: number
  right: number
}
