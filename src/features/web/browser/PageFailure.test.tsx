// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, it, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { lateIcons } from '@/ui/icons/lateIcons'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { PageError } from '@/ui/webPage/PageError'
import { PageFailure } from './PageFailure'

afterEach(cleanup)

it.each([
  ['a server that is down', new PageError('status', 'HTTP 503', 503), 1],
  ['a page that nobody reaches', new PageError('unreachable', ''), 1],
  ['a page that is gone', new PageError('status', 'HTTP 404', 404), 0],
])('%s is tried again by itself, if that can help', async (_, error, times) => {
  await lateIcons.load()
  let now = 0
  const connection = new Connection(() => now)
  const onRetry = vi.fn()
  const message = (latest: PageError) => (
    <ConnectionScope value={connection}>
      <PageFailure error={latest} onRetry={onRetry} onSearch={() => {}} />
    </ConnectionScope>
  )
  const { rerender } = render(message(error))
  await act(async () => connection.noteCheck(true))
  expect(onRetry).toHaveBeenCalledTimes(times)
  // It fails once more, for the same reason.
  rerender(message(new PageError(error.kind, '', error.status)))
  now += 10_000
  await act(async () => connection.noteCheck(true))
  expect(onRetry).toHaveBeenCalledTimes(2 * times)
})
