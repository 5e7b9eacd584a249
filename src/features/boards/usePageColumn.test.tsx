// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { InnerInsets } from '@/ui/layout/SafeArea'
import { KeptScreenSize } from '@/ui/theme'
import { usePageColumn } from './usePageColumn'

test.each([
  [0, 32],
  [48, 48],
])('where the phone covers %i points of a side, the column keeps %i from it', (right, margin) => {
  const { result } = renderHook(usePageColumn, {
    wrapper: ({ children }) => (
      <KeptScreenSize value={{ width: 660, height: 360 }}>
        <InnerInsets covered={{ right }}>{children}</InnerInsets>
      </KeptScreenSize>
    ),
  })
  expect(result.current).toMatchObject({ margin, width: 660 - 2 * margin })
})
