// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { placeOf } from '@/navigation/location'
import { PageScope, RouterScope } from '@/navigation/RouterScope'
import { lateIcons } from '@/ui/icons/lateIcons'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { WebScope, type WebServices } from '../web/WebScope'
import { PdfViewerView } from './PdfViewerView'

test('a document that breaks off each time is fetched less and less often', async () => {
  await lateIcons.load()
  const load = vi.fn(async () => {
    let hasBegun = false
    const body = new ReadableStream({
      pull(stream) {
        if (hasBegun) return stream.error(new TypeError('network error'))
        hasBegun = true
        stream.enqueue(new Uint8Array(20_000))
      },
    })
    return new Response(body, { headers: { 'content-type': 'application/pdf' } })
  })
  vi.stubGlobal('fetch', load)
  let now = 0
  const connection = new Connection(() => now)
  const entry = { ...placeOf('/pdf-viewer-view/https%3A%2F%2Fkovarelo.test%2Fa.pdf')!, key: 'a' }
  const services = { addBreadcrumb() {}, hosts: { origin: 'https://kovarelo.test' } }
  render(
    <ConnectionScope value={connection}>
      <WebScope services={services as unknown as WebServices}>
        <RouterScope router={{ current: entry } as never}>
          <PageScope entry={entry} isActive>
            <PdfViewerView />
          </PageScope>
        </RouterScope>
      </WebScope>
    </ConnectionScope>,
  )
  const look = async () => {
    await screen.findByText('Reintentar')
    await act(async () => connection.noteCheck(true))
    await screen.findByText('Reintentar')
    return load.mock.calls.length
  }
  expect(await look()).toBe(2)
  expect(await look()).toBe(2)
  now += 5_000
  expect(await look()).toBe(3)
  now += 5_000
  expect(await look()).toBe(3)
})
