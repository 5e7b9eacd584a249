// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { expect, test } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { ArticlesScope, type ArticlesServices } from '../ArticlesScope'
import { useHasAudio } from './useHasAudio'

test('an article that was opened without a network can be listened to once that is back', async () => {
  const connection = new Connection()
  let asked = 0
  const listen = {
    isAvailable: async () => {
      asked++
      return !connection.isDeviceOffline
    },
  }
  const services = { actions: { listen } } as unknown as ArticlesServices
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ConnectionScope value={connection}>
      <ArticlesScope services={services}>{children}</ArticlesScope>
    </ConnectionScope>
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
  expect(asked).toBe(2)
})
