import { when } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useVideo } from '../VideoScope'
import type { FilmPageProps } from './FilmPage'
import { hasOwnWindow } from './hasOwnWindow'

/** As long as a phone may take to open its small window. */
const patience = 700

/** Lets a film leave its place for the small window, and come back. For observers. */
export function useFloating({ film, title, shape, playback }: FilmPageProps) {
  const { overlay } = useVideo()
  const { entry, isActive } = usePage()
  const { isFloating } = playback
  const isAbove = overlay.shown?.playback === playback
  const [isAway, setAway] = useState(isAbove)
  // The same film may have its place on several pages: it comes back to the one before the reader.
  if (isAway !== isAbove && (isAbove || isActive)) setAway(isAbove)
  const isExpected = isAway && isActive && overlay.isReturning
  useEffect(() => {
    if (isExpected) overlay.takeBack()
  }, [overlay, isExpected])

  useEffect(() => (isFloating ? overlay.leaveToPhone(playback) : undefined), [overlay, playback, isFloating])

  // The phone's own window closes with the page that it belongs to: ours takes the film over.
  useEffect(
    () => () => {
      if (playback.isFloating) overlay.show({ film, title, shape, playback, page: entry })
    },
    [overlay, film, title, shape, playback, entry],
  )

  const waiting = useRef<() => void>(undefined)
  useEffect(() => () => waiting.current?.(), [])
  const float = () => {
    const showHere = () => overlay.show({ film, title, shape, playback, page: entry })
    if (!hasOwnWindow) return showHere()
    waiting.current?.()
    playback.float()
    const isThere = () => playback.isFloating
    waiting.current = when(isThere, () => {}, { timeout: patience, onError: showHere })
  }
  return { isAway, float }
}
