import { useMemo, useState } from 'react'
import { useWindowDimensions } from 'react-native'
import type { Insets, Size } from '@/ui/layout/geometry'
import { restingPlace } from '@/ui/layout/restingPlace'
import { useTouchPlaces } from '@/ui/layout/touchPlaces'
import { useDragging } from '@/ui/layout/useDragging'

/** A window that rests beside whatever is to be touched, as near as can be to where the reader has put it. */
export function useMovableWindow(
  { width, height }: Size,
  { left, top, right, bottom }: Insets,
  usualSide: 'left' | 'right' = 'right',
) {
  const app = useWindowDimensions()
  const places = useTouchPlaces(bottom)
  const [put, setPut] = useState<{ side: 'left' | 'right'; y?: number }>({ side: usualSide })
  const resting = useMemo(() => {
    const room = { x: left, y: top, width: app.width - left - right, height: app.height - top - bottom }
    return restingPlace({ width, height }, room, places, put.side, put.y)
  }, [width, height, app.width, app.height, left, top, right, bottom, places, put])
  const { moved, ...dragging } = useDragging(resting, ({ x, y }) =>
    setPut({ side: x + width / 2 < app.width / 2 ? 'left' : 'right', y }),
  )
  return { ...dragging, resting, place: moved ?? resting }
}
