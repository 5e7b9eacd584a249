import { type RefObject, useEffect } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { isFrieze } from '@/features/boards/model/boardNames'
import { useMenu } from '@/features/menu/MenuScope'
import { usePage } from '@/navigation/RouterScope'
import { keepSight } from '@/platform/firstSight/keepSight'
import type { LongListHandle } from '@/ui/lists/LongList'
import { useTheme } from '@/ui/theme'
import { roomAboveFirstBoard } from './HomeRowView'
import type { HomeRow } from './homeRows'

/** Until then the first pictures have mostly come. */
const calmAfter = 500

/** Keeps the top of the front page as it is drawn, for the first moments of the next visit. */
export function useKeptSight(rows: readonly HomeRow[], list: RefObject<LongListHandle | null>) {
  const { isDark } = useTheme()
  const { isActive } = usePage()
  const { menu } = useMenu()
  const isShown = isActive && menu.isTodaySelected && rows.length > 0
  useEffect(() => {
    if (!isShown) return
    const urgent = rows.find((row) => row.kind === 'board' && isFrieze(row.board))
    const keep = () => {
      const isAtTop = list.current !== null && list.current.place() === undefined
      if (isAtTop)
        keepSight({ isDark, urgent: urgent && { row: urgent.key, roomBelow: roomAboveFirstBoard } })
    }
    let callOff = () => {}
    const timer = setTimeout(() => {
      callOff = whenIdle(keep, 2_000)
    }, calmAfter)
    return () => {
      clearTimeout(timer)
      callOff()
    }
  }, [isShown, isDark, rows, list])
}
