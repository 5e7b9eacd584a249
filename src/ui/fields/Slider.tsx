import { type CSSProperties, createElement, type FormEvent, useEffect, useRef, useState } from 'react'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import type { SliderProps } from './SliderProps'

/** The browser's own slider, with its keys and its words; the page's style sheet draws it (`.slider`). */
export function Slider(props: SliderProps) {
  const { label, value, min = 0, max, step = 1, textOf, color, ground } = props
  const [held, setHeld] = useState<number>()
  const slider = useRef<HTMLInputElement>(null)
  const latest = useRef(props)
  latest.current = props
  const shown = Math.min(held ?? value, max)

  // React takes every movement for a change; only the browser says when the slider was let go of.
  useEffect(() => {
    const element = slider.current!
    const letGo = () => {
      setHeld(undefined)
      latest.current.onSlide?.(undefined)
      latest.current.onChange(Number(element.value))
    }
    element.addEventListener('change', letGo)
    return () => element.removeEventListener('change', letGo)
  }, [])

  const slide = ({ currentTarget }: FormEvent<HTMLInputElement>) => {
    const next = Number(currentTarget.value)
    setHeld(next)
    props.onSlide?.(next)
  }
  const filled = max > min ? `${((shown - min) / (max - min)) * 100}%` : '0%'
  return createElement('input', {
    ref: slider,
    type: 'range',
    className: 'slider',
    'aria-label': useTranslated(label),
    'aria-valuetext': textOf?.(shown),
    min,
    max,
    step,
    value: shown,
    onChange: slide,
    style: { '--filled': filled, '--slider': color, '--slider-ground': ground } as CSSProperties,
  })
}
