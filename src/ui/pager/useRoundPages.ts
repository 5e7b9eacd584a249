import { useCallback, useRef } from 'react'

/**
 * Turns a list into the pages of an endless pager: after the last entry comes the first, in both directions. `index`
 * is the entry that is shown; whoever changes it sees the pager glide the shorter way. A single entry has nothing to turn to:
 * it is drawn without a pager.
 */
export function useRoundPages(index: number, count: number, onIndexChange: (index: number) => void) {
  const page = useRef(index)
  const entryOf = useCallback((each: number) => (count > 0 ? ((each % count) + count) % count : 0), [count])
  const ahead = entryOf(index - page.current)
  page.current += ahead > count / 2 ? ahead - count : ahead

  const turn = useCallback(
    (next: number) => {
      page.current = next
      onIndexChange(entryOf(next))
    },
    [entryOf, onIndexChange],
  )
  return { page: page.current, turn, entryOf }
}
