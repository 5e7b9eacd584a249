export interface SliderProps {
  /** What it sets, for screen readers. */
  label: string
  value: number
  /** 0 unless it says otherwise. */
  min?: number
  max: number
  /** How far an arrow key moves it, and a screen reader's swipe at least. */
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
  /** For one that lies on moving pictures. */
  isBroad?: boolean
}
