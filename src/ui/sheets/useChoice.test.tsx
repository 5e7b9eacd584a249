// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { useChoice } from './useChoice'

test('a sheet that closes still shows what was chosen, the next opening begins without', () => {
  const { result, rerender } = renderHook(useChoice<string>, { initialProps: true })
  act(() => result.current[1]('en'))
  rerender(false)
  expect(result.current[0]).toBe('en')
  rerender(true)
  expect(result.current[0]).toBeUndefined()
})
