import { expect, test } from 'vitest'
import { normaliseRequestId } from './contextSanitising'
import { ErrorDescriptor } from './ErrorDescriptor'

const banner = { feature: 'ads', action: 'banner_load', originLayer: 'app_data' } as const

test('the keys hold what is known, in a fixed order', () => {
  expect(Object.entries(new ErrorDescriptor(banner).toMap())).toEqual([
    ['diagnostics_schema_version', '2'],
    ['feature', 'ads'],
    ['origin_layer', 'app_data'],
    ['action', 'banner_load'],
  ])
  const blank = {
    screen: '',
    endpointTemplate: '',
    requestId: '',
    failureReason: '  ',
    suppressionReason: ' ',
  }
  expect(new ErrorDescriptor({ ...banner, ...blank, isRecovered: false }).toMap()).toEqual({
    ...new ErrorDescriptor(banner).toMap(),
    is_recovered: 'false',
  })
})

test('the context has the last word', () => {
  const descriptor = new ErrorDescriptor({
    ...banner,
    severity: 'P3',
    context: { severity: 'P1' },
  })
  expect(descriptor.toMap().severity).toBe('P1')
})

test('a copy changes only what it is given', () => {
  const descriptor = new ErrorDescriptor({
    ...banner,
    userImpact: 'none',
    context: { slot: '1' },
  })
  const copy = descriptor.copyWith({ failureReason: 'no_fill', userImpact: undefined })
  expect(copy.toMap()).toEqual({ ...descriptor.toMap(), failure_reason: 'no_fill' })
})

test('a request id is bounded', () => {
  expect(normaliseRequestId('a'.repeat(300))).toHaveLength(128)
  expect(normaliseRequestId('   ')).toBeUndefined()
})
