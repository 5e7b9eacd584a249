import { expect, test } from 'vitest'
import type { PushNotification } from '@/platform/push/PushService'
import { PushNotificationProvider } from './PushNotificationProvider'

const notificationOf = (day: number): PushNotification => ({
  id: `n-${day}`,
  title: 'Kovarelo',
  body: 'El río vuelve a su cauce',
  data: {},
  receivedAt: new Date(Date.UTC(2026, 0, day)).toISOString(),
})

function openPreferences() {
  const texts = new Map<string, string>()
  return {
    getText: (key: string) => texts.get(key),
    setText: async (key: string, text: string) => Boolean(texts.set(key, text)),
    remove: async (key: string) => void texts.delete(key),
  }
}

test('one notification that comes several times stays one, and read', async () => {
  const preferences = openPreferences()
  const centre = new PushNotificationProvider(preferences)
  await centre.add([notificationOf(1), notificationOf(2)])
  await centre.add([{ ...notificationOf(1), receivedAt: notificationOf(3).receivedAt }], true)
  await centre.add([notificationOf(1)])
  const later = new PushNotificationProvider(preferences)
  expect(later.items.map(({ id, isRead }) => [id, isRead])).toEqual([
    ['n-2', false],
    ['n-1', true],
  ])
  expect(later.unreadCount).toBe(1)
})

test('the newest hundred stay', async () => {
  const centre = new PushNotificationProvider(openPreferences())
  await centre.add(Array.from({ length: 130 }, (_, day) => notificationOf(day + 1)))
  expect(centre.items).toHaveLength(100)
  expect(centre.items[0]?.id).toBe('n-130')
})
