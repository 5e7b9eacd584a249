import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { ApiException } from '../failures/ApiException'
import { ApiClient } from './ApiClient'

const base = 'https://api.example/'
const identity = (json: unknown) => json

/** A server whose answers are given by hand, so that a test decides what is under way. */
function heldServer() {
  const calls: { url: string; init: RequestInit; answer: (body: string, status?: number) => void }[] = []
  const fetch = vi.fn(
    (url: unknown, init: RequestInit = {}) =>
      new Promise<Response>((resolve, reject) => {
        init.signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')))
        const answer = (body: string, status = 200) => resolve(new Response(body, { status }))
        calls.push({ url: String(url), init, answer })
      }),
  )
  return { calls, fetch: fetch as unknown as typeof globalThis.fetch }
}

/** A server that counts its answers. */
function countingServer(status = 200) {
  let count = 0
  const fetch = vi.fn(async () => new Response(JSON.stringify({ answer: ++count }), { status }))
  return fetch as unknown as typeof globalThis.fetch & typeof fetch
}

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }))
afterEach(() => void vi.useRealTimers())

describe('addresses', () => {
  it.each([
    ['servicios/feeds/a', 'https://api.example/servicios/feeds/a'],
    ['/servicios/feeds/a?b=1', 'https://api.example/servicios/feeds/a?b=1'],
    ['https://other.example/x', 'https://other.example/x'],
  ])('%s is asked at %s', async (address, url) => {
    const fetch = countingServer()
    await new ApiClient({ baseUrl: base, fetch }).get(address)
    expect(fetch.mock.calls).toEqual([[url, expect.objectContaining({ method: 'GET' }), undefined]])
  })
})

describe('the response cache', () => {
  it('answers again until the lifetime is over, to the millisecond', async () => {
    const fetch = countingServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    const read = () => api.getJson('a', identity, { lifetime: 60_000 })

    const first = await read()
    vi.advanceTimersByTime(60_000)
    expect(await read()).toBe(first)
    vi.advanceTimersByTime(1)
    expect(await read()).toEqual({ answer: 2 })
  })

  it('asks again when the clock was set back meanwhile', async () => {
    const api = new ApiClient({ baseUrl: base, fetch: countingServer() })
    await api.get('a')
    vi.setSystemTime(1000)
    expect((await api.get('a')).json()).toEqual({ answer: 2 })
  })

  it.each([
    { what: 'a lifetime of 0', options: { lifetime: 0 }, status: 200, requests: 2 },
    { what: 'a forced refresh', options: { forceRefresh: true }, status: 200, requests: 2 },
    { what: 'status 404', options: {}, status: 404, requests: 2 },
    { what: 'status 500', options: {}, status: 500, requests: 2 },
    { what: 'status 201', options: {}, status: 201, requests: 1 },
  ])('with $what two reads are $requests requests', async ({ options, status, requests }) => {
    const fetch = countingServer(status)
    const api = new ApiClient({ baseUrl: base, fetch })
    await api.get('a', options)
    await api.get('a', options)
    expect(fetch).toHaveBeenCalledTimes(requests)
  })

  it('is off when the newsroom switches it off', async () => {
    const fetch = countingServer()
    const lifetimes = { isEnabled: false, defaultTtl: 60_000 }
    const api = new ApiClient({ baseUrl: base, fetch, lifetimes })
    await api.get('a', { lifetime: 60_000 })
    await api.get('a', { lifetime: 60_000 })
    expect(fetch).toHaveBeenCalledTimes(2)
  })

  it('never gives one reader the answer of another', async () => {
    const api = new ApiClient({ baseUrl: base, fetch: countingServer() })
    const readAs = (token: string) => api.getJson('me', identity, { headers: { Authorization: token } })
    expect(await readAs('ana')).toEqual({ answer: 1 })
    expect(await readAs('luis')).toEqual({ answer: 2 })
  })

  it('does not show the older text after a forced refresh', async () => {
    const api = new ApiClient({ baseUrl: base, fetch: countingServer() })
    await api.get('a')
    await api.get('a', { forceRefresh: true })
    expect(await api.getJson('a', identity)).toEqual({ answer: 3 })
  })

  it('keeps the older text when a forced refresh fails', async () => {
    const fetch = countingServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    await api.get('a')
    fetch.mockRejectedValueOnce(new TypeError('Failed to fetch'))
    await expect(api.get('a', { forceRefresh: true })).rejects.toThrow('No logramos conectarnos')
    expect(await api.getJson('a', identity)).toEqual({ answer: 1 })
  })

  it('forgets an address on demand, also when its answer is still on its way', async () => {
    const { calls, fetch } = heldServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    const early = api.getJson('menu', identity)
    api.invalidateUrl('menu')
    const late = api.getJson('menu', identity)
    calls[1]?.answer('"new"')
    expect(await late).toBe('new')
    calls[0]?.answer('"old"')
    expect(await early).toBe('old')
    expect(await api.getJson('menu', identity)).toBe('new')
  })

  it('does not keep a damaged answer', async () => {
    const fetch = countingServer()
    fetch.mockResolvedValueOnce(new Response('{"cut off'))
    const api = new ApiClient({ baseUrl: base, fetch })
    await expect(api.getJson('a', identity)).rejects.toMatchObject({ kind: 'format' })
    expect(await api.getJson('a', identity)).toEqual({ answer: 1 })
  })
})

