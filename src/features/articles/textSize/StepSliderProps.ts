export interface StepSliderProps {
  label: string
  smallest: number
  largest: number
  value: number
  onChange: (value: number) => void
}
