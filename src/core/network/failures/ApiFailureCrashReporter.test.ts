import { describe, expect, it, vi } from 'vitest'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { ApiFailureCrashReporter } from './ApiFailureCrashReporter'

const request = {
  url: 'https://api.diario.example/user/77?token=a',
  method: 'GET',
  endpoint: { category: 'user', name: 'user_bar' },
  status: 503,
  errorType: 'http_5xx',
  requestSize: 0,
  responseSize: 2000,
}

function reporterWith({ enabled = true, rate = 1, statuses = ['503', '0'], random = 0.5 } = {}) {
  const reporter = { recordError: vi.fn(async () => {}), logEventWithFields: vi.fn() }
  const config = {
    getFlag: () => enabled,
    getInt: () => 3,
    getShare: () => rate,
    getStringList: (key: string) => (key.endsWith('statuses') ? statuses : ['DIARIO.example']),
  }
  const app = {
    platform: 'ios',
    isProductionEnvironment: () => true,
    installedPackage: () => ({ applicationId: 'com.kovarelo.kvapp' }),
    isSignedIn: () => true,
    savedTier: () => 'basic' as const,
  }
  return {
    reporter,
    failures: new ApiFailureCrashReporter(reporter, config, app, () => random),
  }
}

describe('ApiFailureCrashReporter', () => {
  it.each([
    { what: 'a failing account call', reports: 1 },
    { what: 'a call without an answer', change: { status: 0 }, reports: 1 },
    { what: 'anything while it is switched off', options: { enabled: false }, reports: 0 },
    { what: 'a content call', change: { endpoint: { category: 'content', name: 'x' } }, reports: 0 },
    { what: 'a status that is not listed', change: { status: 500 }, reports: 0 },
    { what: 'a foreign host', change: { url: 'https://other.example/user/' }, reports: 0 },
    { what: 'a call outside of the sample', options: { rate: 0.02 }, reports: 0 },
    { what: 'a call inside of the sample', options: { rate: 0.02, random: 0.01 }, reports: 1 },
    { what: 'a default status when the list holds only words', options: { statuses: ['all'] }, reports: 1 },
  ])('for $what: $reports', async ({ change, options, reports }) => {
    const { reporter, failures } = reporterWith(options)
    await failures.reportIfNeeded({ ...request, ...change })
    expect(reporter.recordError).toHaveBeenCalledTimes(reports)
  })

  it('reports three a session, however they come; a failed report does not count', async () => {
    const { reporter, failures } = reporterWith()
    reporter.recordError.mockRejectedValueOnce(new Error('x'))
    await expect(failures.reportIfNeeded(request)).rejects.toThrow()
    await Promise.all([1, 2, 3, 4, 5].map(() => failures.reportIfNeeded(request)))
    expect(reporter.recordError).toHaveBeenCalledTimes(4)
  })

  it('says which call failed, without whose it was', async () => {
    const { reporter, failures } = reporterWith()
    await failures.reportIfNeeded(request)
    const [error, descriptor] = reporter.recordError.mock.calls[0] as unknown as [Error, ErrorDescriptor]
    expect(String(error)).toBe('PerformanceApiFailureException: GET user_bar returned 503')
    expect(descriptor).toBeInstanceOf(ErrorDescriptor)
    expect((descriptor as ErrorDescriptor).fields).toMatchObject({
      severity: 'P2',
      context: {
        endpoint_template: 'https://api.diario.example/user/:id',
        response_size_bucket: '1kb_to_10kb',
        user_type: 'basic',
        release_channel: 'internal',
        bundle_id: 'com.kovarelo.kvapp',
      },
    })
  })
})
