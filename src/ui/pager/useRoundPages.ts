import { useRef } from 'react'

/**
 * Turns a list into the pages of an endless pager: after the last entry comes the first, in both directions. `index`
 * is the entry that is shown; whoever changes it sees the pager glide the shorter way. By the keys an entry is known
 * again: when others come before it, or go, it keeps its page.
 * A single entry has nothing to turn to: it is drawn without a pager.
 */
export function useRoundPages(
  keys: readonly unknown[],
  index: number,
  onIndexChange: (index: number) => void,
) {
  const count = keys.length
  const round = (place: number) => (count > 0 ? ((place % count) + count) % count : 0)
  const shown = useRef({ page: index, index, key: keys[index] })

  const ahead = shown.current.key === keys[index] ? 0 : round(index - shown.current.index)
  // Of two, the first lies before the second.
  const isBefore = ahead === count / 2 ? index < shown.current.index : ahead > count / 2
  const page = shown.current.page + (isBefore ? ahead - count : ahead)
  shown.current = { page, index, key: keys[index] }

  const entryOf = (each: number) => round(index + each - page)
  const turn = (next: number) => {
    const entry = entryOf(next)
    shown.current = { page: next, index: entry, key: keys[entry] }
    onIndexChange(entry)
  }
  return { page, turn, entryOf }
}
