import { expect, test, vi } from 'vitest'
import { openRemoteConfig } from './openRemoteConfig.native'

const phone = vi.hoisted(() => ({ isConnected: false }))
vi.mock('../firebase/hasFirebaseApp', () => ({ hasFirebaseApp: () => phone.isConnected }))
vi.mock('@react-native-firebase/remote-config', () => ({
  getRemoteConfig: () => ({}),
  getAll: () => ({
    published: { getSource: () => 'remote', asString: () => 'yes' },
    built_in: { getSource: () => 'default', asString: () => 'no' },
  }),
}))

test('a client that was opened before the project is connected finds its values afterwards', () => {
  const client = openRemoteConfig('')
  expect(client.activeValues).toBeUndefined()
  phone.isConnected = true
  expect(client.activeValues).toEqual({ published: 'yes' })
})
