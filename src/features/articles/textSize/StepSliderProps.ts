export interface StepSliderProps {
  label: string
  smallest: number
  largest: number
  value: number
  /** What screen readers say of the value. */
  valueText: string
  onChange: (value: number) => void
}
