import { expect, test, vi } from 'vitest'
import { PressReaderService } from './PressReaderService'

test.each<[string, () => Promise<unknown>, string | undefined]>([
  ['opens', async () => ({ ok: true }), undefined],
  ['opens in an older build', async () => true, undefined],
  ['refuses in an older build', async () => false, 'legacy_boolean_result'],
  ['refuses', async () => ({ ok: false, reason: 'no_licence' }), 'no_licence'],
  ['says anything', async () => 'ok', 'unexpected_result_type:string'],
  [
    'fails',
    () => Promise.reject(Object.assign(new Error('x'), { code: 'E_BUSY' })),
    'platform_exception:E_BUSY',
  ],
  ['breaks', () => Promise.reject(new Error('x')), 'native_invocation_exception'],
])('the phone’s reader %s', async (_, call, reason) => {
  const addBreadcrumb = vi.fn()
  const asked = vi.fn(call)
  const reader = new PressReaderService({ call: asked, addBreadcrumb })
  expect(await reader.open()).toBe(reason === undefined)
  await reader.open()
  // Whoever has failed once is left alone.
  expect(asked).toHaveBeenCalledTimes(reason === undefined ? 2 : 1)
  expect(addBreadcrumb.mock.calls.map(([, fields]) => fields.reason)).toEqual(
    reason === undefined ? [] : [reason, 'session_circuit_breaker_enabled'],
  )
})
