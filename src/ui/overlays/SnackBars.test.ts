import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { SnackBars } from './SnackBars'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('shows one message after another, each for its own time', () => {
  const bars = new SnackBars()
  bars.show('Guardado')
  bars.showLinkCopied()
  bars.show('Sin conexión', { isError: true })
  vi.advanceTimersByTime(2999)
  expect(bars.current?.text).toBe('Guardado')
  vi.advanceTimersByTime(1)
  expect(bars.current?.text).toBe('Enlace copiado')
  vi.advanceTimersByTime(3999)
  expect(bars.current?.text).toBe('Enlace copiado')
  bars.dismiss()
  expect(bars.current).toMatchObject({ text: 'Sin conexión', look: 'error' })
  vi.advanceTimersByTime(3000)
  expect(bars.current).toBeUndefined()
  bars.showUndo('Uno eliminado', () => {})
  bars.showUndo('Otro eliminado', () => {})
  expect(bars.current?.text).toBe('Otro eliminado')
  bars.dismiss()
  bars.show('Otra vez')
  vi.advanceTimersByTime(3000)
  expect(bars.current).toBeUndefined()
})
