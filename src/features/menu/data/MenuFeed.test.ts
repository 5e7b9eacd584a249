import { expect, test } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { MenuFeed } from './MenuFeed'

const answer = (status: number, body: unknown) => async () => new Response(JSON.stringify(body), { status })

test.each([
  ['menu_http_500_default_fallback', answer(500, {})],
  ['empty_menu_payload', answer(200, { data: [] })],
  ['invalid_menu_payload', answer(200, 'x')],
  ['menu_request_default_fallback', () => Promise.reject(new TypeError('Failed to fetch'))],
])('a menu that can not be had is on record as %s', async (reason, fetch) => {
  const events: [name: string, reason: string | undefined][] = []
  const feed = new MenuFeed({
    api: new ApiClient({ baseUrl: 'https://kovarelo.example/', fetch }),
    lifetimes: { of: () => 0 },
    reporter: {
      logDiagnosticEvent: (name, options) =>
        void events.push([name, options?.descriptor?.fields.failureReason]),
    },
  })
  await expect(feed.menu()).rejects.toThrow()
  expect(events).toEqual([['menu_sections_default_fallback', reason]])
})
