import { expect, test, vi } from 'vitest'
import { followSystemScheme } from './systemScheme.native'

/** It remembers how the phone looked when it was last told. */
const phone = vi.hoisted(() => ({ isDark: false, remembered: 'light' }))

vi.mock('react-native', () => ({
  Appearance: {
    getColorScheme: () => phone.remembered,
    setColorScheme: () => {
      phone.remembered = phone.isDark ? 'dark' : 'light'
    },
    addChangeListener: () => ({ remove() {} }),
  },
  AppState: { addEventListener: () => ({ remove() {} }) },
}))

test('a window that opens after nightfall, long after the app itself, is dark as the phone is', () => {
  const onChange = vi.fn()
  followSystemScheme(onChange)()
  phone.isDark = true
  followSystemScheme(onChange)
  expect(onChange).toHaveBeenLastCalledWith(true)
})
