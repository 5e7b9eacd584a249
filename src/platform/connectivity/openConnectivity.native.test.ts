import { expect, test, vi } from 'vitest'
import { openConnectivity } from './openConnectivity.native'

const phone = vi.hoisted(() => ({ tell: (_state: object) => {} }))

vi.mock('expo-network', () => ({
  NetworkStateType: { NONE: 'NONE' },
  addNetworkStateListener(listener: typeof phone.tell) {
    phone.tell = listener
    return { remove() {} }
  },
}))

test('a signal that only grows stronger or weaker is no news', () => {
  const heard: boolean[] = []
  openConnectivity().subscribe((hasNetwork) => heard.push(hasNetwork))
  const told = (type: string, isInternetReachable: boolean) => {
    heard.length = 0
    phone.tell({ type, isInternetReachable })
    return heard
  }
  expect(told('CELLULAR', true)).toEqual([true])
  expect(told('CELLULAR', true)).toEqual([])
  expect(told('CELLULAR', false)).toEqual([])
  // It leads somewhere again, or the reader has come home.
  expect(told('CELLULAR', true)).toEqual([true])
  expect(told('WIFI', true)).toEqual([true])
  expect(told('NONE', false)).toEqual([false])
})
