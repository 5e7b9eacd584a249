export interface SliderProps {
  /** What it sets, for screen readers. */
  label: string
  value: number
  /** 0 unless it says otherwise. */
  min?: number
  max: number
  /** How far an arrow key or a screen reader's swipe moves it. */
  step?: number
  /** The value in words: "2 minutos 5 segundos". */
  textOf?: (value: number) => string
  /** Let go of. */
  onChange: (value: number) => void
  /** On its way under the finger; nothing when it was let go of. */
  onSlide?: (value: number | undefined) => void
  color: string
  /** The part that is still to come. */
  ground: string
}
