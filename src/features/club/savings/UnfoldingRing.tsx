import { useEffect, useState } from 'react'
import { seconds } from '@/core/time/durations'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { arcsOf } from './arcs'
import type { ClubCategoryShare } from './ClubUsageSummary'
import { Ring } from './Ring'
import type { RingProps } from './RingProps'

const duration = 1.5 * seconds

/** The ring is drawn once, from the top and clockwise, before the member's eyes. */
export function UnfoldingRing({
  shares,
  ...ring
}: Omit<RingProps, 'arcs'> & { shares: readonly ClubCategoryShare[] }) {
  const [extent, setExtent] = useState(() => (prefersCalm() ? 1 : 0))
  const isWhole = extent === 1
  useEffect(() => {
    if (isWhole) return
    const begunAt = Date.now()
    const draw = () => {
      setExtent(Math.min(1, (Date.now() - begunAt) / duration))
      frame = requestAnimationFrame(draw)
    }
    let frame = requestAnimationFrame(draw)
    return () => cancelAnimationFrame(frame)
  }, [isWhole])
  return <Ring {...ring} arcs={arcsOf(shares, extent)} />
}
