import { useLayoutEffect, useRef } from 'react'
import { guardRows } from '@/platform/secondTap/guardTap'

/** What has just moved up, since a row above it has gone, takes no tap that was meant for the one before it. */
export function useGoneRows(count: number) {
  const before = useRef(count)
  useLayoutEffect(() => {
    if (count < before.current) guardRows()
    before.current = count
  }, [count])
}
