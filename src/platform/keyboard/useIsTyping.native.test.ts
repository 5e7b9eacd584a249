// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useIsTyping } from './useIsTyping.native'

const phone = vi.hoisted(() => ({ listeners: new Map<string, () => void>() }))

vi.mock('react-native', () => ({
  Keyboard: {
    isVisible: () => true,
    addListener(event: string, listener: () => void) {
      phone.listeners.set(event, listener)
      return { remove() {} }
    },
  },
}))

test('a page that opens while the keyboard is on its way out hears that it is gone', () => {
  const { result } = renderHook(useIsTyping)
  expect(result.current).toBe(true)
  act(() => phone.listeners.get('keyboardDidHide')?.())
  expect(result.current).toBe(false)
})
