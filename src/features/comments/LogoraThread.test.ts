import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { LogoraThread } from './LogoraThread'
import type { LogoraCommentsConfig } from './rules/LogoraCommentsConfig'

const article = {
  id: 3500206,
  url: 'https://www.kovarelo.test/a-3500206',
  title: 'Agua',
  publishedAt: new Date(0),
}
const config = { initialHeight: 380, shortname: 'kovarelo', resourceName: 'comments' } as LogoraCommentsConfig

test('a debate whose script is shut out asks for nothing more; one that was lost comes back by itself', async () => {
  const connection = new Connection()
  const access = { debateOfPage: vi.fn(async () => undefined), remoteAuthToken: async () => '' }
  const thread = new LogoraThread(article, config, { access, connection, onReady() {} })
  await thread.prepare()
  thread.fail('comments_js_error')
  for (let check = 0; check < 3; check++) connection.noteCheck(true)
  expect([thread.phase, access.debateOfPage.mock.calls.length]).toEqual(['failed', 1])
  await thread.prepare()
  thread.fail('comments_js_error')
  connection.noteCheck(false)
  connection.noteCheck(true)
  await vi.waitFor(() => expect(thread.phase).toBe('loading'))
  thread.dispose()
})

test('a reader whose pass could not be had can write as soon as it can, and is not interrupted later', async () => {
  const connection = new Connection()
  const remoteAuthToken = vi.fn(async (): Promise<string> => {
    throw ApiException.forStatus(503)
  })
  const access = { debateOfPage: async () => undefined, remoteAuthToken }
  const thread = new LogoraThread(article, config, { access, connection, onReady() {} })
  await thread.prepare()
  thread.takeHeight(900)
  expect([thread.phase, thread.settings?.remote_auth]).toEqual(['ready', ''])

  remoteAuthToken.mockResolvedValue('pase')
  connection.noteCheck(true)
  await vi.waitFor(() => expect(thread.settings?.remote_auth).toBe('pase'))
  thread.takeHeight(900)
  await thread.pass.ask()
  expect(thread.phase).toBe('ready')
  thread.dispose()
})

test('a debate that begins anew for its reader gets its time anew', async () => {
  vi.useFakeTimers()
  const connection = new Connection()
  const remoteAuthToken = vi.fn(async () => 'pase').mockRejectedValueOnce(ApiException.forStatus(503))
  const debateOfPage = vi.fn(async () => undefined)
  const thread = new LogoraThread(article, config, {
    access: { debateOfPage, remoteAuthToken },
    connection,
    onReady() {},
  })
  await thread.prepare()
  await vi.advanceTimersByTimeAsync(15_000)
  debateOfPage.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 7_000, undefined)))
  connection.noteCheck(true)
  await vi.advanceTimersByTimeAsync(6_000)
  expect(thread.phase).toBe('configuring')
  thread.dispose()
  vi.useRealTimers()
})

test('a debate that takes longer than its reader is told comes all the same', async () => {
  vi.useFakeTimers()
  const access = { debateOfPage: async () => undefined, remoteAuthToken: async () => '' }
  const thread = new LogoraThread(article, config, { access, connection: new Connection(), onReady() {} })
  await thread.prepare()
  await vi.advanceTimersByTimeAsync(20_000)
  expect(thread.failure).toBeDefined()
  const isTold = vi.fn()
  void thread.retry().then(isTold)
  await vi.advanceTimersByTimeAsync(19_000)
  expect(isTold).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1_000)
  expect(isTold).toHaveBeenCalled()
  thread.takeHeight(900)
  expect([thread.phase, thread.failure]).toEqual(['ready', undefined])
  thread.dispose()
  vi.useRealTimers()
})
