// @vitest-environment happy-dom
import { render } from '@testing-library/react'
import { setStatusBarStyle } from 'expo-status-bar'
import { expect, test, vi } from 'vitest'
import { useDarkHead } from './useDarkHead.native'

vi.mock('expo-status-bar', () => ({ setStatusBarStyle: vi.fn() }))

function Dark() {
  useDarkHead()
  return null
}

test('clock and battery stay light when a second dark thing comes before the first has left', () => {
  const first = render(<Dark />)
  const second = render(<Dark />)
  first.unmount()
  expect(setStatusBarStyle).toHaveBeenLastCalledWith('light')
  second.unmount()
  expect(setStatusBarStyle).toHaveBeenLastCalledWith('dark')
})
