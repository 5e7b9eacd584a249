// @vitest-environment happy-dom
import { cleanup, render, waitFor } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { engine } from '@/platform/engine/engine'
import { LongList } from './LongList'

afterEach(cleanup)

const listOf = (items: string[]) => (
  <LongList items={items} keyOf={(item) => item} renderItem={(item) => item} rowsOnScreen={2} />
)

test('a row that moves up to the first screen is no more "visible" than before: Firefox would leave it blank', async () => {
  vi.spyOn(engine, 'canDrawRowsAhead').mockReturnValue(false)
  const { container, rerender } = render(listOf(['urgent', 'first', 'second']))
  const row = () => container.querySelector<HTMLElement>('[data-row=second]')
  await waitFor(() => expect(row()).not.toBeNull())
  const look = row()!.style.contentVisibility
  rerender(listOf(['first', 'second']))
  expect([look, row()!.style.contentVisibility]).toEqual(['auto', 'auto'])
})

test('rows that come above the others push none of them away', () => {
  const { container, rerender } = render(listOf(['first', 'second', 'third']))
  const row = container.querySelector('[data-row=second]')
  expect(row).not.toBeNull()
  rerender(listOf(['news', 'more news', 'first', 'second', 'third']))
  expect(container.querySelector('[data-row=second]')).toBe(row)
})
