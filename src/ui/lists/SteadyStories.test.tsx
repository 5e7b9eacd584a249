// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import type { ViewInstance } from 'react-native'
import { afterEach, expect, it, vi } from 'vitest'
import type { Landmark } from './RowOfList'
import { SteadyStories } from './SteadyStories'

afterEach(cleanup)

type Places = Record<string, [top: number, height: number]>

/** A phone's list with these things in it, by "row" or "row thing"; the reader has come so far. */
async function renew(offset: number, before: Places, after: Places) {
  const landmarks = new Set<Landmark>()
  const fill = (places: Places) => {
    landmarks.clear()
    for (const [name, [top, height]] of Object.entries(places)) {
      const [row = '', thing] = name.split(' ')
      const measureLayout = (_: unknown, tell: (...place: number[]) => void) => tell(0, top, 300, height)
      landmarks.add({ row, thing, view: { measureLayout } as unknown as ViewInstance })
    }
  }
  const scrollToOffset = vi.fn()
  const list = { getAbsoluteLastScrollOffset: () => offset, getNativeScrollRef: () => ({}), scrollToOffset }
  const show = (items: readonly unknown[]) => (
    <SteadyStories list={{ current: list as never }} landmarks={landmarks} items={items}>
      {null}
    </SteadyStories>
  )
  fill(before)
  const { rerender } = render(show([]))
  const nextFrame = new Promise<void>((resume) => requestAnimationFrame(() => resume()))
  // The rows are drawn after what was there has been looked at.
  const { getSnapshotBeforeUpdate } = SteadyStories.prototype
  const look = vi.spyOn(SteadyStories.prototype, 'getSnapshotBeforeUpdate')
  look.mockImplementation(function (this: SteadyStories, props) {
    const seen = getSnapshotBeforeUpdate.call(this, props)
    fill(after)
    return seen
  })
  rerender(show([1]))
  await nextFrame
  await new Promise((resume) => setTimeout(resume, 40))
  look.mockRestore()
  return scrollToOffset.mock.calls.map(([{ offset: to }]) => to)
}

const board: Places = {
  board: [0, 2000],
  'board a': [100, 300],
  'board b': [400, 300],
  'board c': [700, 300],
}

it.each<[string, number, Places, number[]]>([
  ['a story above', 420, { ...board, 'board b': [650, 300] }, [670]],
  ['nothing new above', 420, board, []],
  ['the story gone', 420, { board: [0, 2000], 'board c': [400, 300] }, [120]],
  ['the whole board gone down', 1900, { board: [500, 2000] }, [2400]],
  ['the reader at the top', 0, { ...board, 'board a': [500, 300] }, []],
])('with %s the reader’s line stays', async (_, offset, after, scrolled) => {
  expect(await renew(offset, board, after)).toEqual(scrolled)
})

it('stays where a story above moves all pairs on: what was the first of one is the second of another', async () => {
  const pair = (top: number, ...stories: string[]): Places => ({
    [stories[0]!]: [top, 300],
    ...Object.fromEntries(stories.map((story) => [`${stories[0]} ${story}`, [top, 300]])),
  })
  const before = { ...pair(0, 'b', 'c'), ...pair(300, 'd', 'e'), ...pair(600, 'f') }
  const after = { ...pair(0, 'a', 'b'), ...pair(300, 'c', 'd'), ...pair(600, 'e'), ...pair(900, 'f') }
  expect(await renew(320, before, after)).toEqual([320])
})

it('a story that leaves its board does not take the reader to another board that has it too', async () => {
  const before: Places = { ...board, politics: [2000, 800], 'politics b': [2100, 300] }
  const after: Places = { 'board c': [400, 300], politics: [1700, 800], 'politics b': [1800, 300] }
  expect(await renew(420, before, after)).toEqual([120])
})