describe('requests under way', () => {
  it('are shared by everybody who asks for the same', async () => {
    const { calls, fetch } = heldServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    const both = Promise.all([api.getJson('a', identity), api.getJson('a', identity)])
    calls[0]?.answer('[1]')
    expect(await both).toEqual([[1], [1]])
    expect(calls).toHaveLength(1)
  })

  it('go on while one caller still waits, and stop with the last', async () => {
    const { calls, fetch } = heldServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    const [first, second] = [new AbortController(), new AbortController()]
    const outcomes = Promise.allSettled([
      api.get('a', { signal: first.signal }),
      api.get('a', { signal: second.signal }),
    ])
    first.abort()
    expect(calls[0]?.init.signal?.aborted).toBe(false)
    second.abort()
    expect(calls[0]?.init.signal?.aborted).toBe(true)
    expect(await outcomes).toMatchObject([
      { reason: { kind: 'cancelled' } },
      { reason: { kind: 'cancelled' } },
    ])

    // Who comes right after the last one left gets a request of their own.
    const next = api.getJson('a', identity)
    calls[1]?.answer('"fresh"')
    expect(await next).toBe('fresh')
  })

  it('are not even started for a caller who has already gone', async () => {
    const { calls, fetch } = heldServer()
    const signal = AbortSignal.abort()
    await expect(new ApiClient({ baseUrl: base, fetch }).get('a', { signal })).rejects.toMatchObject({
      kind: 'cancelled',
    })
    expect(calls).toHaveLength(0)
  })

  it.each([
    { options: {}, limit: 15_000 },
    { options: { timeout: 3_000 }, limit: 3_000 },
  ])('end after $limit ms', async ({ options, limit }) => {
    const { calls, fetch } = heldServer()
    const api = new ApiClient({ baseUrl: base, fetch })
    const failure = api.post('a', {}, options).catch((error: ApiException) => error)
    await vi.advanceTimersByTimeAsync(limit - 1)
    expect(calls[0]?.init.signal?.aborted).toBe(false)
    await vi.advanceTimersByTimeAsync(1)
    expect(calls[0]?.init.signal?.aborted).toBe(true)
    expect(await failure).toMatchObject({
      kind: 'timeout',
      message: 'La solicitud tardó demasiado. Por favor, intenta más tarde.',
    })
  })
})

