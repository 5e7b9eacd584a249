import { expect, test, vi } from 'vitest'
import { openSiteCookies } from './openSiteCookies.native'

const phone = vi.hoisted(() => ({ names: new Set<string>(), finishClearing: () => {} }))
vi.mock('@preeternal/react-native-cookie-manager', () => ({
  default: { set: async (_: string, { name }: { name: string }) => phone.names.add(name) },
}))
vi.mock('expo', () => ({
  requireNativeModule: () => ({
    clear: () =>
      new Promise<void>((resolve) => {
        phone.finishClearing = () => {
          phone.names.clear()
          resolve()
        }
      }),
  }),
}))

test('a page that is opened while all cookies go keeps its own', async () => {
  const cookies = openSiteCookies()
  const address = 'https://www.diario.example/'
  await cookies.set(address, { name: 'before', value: '1' })
  const isGone = cookies.removeAll()
  const written = cookies.set(address, { name: 'session', value: '1' })
  await new Promise((resolve) => setTimeout(resolve))
  phone.finishClearing()
  await written
  expect([await isGone, [...phone.names]]).toEqual([true, ['session']])
})
