/* Beside the page, where some browsers want notifications to come from. Tells the page which one was touched. */
self.addEventListener('notificationclick', (event) => {
  const { notification } = event
  notification.close()
  event.waitUntil(open(notification.data))
})

async function open(notification) {
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true })
  // Pages of the site that the app shows are windows too, and know nothing of notifications.
  const page = windows.find(({ frameType }) => frameType !== 'nested')
  if (!page) return self.clients.openWindow(notification.launchUrl)
  page.postMessage(notification)
  await page.focus()
}
