// @vitest-environment happy-dom
import { act, fireEvent, render, screen } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { Slider } from './Slider'

it('follows the recording again, though the browser says nothing of a knob that was put back', () => {
  vi.useFakeTimers()
  const onSlide = vi.fn()
  const onChange = vi.fn()
  const slider = (value: number) => (
    <Slider label="Posición" max={90} color="" ground="" {...{ value, onSlide, onChange }} />
  )
  const { rerender } = render(slider(10))
  const knob = screen.getByRole<HTMLInputElement>('slider')
  for (const value of [20, 10]) fireEvent.input(knob, { target: { value } })
  fireEvent.pointerUp(knob)
  act(() => vi.runAllTimers())
  rerender(slider(11))
  expect([knob.value, onSlide.mock.lastCall, onChange.mock.calls]).toEqual(['11', [undefined], []])
  vi.useRealTimers()
})
