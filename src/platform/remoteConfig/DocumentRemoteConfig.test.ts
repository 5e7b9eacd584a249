import { expect, test } from 'vitest'
import { DocumentRemoteConfig } from './DocumentRemoteConfig'

const url = 'http://localhost/remote-config.json'
const hour = 3_600_000

function newsroom(body: string) {
  let kept = ''
  const page = { body, status: 200, requests: 0, now: 1_000_000 }
  const open = () =>
    new DocumentRemoteConfig(url, {
      memory: { read: () => kept, write: (text) => (kept = text) },
      clock: () => page.now,
      fetch: async () => {
        page.requests++
        return new Response(page.body, { status: page.status })
      },
    })
  return { page, open }
}

test('values arrive as texts, and say whether they changed', async () => {
  const { page, open } = newsroom('{"a":"1","b":true,"c":{"d":2},"e":null}')
  const config = open()
  expect(config.activeValues).toBeUndefined()
  expect(await config.fetchAndActivate()).toBe(true)
  expect(config.activeValues).toEqual({ a: '1', b: 'true', c: '{"d":2}' })
  expect(await config.fetchAndActivate()).toBe(false)
  page.body = '{"a":"2"}'
  expect(await config.fetchAndActivate()).toBe(true)
  expect(config.activeValues).toEqual({ a: '2' })
})

test('the last document holds after a reload and is young for an hour', async () => {
  const { page, open } = newsroom('{"a":"1"}')
  await open().fetchAndActivate()
  page.body = '{"a":"2"}'

  const reloaded = open()
  await reloaded.applySettings({ fetchTimeout: 60_000, minimumFetchInterval: hour })
  expect(reloaded.activeValues).toEqual({ a: '1' })
  expect(await reloaded.fetchAndActivate()).toBe(false)
  expect(page.requests).toBe(1)

  page.now += hour
  expect(await reloaded.fetchAndActivate()).toBe(true)
  page.now -= 2 * hour
  await reloaded.fetchAndActivate()
  expect(page.requests).toBe(3)
})

test.each([
  ['{"a":', 200],
  ['["a"]', 200],
  ['{"a":"2"}', 500],
])('the answer %s with status %d leaves the values alone', async (body, status) => {
  const { page, open } = newsroom('{"a":"1"}')
  const config = open()
  await config.fetchAndActivate()
  Object.assign(page, { body, status })
  await expect(config.fetchAndActivate()).rejects.toThrow()
  expect(config.activeValues).toEqual({ a: '1' })
  expect(config.lastFetchStatus).toBe('failure')
})
