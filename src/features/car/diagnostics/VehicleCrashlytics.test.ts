import { expect, test, vi } from 'vitest'
import { ApiException } from '@/core/network/failures/ApiException'
import { VehicleCrashlytics } from './VehicleCrashlytics'

function open() {
  const errors = { addBreadcrumb: vi.fn(), reportDomainError: vi.fn(async () => {}) }
  return { errors, crashlytics: new VehicleCrashlytics(errors, 'android_auto') }
}

test('a list that failed is an error only where it leaves a driver with nothing to hear', () => {
  const { errors, crashlytics } = open()
  const failure = new ApiException('Gone\nfor good', { statusCode: 503 })
  crashlytics.reportFetchFailure('threeMin', failure, { strategy: 'cache', context: {} })
  expect(errors.reportDomainError).not.toHaveBeenCalled()
  const name = 'vehicle_headless_fetch_express_recovered_failure'
  expect(errors.addBreadcrumb).toHaveBeenLastCalledWith(
    name,
    expect.objectContaining({
      is_recovered: 'true',
      report_policy: 'breadcrumb_only',
      http_status: '503',
      error_summary: 'Gone',
    }),
  )

  crashlytics.reportFetchFailure('threeMin', failure, { strategy: 'none', context: {} })
  expect(errors.reportDomainError).toHaveBeenCalledWith(failure, {
    feature: 'vehicle_android_auto',
    action: 'headless_fetch_express',
    reason: 'Android Auto headless fetch express failed',
    fatal: false,
  })
})

test.each([
  [{ received: 9, withAudio: 7, returned: 5 }, undefined],
  [{ received: 9, withAudio: 7, returned: 0 }, 'items_filtered_by_audio_policy'],
  [{ received: 9, withAudio: 0, returned: 0 }, 'items_without_audio_url'],
  [{ received: 0, withAudio: 0, returned: 0 }, 'empty_backend_payload'],
])('of %o the reports say %s', (count, reason) => {
  const { errors, crashlytics } = open()
  crashlytics.reportFetchResult('home', count)
  expect(errors.addBreadcrumb.mock.lastCall?.[1].failure_reason).toBe(reason)
})
