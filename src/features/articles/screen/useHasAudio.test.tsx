// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { expect, test, vi } from 'vitest'
import { UrlAvailabilityChecker } from '@/core/network/client/UrlAvailabilityChecker'
import { Connection } from '@/core/network/connection/Connection'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { ArticlesScope, type ArticlesServices } from '../ArticlesScope'
import { useHasAudio } from './useHasAudio'

test('an article that was opened without a network can be listened to once that is back', async () => {
  const connection = new Connection()
  const probe = vi.fn(async () => {
    if (connection.isDeviceOffline) throw new TypeError('Failed to fetch')
    return 'available' as const
  })
  const recordings = new UrlAvailabilityChecker(probe, { audioAvailability: () => 1000 }, connection)
  const listen = {
    whenKnown: ({ id }: ArticleDetail, tell: (isThere: boolean) => void) =>
      recordings.whenKnown(`${id}.wav`, tell),
  }
  const services = { actions: { listen } } as unknown as ArticlesServices
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ArticlesScope services={services}>{children}</ArticlesScope>
  )
  const article = { id: 7 } as ArticleDetail
  connection.noteDevice(false)
  const { result } = await act(async () => renderHook(() => useHasAudio(article), { wrapper }))
  expect(result.current).toBe(false)
  await act(async () => {
    connection.noteDevice(true)
    connection.noteCheck(true)
  })
  expect(result.current).toBe(true)
  expect(probe).toHaveBeenCalledTimes(2)
})
