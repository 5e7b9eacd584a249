// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it, vi } from 'vitest'
import { Slider } from './Slider'

afterEach(cleanup)

it.each([
  ['a knob that was put back to its place', [20, 10], fireEvent.pointerUp],
  ['a finger that went on to scroll the page', [20], fireEvent.pointerCancel],
])('follows the recording again, though the browser says nothing of %s', (_, places, end) => {
  vi.useFakeTimers()
  const onSlide = vi.fn()
  const onChange = vi.fn()
  const slider = (value: number) => (
    <Slider label="Posición" max={90} color="" ground="" {...{ value, onSlide, onChange }} />
  )
  const { rerender } = render(slider(10))
  const knob = screen.getByRole<HTMLInputElement>('slider')
  for (const value of places) fireEvent.input(knob, { target: { value } })
  end(knob)
  act(() => vi.runAllTimers())
  rerender(slider(11))
  expect([knob.value, onSlide.mock.lastCall, onChange.mock.calls]).toEqual(['11', [undefined], []])
  vi.useRealTimers()
})
