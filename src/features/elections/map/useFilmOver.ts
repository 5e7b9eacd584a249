import { type RefObject, useEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { useVideo } from '@/features/video/VideoScope'
import type { Box, Size } from '@/ui/layout/geometry'

/** Where the small film lies over the map. For observers. */
export function useFilmOver(room: RefObject<ViewInstance | null>, size: Size | undefined): Box | undefined {
  const { place } = useVideo().overlay
  const [film, setFilm] = useState<Box>()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a room of another size may stand elsewhere
  useEffect(() => {
    if (!place) return setFilm(undefined)
    let isLate = false
    room.current?.measureInWindow((x, y) => {
      if (!isLate) setFilm({ ...place, x: place.x - x, y: place.y - y })
    })
    return () => {
      isLate = true
    }
  }, [room, place, size])
  return film
}
