// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { SnackBarScope } from './SnackBarScope'
import { SnackBars } from './SnackBars'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

it('what can be taken back waits for whoever is on the way to it by keyboard', () => {
  const snackBars = new SnackBars()
  render(<SnackBarScope snackBars={snackBars}>{null}</SnackBarScope>)
  act(() => void snackBars.showUndo('Audio eliminado', () => {}))
  const pass = (time: number) => act(() => void vi.advanceTimersByTime(time))
  for (let stop = 0; stop < 3; stop++) {
    pass(4000)
    fireEvent.keyDown(document.body, { key: 'Tab' })
  }
  fireEvent.focus(screen.getByRole('button', { name: 'Deshacer' }))
  pass(20_000)
  fireEvent.blur(screen.getByRole('button', { name: 'Deshacer' }))
  pass(4999)
  expect(screen.queryByText('Audio eliminado')).toBeTruthy()
  pass(1)
  expect(screen.queryByText('Audio eliminado')).toBeNull()
})
