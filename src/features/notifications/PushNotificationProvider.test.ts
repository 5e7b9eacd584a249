import { expect, test, vi } from 'vitest'
import { captureNotification, type NotificationSource } from './record/captureNotification'
import { notificationOf, openCentre, site } from './testCentre'

const come = (day: number, source: NotificationSource = 'foreground', data = {}) =>
  captureNotification(notificationOf(day, { data }), source, site)
const caught = (day: number) => come(day, 'terminated').item

test('one notification that comes on several ways stays one, and read', async () => {
  const { centre, texts, device } = openCentre()
  await centre.mergeNativeCaptures([caught(1), caught(2)])
  await centre.onNotificationEvent(come(1, 'flutterClick'))
  await centre.mergeNativeCaptures([caught(1)])
  const later = openCentre({ texts }).centre
  await later.initialize()
  expect(later.items.map(({ id, isRead }) => [id, isRead])).toEqual([
    ['onesignal_n-2', false],
    ['onesignal_n-1', true],
  ])
  expect(device.badge).toBe(1)
})

test('what comes before the stored list is there does not erase it', async () => {
  const { texts } = await withStored(3)
  const { centre } = openCentre({ texts })
  await Promise.all([centre.onNotificationEvent(come(8)), centre.onNotificationEvent(come(9))])
  expect(centre.items.map(({ id }) => id)).toEqual(
    ['n-9', 'n-8', 'n-3', 'n-2', 'n-1'].map((id) => `onesignal_${id}`),
  )
})

test('nothing is said of the centre before its list is there', async () => {
  const { texts } = await withStored(2)
  const { centre } = openCentre({ texts })
  expect(centre.permissionState).toBeUndefined()
  await centre.refreshPermissionState()
  expect([centre.permissionState, centre.items.length]).toEqual(['subscribed', 2])
})

test('a device that could not read its storage tells its permission, and the whole list once it can', async () => {
  const { texts } = await withStored(2)
  let isBroken = true
  const { centre } = openCentre({
    texts,
    openStorage: async () => {
      if (isBroken) throw new Error('disk I/O error')
    },
  })
  await centre.refreshPermissionState()
  await centre.onNotificationEvent(come(8))
  expect([centre.permissionState, centre.items.length]).toEqual(['subscribed', 1])
  isBroken = false
  await centre.refreshPermissionState()
  expect(centre.items).toHaveLength(3)
})

test('an entry that nobody can read costs only itself', async () => {
  const { texts } = await withStored(2)
  const key = 'notification_center_items_v1'
  texts.set(key, JSON.stringify([{ id: 7 }, 'x', ...JSON.parse(texts.get(key)!)]))
  const { centre } = openCentre({ texts })
  await centre.initialize()
  expect(centre.items).toHaveLength(2)
})

test('the newest hundred stay', async () => {
  const { centre } = await withStored(130)
  expect(centre.items).toHaveLength(100)
  await centre.onNotificationEvent(come(131))
  expect(centre.items).toHaveLength(100)
  expect(centre.items[0]?.id).toBe('onesignal_n-131')
})

test('a notification without a picture takes that of its article, which is asked for once', async () => {
  const { centre, device } = openCentre()
  device.pictures
    .set(345678, 'https://www.kovarelo.example/rio.jpg')
    .set(345679, 'https://x.example/image_placeholder.jpg')
  await centre.onNotificationEvent(come(1, 'foreground', { idNoticia: 345678 }))
  await centre.onNotificationEvent(come(2, 'foreground', { idNoticia: 345679 }))
  await vi.waitFor(() => expect(centre.items[1]?.imageUrl).toContain('rio.jpg'))
  await vi.waitFor(() => expect(device.asked).toEqual([345678, 345679]))
  await centre.onNotificationEvent(come(3))
  expect(device.asked).toHaveLength(2)
  expect(centre.items[1]?.imageUrl).toBeNull()
})

test('a picture that could not be had comes with the network', async () => {
  const { centre, device, connection } = openCentre()
  await centre.onNotificationEvent(come(1, 'foreground', { idNoticia: 345678 }))
  await vi.waitFor(() => expect(device.asked).toEqual([345678]))
  await new Promise((resolve) => setTimeout(resolve))
  device.pictures.set(345678, 'https://www.kovarelo.example/rio.jpg')
  connection.noteCheck(true)
  await vi.waitFor(() => expect(centre.items[0]?.imageUrl).toContain('rio.jpg'))
})

test('nothing of it is left when the reader leaves', async () => {
  const { centre, texts, device } = await withStored(2)
  await centre.forget()
  expect([centre.items.length, texts.size, device.badge]).toEqual([0, 0, 0])
})

async function withStored(count: number) {
  const opened = openCentre()
  await opened.centre.mergeNativeCaptures(Array.from({ length: count }, (_, day) => caught(day + 1)))
  return opened
}
