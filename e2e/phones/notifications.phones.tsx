import { act, waitFor } from '@testing-library/react-native'
import { receiveNotification, touchNotification } from './native/push'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

jest.mock('@/core/config/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/core/config/settings')>('@/core/config/settings')
  return { settings: { ...settings, KEY_ONE_SIGNAL: 'the-app' } }
})

const notification = {
  notificationId: 'n-1',
  title: 'Kovarelo',
  body: 'El río vuelve a su cauce',
  launchURL: 'kovarelo://app/economia/el-titular-3500101',
}

test('a notification starts the app, and another comes while the reader is in it', async () => {
  nativeSide.startNotification = notification
  const phone = await Phone.open({ at: '/' })
  // Neither the splash nor the welcome gets in its way.
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
  await waitFor(() => expect(nativeSide.campaignEvents).toContain('screen_view'))

  await act(async () => receiveNotification(notification))
  expect(nativeSide.notified).toEqual(['n-1'])
  await act(async () => touchNotification(notification))
  await phone.isAt('home', 'article-detail')
})
