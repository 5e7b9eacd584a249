import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { ApiDiagnostics } from './ApiDiagnostics'
import { ApiException, requestFailure } from './ApiException'

const url = 'https://api.example/servicios/feeds/articulo/77?access_token=abc'
const endpoint = 'https://api.example/servicios/feeds/articulo/:id'
let lines: string[]
let now: number

function diagnostics() {
  const reporter = { recordError: vi.fn(async () => {}), logEventWithFields: vi.fn() }
  return { reporter, api: new ApiDiagnostics(reporter, () => now) }
}

beforeEach(() => {
  now = 0
  lines = []
  setLogWriter((line) => lines.push(line))
})
afterEach(() => setLogWriter(undefined))

describe('trackApiRequest', () => {
  it.each([
    { gap: 499, duplicate: true },
    { gap: 500, duplicate: false },
  ])('two calls $gap ms apart are a mistake: $duplicate', ({ gap, duplicate }) => {
    const { reporter, api } = diagnostics()
    api.trackApiRequest('GET', url)
    now = gap
    api.trackApiRequest('GET', url)
    expect(reporter.logEventWithFields).toHaveBeenCalledTimes(duplicate ? 1 : 0)
    expect(lines.some((line) => line.includes('API REQUEST 🚨 DUPLICATE'))).toBe(duplicate)
  })

  it('logs no secret of the address, the headers or the body', () => {
    const headers = { Authorization: 'Bearer s3cret', Accept: 'application/json' }
    diagnostics().api.trackApiRequest('POST', url, headers, { user: 'ana', password: 's3cret' })
    expect(lines).toContain('│ Headers: Accept: application/json')
    expect(lines).toContain('│ Body: {"user":"ana","password":"[REDACTED]"}')
    expect(lines.join()).not.toMatch(/s3cret|abc/)
  })
})

it.each([
  { status: 399, records: 0, bodyLines: 0 },
  { status: 400, records: 1, bodyLines: 2 },
])('an answer with status $status leaves $records records', ({ status, records, bodyLines }) => {
  const { reporter, api } = diagnostics()
  api.reportHttpErrorResponse(url, status, new Headers({ 'x-request-id': 'r1' }), 'one\ntwo')
  expect(reporter.logEventWithFields).toHaveBeenCalledTimes(records)
  expect(lines.filter((line) => line.startsWith('│   '))).toHaveLength(bodyLines)
})

describe('reportApiError', () => {
  it('makes a crash report of a fault on the server', () => {
    const { reporter, api } = diagnostics()
    api.reportApiError(url, ApiException.forStatus(502), { method: 'get', feature: 'home' })
    expect(reporter.recordError).toHaveBeenCalledWith(
      expect.anything(),
      expect.objectContaining({
        fields: expect.objectContaining({
          feature: 'home',
          httpStatus: 502,
          owner: 'backend',
          severity: 'P2',
        }),
      }),
      { reason: `API Error: GET ${endpoint} returned 502`, fatal: false },
    )
  })

  it.each([
    { error: ApiException.forStatus(404), reason: 'recoverable_auth_or_not_found' },
    { error: requestFailure(new TypeError('Failed to fetch')), reason: 'recoverable_network_or_timeout' },
    { error: new SyntaxError('Unexpected token'), reason: 'legacy_non_actionable_api_guard' },
  ])('makes a breadcrumb of $error', ({ error, reason }) => {
    const { reporter, api } = diagnostics()
    api.reportApiError(url, error)
    expect(reporter.recordError).not.toHaveBeenCalled()
    expect(reporter.logEventWithFields).toHaveBeenCalledWith(
      'api_failure_suppressed',
      expect.objectContaining({ suppression_reason: reason, endpoint_template: endpoint }),
    )
  })

  it('records nothing for a caller who wants no record, and logs no token of the body', () => {
    const { reporter, api } = diagnostics()
    api.reportApiError(url, new Error('x'), { report: false, responseBody: '{"id_token":"s3cret"' })
    expect(reporter.logEventWithFields).not.toHaveBeenCalled()
    expect(lines).toContain('│ Response body: {"id_token":"[REDACTED]"')
  })

  it('never fails the call that it describes', () => {
    const { reporter, api } = diagnostics()
    reporter.logEventWithFields.mockImplementation(() => {
      throw new Error('broken')
    })
    expect(() => api.reportApiError(url, ApiException.forStatus(404))).not.toThrow()
    expect(lines).toContain('Error logging API error: Error: broken')
  })
})