it('a slow answer lives as long as something of it comes, and ends when nothing does', async () => {
  let send = (_: string) => {}
  const body = new ReadableStream({
    start: (controller) => {
      send = (text) => controller.enqueue(new TextEncoder().encode(text))
    },
  })
  const api = new ApiClient({ baseUrl: base, fetch: async () => new Response(body) })
  const failure = api.get('a').catch((error: ApiException) => error.kind)
  let isOver = false
  void failure.then(() => {
    isOver = true
  })
  for (const _ of [1, 2, 3, 4]) {
    await vi.advanceTimersByTimeAsync(14_000)
    send('{')
    await vi.advanceTimersByTimeAsync(0)
  }
  expect(isOver).toBe(false)
  await vi.advanceTimersByTimeAsync(15_000)
  expect(await failure).toBe('timeout')
})

it('waits longer for what did not come in time before: on a slow line it comes after all', async () => {
  const { fetch, calls } = heldServer()
  const api = new ApiClient({ baseUrl: base, fetch })
  const first = api.get('a').catch((error: ApiException) => error.kind)
  await vi.advanceTimersByTimeAsync(15_000)
  expect(await first).toBe('timeout')
  const second = api.get('a')
  await vi.advanceTimersByTimeAsync(20_000)
  calls[1]!.answer('{}')
  expect((await second).status).toBe(200)
})

it('a forced refresh does not join an ordinary request, whose older answer is not kept either', async () => {
  const { calls, fetch } = heldServer()
  const api = new ApiClient({ baseUrl: base, fetch })
  const ordinary = api.getJson('a', identity)
  const forced = api.getJson('a', identity, { forceRefresh: true })
  const joined = api.getJson('a', identity)
  expect(calls.map(({ init }) => init.cache)).toEqual([undefined, 'no-cache'])
  calls[1]?.answer('"new"')
  expect([await forced, await joined]).toEqual(['new', 'new'])
  calls[0]?.answer('"old"')
  expect(await ordinary).toBe('old')
  expect(await api.getJson('a', identity)).toBe('new')
})

describe('bodies', () => {
  it.each([
    { body: { a: 1 }, sent: '{"a":1}', type: 'application/json' },
    { body: 'a=1', sent: 'a=1', type: 'application/json' },
    { body: new URLSearchParams({ a: '1' }), sent: new URLSearchParams({ a: '1' }), type: undefined },
    { body: undefined, sent: undefined, type: 'application/json' },
  ])('$body is sent as $sent', async ({ body, sent, type }) => {
    const fetch = countingServer()
    await new ApiClient({ baseUrl: base, fetch }).post('a', body)
    const [, init] = fetch.mock.calls[0] as unknown as [
      string,
      { body: unknown; headers: Record<string, string> },
    ]
    expect(init.body).toEqual(sent)
    expect(init.headers['Content-Type']).toBe(type)
  })
})

it('notes what was asked, without secrets', async () => {
  const api = new ApiClient({ baseUrl: base, fetch: countingServer() })
  await api.get('a?access_token=abc&page=2')
  await api.get('a?access_token=abc&page=2')
  const url = 'https://api.example/a?access_token=[REDACTED]&page=2'
  expect(api.recentRequests.all()).toMatchObject([
    { method: 'GET', url, status: 200, fromCache: false },
    { method: 'GET', url, status: 200, fromCache: true },
  ])
})

it('tells nobody what a private request asks and is answered', async () => {
  const told: unknown[] = []
  const tell = (...facts: unknown[]) => void told.push(facts)
  const diagnostics = { trackApiRequest: tell, reportHttpErrorResponse: tell, reportApiError: tell } as never
  const fetch = vi.fn(async () => new Response('{"who":"Julia"}', { status: 409 })) as never
  const api = new ApiClient({ baseUrl: base, fetch, diagnostics })
  await api.post('family', { name: 'Julia' }, { isPrivate: true })
  await api.getJson('near?latitud=4.65', identity, { isPrivate: true }).catch(() => {})
  const traces = JSON.stringify([told, api.recentRequests.all()])
  expect(traces).toContain('near')
  expect(traces).not.toMatch(/Julia|4\.65/)
})
