import { createElement } from 'react'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import type { StepSliderProps } from './StepSliderProps'

/** Picks a whole number by sliding. */
export function StepSlider({ label, smallest, largest, value, valueText, onChange }: StepSliderProps) {
  const { roles } = useTheme()
  return createElement('input', {
    type: 'range',
    'aria-label': useTranslated(label),
    min: smallest,
    max: largest,
    step: 1,
    value,
    'aria-valuetext': useTranslated(valueText),
    onChange: (event: { target: { value: string } }) => onChange(Number(event.target.value)),
    style: { flex: 1, minWidth: 0, height: 44, margin: 0, accentColor: roles.accent, cursor: 'pointer' },
  })
}
