import { type CSSProperties, createElement, type FormEvent, useEffect, useRef, useState } from 'react'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import type { SliderProps } from './SliderProps'

/** Milliseconds, in which every browser has said what was chosen. */
const sayingSo = 100

/** The browser's own slider, with its keys and its words; the page's style sheet draws it (`.slider`). */
export function Slider(props: SliderProps) {
  const { label, value, min = 0, max, step = 1, textOf, color, ground, isBroad } = props
  const [held, setHeld] = useState<number>()
  const slider = useRef<HTMLInputElement>(null)
  const isHeld = useRef(false)
  const latest = useRef(props)
  latest.current = props
  const shown = Math.min(held ?? value, max)

  // React takes every movement for a change; only the browser says when the slider was let go of.
  useEffect(() => {
    const element = slider.current!
    const letGo = () => {
      isHeld.current = false
      setHeld(undefined)
      latest.current.onSlide?.(undefined)
    }
    const choose = () => {
      letGo()
      latest.current.onChange(Number(element.value))
    }
    // Chromium doesn't where the finger goes on to scroll the page, nor Firefox where the knob was put back to its place.
    const lookLater = () => setTimeout(() => isHeld.current && letGo(), sayingSo)
    const ends = ['pointerup', 'pointercancel'] as const
    element.addEventListener('change', choose)
    for (const end of ends) document.addEventListener(end, lookLater)
    return () => {
      element.removeEventListener('change', choose)
      for (const end of ends) document.removeEventListener(end, lookLater)
    }
  }, [])

  const slide = ({ currentTarget }: FormEvent<HTMLInputElement>) => {
    isHeld.current = true
    const next = Number(currentTarget.value)
    setHeld(next)
    props.onSlide?.(next)
  }
  const filled = max > min ? `${((shown - min) / (max - min)) * 100}%` : '0%'
  return createElement('input', {
    ref: slider,
    type: 'range',
    className: isBroad ? 'slider broad' : 'slider',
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
