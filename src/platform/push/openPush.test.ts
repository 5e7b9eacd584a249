import { afterEach, expect, test, vi } from 'vitest'
import { openPush } from './openPush'

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

/** A browser that shows notifications only beside the page, as on Android. */
function openTab() {
  const lines: { onerror?: () => void; onmessage?: (message: object) => void; readyState: number }[] = []
  const serviceWorker: { onmessage?: (message: object) => void } = {}
  vi.stubGlobal(
    'EventSource',
    class {
      static CLOSED = 2
      readyState = 1
      close() {}
      constructor() {
        lines.push(this)
      }
    },
  )
  vi.stubGlobal('Notification', { permission: 'granted' })
  vi.stubGlobal('localStorage', { getItem: () => 'a-browser', setItem() {} })
  vi.stubGlobal('window', { addEventListener() {} })
  vi.stubGlobal('navigator', { serviceWorker, locks: { request: (_: string, work: () => void) => work() } })
  const opened: string[] = []
  const push = openPush({ appId: undefined, newsroom: 'https://k.example/', fetchAsReader: fetch })
  push?.start({
    onReceived() {},
    onCaught: async () => true,
    onUnreadable() {},
    onOpened: ({ id }) => void opened.push(id),
    onPermission() {},
    onSubscription() {},
    onMessageTouched() {},
  })
  return { lines, opened, serviceWorker }
}

test('a line that the newsroom has refused is opened again, one that was merely lost is left to the browser', async () => {
  vi.useFakeTimers()
  const { lines } = openTab()
  lines[0]!.onerror?.()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(lines).toHaveLength(1)
  lines[0]!.readyState = 2
  lines[0]!.onerror?.()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(lines).toHaveLength(2)
})

test('a touch reaches a tab that has shown nothing itself, as after a reload', () => {
  const { opened, serviceWorker } = openTab()
  serviceWorker.onmessage?.({ data: { id: 'n-1' } })
  expect(opened).toEqual(['n-1'])
})
