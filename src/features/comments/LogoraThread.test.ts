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
