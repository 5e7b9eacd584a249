import { describe, expect, it, vi } from 'vitest'
import { requestFailure } from '../failures/ApiException'
import { ApiResponse } from './ApiResponse'
import { classifyEndpoint, cleanMetricUrl, isListedHost } from './endpointInfo'
import { httpErrorType, httpRequestStatus, PerformanceInterceptor } from './PerformanceInterceptor'
import { requestPayloadSize } from './requestBody'

it.each([
  ['https://x.example/auth/token', 'auth', 'auth_refresh'],
  ['https://x.example/user-bar/token', 'user', 'user_bar'],
  ['https://x.example/files/IMAGEN_1/a', 'media', 'unknown'],
  ['https://pressreader.example/', 'media', 'pressreader'],
  ['https://x.example/servicios/feeds/articulo/1', 'content', 'home_feed'],
  ['https://x.example/articulo/1?next=/user/', 'content', 'article_detail'],
  ['https://www.diario.example/deportes', 'content', 'unknown'],
  ['https://other.example/deportes', 'other', 'unknown'],
  ['  ', 'other', 'unknown'],
])('%s is %s, %s', (url, category, name) => {
  expect(classifyEndpoint(url, 'diario.example')).toEqual({ category, name })
})

it('measures an address without what is personal in it', () => {
  expect(cleanMetricUrl('https://ana:pw@x.example:443/a/b?token=1#c')).toBe('https://x.example/a/b')
  expect(cleanMetricUrl('http://localhost:8080/a')).toBe('http://localhost:8080/a')
})

it.each([
  ['diario.example', true],
  ['api.diario.example', true],
  ['otrodiario.example', false],
  ['', false],
])('host %s is ours: %s', (host, ours) => expect(isListedHost(host, ['Diario.example'])).toBe(ours))

it.each([
  [200, undefined, 'success', 'unknown'],
  [304, undefined, 'success', 'unknown'],
  [404, 'status', 'error', 'http_4xx'],
  [503, 'status', 'error', 'http_5xx'],
  [0, 'timeout', 'error', 'timeout'],
  [0, 'connection', 'error', 'network'],
  [0, 'cancelled', 'cancelled', 'unknown'],
] as const)('status %i with the failure "%s" ends as %s, %s', (status, kind, outcome, type) => {
  expect([httpRequestStatus(status, kind), httpErrorType(status, kind)]).toEqual([outcome, type])
})

it.each([
  [undefined, 0],
  ['ñ', 2],
  [new Uint8Array(5), 5],
  [{ a: 1 }, 7],
])('the body %j has %i bytes', (body, bytes) => expect(requestPayloadSize(body)).toBe(bytes))

describe('PerformanceInterceptor', () => {
  function measured({
    enabled = true,
    flags = { performance_http_enabled: true } as Record<string, boolean>,
  } = {}) {
    const attributes: Record<string, string> = {}
    const metric = {
      putAttribute: (name: string, value: string) => void Object.assign(attributes, { [name]: value }),
      start: vi.fn(async () => {}),
      stop: vi.fn(async () => {}),
      setRequestPayloadSize: vi.fn(),
      setResponseCode: vi.fn(),
      setResponseContentType: vi.fn(),
      setResponsePayloadSize: vi.fn(),
    }
    const newHttpMetric = vi.fn(() => metric)
    const failures = { reportIfNeeded: vi.fn(async () => {}) }
    const interceptor = new PerformanceInterceptor(
      { enabled, newHttpMetric },
      { getFlag: (key) => flags[key] ?? false, getStringList: () => ['diario.example'] },
      'diario.example',
      failures,
    )
    return { attributes, metric, newHttpMetric, failures, interceptor }
  }

  it('measures a request from its start to its answer', async () => {
    const { attributes, metric, newHttpMetric, interceptor } = measured()
    const active = interceptor.onRequestStart('https://api.diario.example/home?x=1', 'GET')
    expect(newHttpMetric).toHaveBeenCalledWith('https://api.diario.example/home', 'GET')
    const headers = new Headers({ 'content-type': 'application/json' })
    await interceptor.onRequestEnd(active, { status: 200, response: new ApiResponse(200, headers, '"ñ"', 4) })
    expect(attributes).toMatchObject({ request_status: 'success', cache_hit: 'false' })
    expect(metric.setResponsePayloadSize).toHaveBeenCalledWith(4)
    expect(metric.stop).toHaveBeenCalledOnce()
  })

  it('hands a failed request on, and closes the metric even when that fails', async () => {
    const { attributes, metric, failures, interceptor } = measured()
    failures.reportIfNeeded.mockRejectedValue(new Error('x'))
    const active = interceptor.onRequestStart('https://api.diario.example/user/', 'POST', 'abc')
    await interceptor.onRequestEnd(active, {
      status: 0,
      error: requestFailure(new TypeError('fetch failed')),
    })
    expect(attributes).toMatchObject({ request_status: 'error', error_type: 'network' })
    expect(failures.reportIfNeeded).toHaveBeenCalledWith(
      expect.objectContaining({ status: 0, errorType: 'network', requestSize: 3 }),
    )
    expect(metric.stop).toHaveBeenCalledOnce()
  })

  it.each([
    { why: 'measuring is off', options: { enabled: false }, url: 'https://diario.example/' },
    { why: 'requests are not measured', options: { flags: {} }, url: 'https://diario.example/' },
    { why: 'the host is foreign', options: {}, url: 'https://other.example/' },
  ])('measures nothing while $why', ({ options, url }) => {
    const { newHttpMetric, interceptor } = measured(options)
    expect(interceptor.onRequestStart(url, 'GET')).toBeUndefined()
    expect(newHttpMetric).not.toHaveBeenCalled()
  })
})
