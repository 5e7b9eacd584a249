import { act, waitFor } from '@testing-library/react-native'
import { catchNotification, receiveNotification, touchNotification } from './native/push'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

jest.mock('@/core/config/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/core/config/settings')>('@/core/config/settings')
  return { settings: { ...settings, KEY_ONE_SIGNAL: 'the-app' } }
})

const notificationOf = (id: number) => ({
  notificationId: `n-${id}`,
  title: 'Kovarelo',
  body: 'El río vuelve a su cauce',
  launchURL: `kovarelo://app/economia/el-titular-350010${id}`,
})

/** What the phone has kept for the list of notifications, the newest first. */
const kept = () => {
  const items: { id: string; isRead: boolean }[] = JSON.parse(
    nativeSide.kept.get('notification_center_items_v1') ?? '[]',
  )
  return items.map(({ id, isRead }) => `${id.replace('onesignal_', '')}${isRead ? ' read' : ''}`)
}

test('a notification starts the app, and another comes while the reader is in it', async () => {
  nativeSide.startNotification = notificationOf(1)
  const phone = await Phone.open({ at: '/' })
  // Neither the splash nor the welcome gets in its way.
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
  await waitFor(() => expect(nativeSide.campaignEvents).toContain('screen_view'))

  await act(async () => receiveNotification(notificationOf(2)))
  expect(nativeSide.notified).toEqual(['n-2'])
  await act(async () => touchNotification(notificationOf(2)))
  await phone.isAt('home', 'article-detail')
})

test('what came while the app was closed waits for the reader, who opens one of them once', async () => {
  for (const id of [1, 2, 3]) catchNotification(notificationOf(id), Date.UTC(2026, 0, id))
  const phone = await Phone.open({ at: '/' })
  await waitFor(() => expect(kept()).toEqual(['n-3', 'n-2', 'n-1']))
  await phone.become('background')
  catchNotification(notificationOf(4), Date.UTC(2026, 0, 4))
  await phone.become('active')
  await waitFor(() => expect(kept()).toEqual(['n-4', 'n-3', 'n-2', 'n-1']))

  await phone.end()
  nativeSide.startNotification = notificationOf(2)
  const later = await Phone.open({ at: '/' })
  await later.isAt('home', 'article-detail')
  expect(kept()).toEqual(['n-4', 'n-3', 'n-2 read', 'n-1'])
  await act(async () => touchNotification(notificationOf(3)))
  await waitFor(() => expect(later.router.location).toContain('3500103'))
  expect(kept()).toEqual(['n-4', 'n-3 read', 'n-2 read', 'n-1'])
  await later.goBack()
  await later.isAt('home')
})
