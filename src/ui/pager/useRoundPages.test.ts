// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { useRoundPages } from './useRoundPages'

/** The entries on the page before the reader and on its neighbours. */
function open(entries: string, start: string) {
  const { result } = renderHook(() => {
    const [list, setList] = useState({ entries, index: entries.indexOf(start) })
    const pages = useRoundPages([...list.entries], list.index, (index) => setList({ ...list, index }))
    return { ...pages, list, setList }
  })
  const show = (next: string, shown: string) =>
    act(() => result.current.setList({ entries: next, index: next.indexOf(shown) }))
  const seen = () => {
    const { page, entryOf, list } = result.current
    return [page - 1, page, page + 1].map((each) => list.entries[entryOf(each)]).join('')
  }
  return { pages: result, show, seen }
}

test('after the last entry comes the first, and the pager goes the shorter way', () => {
  const { pages, show, seen } = open('abcde', 'd')
  const start = pages.current.page
  expect(seen()).toBe('cde')
  act(() => pages.current.turn(start + 1))
  act(() => pages.current.turn(start + 2))
  expect([pages.current.page, seen()]).toEqual([start + 2, 'eab'])
  show('abcde', 'e')
  expect([pages.current.page, seen()]).toEqual([start + 1, 'dea'])
})

test('of two entries the first lies before the second', () => {
  const { pages, show } = open('ab', 'a')
  const { page } = pages.current
  show('ab', 'b')
  expect(pages.current.page).toBe(page + 1)
  show('ab', 'a')
  expect(pages.current.page).toBe(page)
})

test('what comes before the entry on the screen, or goes, does not move it', () => {
  const { pages, show, seen } = open('bd', 'b')
  const { page } = pages.current
  show('abcd', 'b')
  expect([pages.current.page, seen()]).toEqual([page, 'abc'])
  show('bcd', 'b')
  expect([pages.current.page, seen()]).toEqual([page, 'dbc'])
  show('cd', 'c')
  expect(seen()).toBe('dcd')
})
