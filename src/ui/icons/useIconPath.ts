import { when } from 'mobx'
import { useEffect, useState } from 'react'
import { firstIcons } from './firstIcons'
import type { IconName } from './IconName'
import { lateIcons } from './lateIcons'

/** The drawing's lines; an icon that isn't in the first download keeps its place until it comes. */
export function useIconPath(name: IconName): string | undefined {
  const known: Partial<Record<IconName, string>> = name in firstIcons ? firstIcons : (lateIcons.value ?? {})
  const path = known[name]
  const [, redraw] = useState(false)
  useEffect(() => {
    if (path !== undefined) return
    lateIcons.do(() => {})
    // Whoever it is that brings them: without a network it is not this one.
    return when(
      () => lateIcons.value !== undefined,
      () => redraw(true),
    )
  }, [path])
  return path
}
