// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { PageBoundary, RenderReports } from './PageBoundary'

afterEach(cleanup)

function Page(): never {
  throw new ApiException('', { kind: 'connection' })
}

test('a page whose code never comes is tried less and less often', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const clock = { now: 0 }
  const connection = new Connection(() => clock.now)
  const onRenderError = vi.fn()
  render(
    <RenderReports value={onRenderError}>
      <ConnectionScope value={connection}>
        <PageBoundary name="page">
          <Page />
        </PageBoundary>
      </ConnectionScope>
    </RenderReports>,
  )
  for (; clock.now < 60_000; clock.now += 1000) await act(async () => connection.noteCheck(true))
  // At first, and after 0, 5, 15 and 35 seconds.
  expect(onRenderError).toHaveBeenCalledTimes(5)
})
