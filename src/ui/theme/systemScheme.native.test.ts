import { expect, it, vi } from 'vitest'
import { followSystemScheme } from './systemScheme.native'

/** The toolkit as it is on Android: it hears of a change through the app's window, and else remembers. */
const phone = vi.hoisted(() => ({ scheme: 'light', remembered: 'light', listeners: new Set<() => void>() }))
vi.mock('react-native', () => {
  const listen = (listener: () => void) => {
    phone.listeners.add(listener)
    return { remove: () => phone.listeners.delete(listener) }
  }
  return {
    Appearance: {
      getColorScheme: () => phone.remembered,
      setColorScheme: () => {
        phone.remembered = phone.scheme
      },
      addChangeListener: listen,
    },
    AppState: { addEventListener: (_: string, listener: () => void) => listen(listener) },
  }
})

it('finds a phone that has turned dark while the app had no window', () => {
  const tell = vi.fn()
  followSystemScheme(tell)()
  expect(phone.listeners.size).toBe(0)
  phone.scheme = 'dark'
  followSystemScheme(tell)
  expect(tell.mock.calls).toEqual([[false], [true]])
})
