import { when } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { usePage } from '@/navigation/RouterScope'
import type { FloatingFilm } from '../overlay/GlobalVideoOverlay'
import { useVideo } from '../VideoScope'
import type { FilmPageProps } from './FilmPage'
import { hasOwnWindow } from './hasOwnWindow'

/** As long as a phone may take to open its small window. */
const patience = 700

/** Lets a film leave its place for the small window, and come back. For observers. */
export function useFloating(props: FilmPageProps & Pick<FloatingFilm, 'still'>) {
  const { film, title, shape, playback, still } = props
  const { overlay } = useVideo()
  const { entry, isActive } = usePage()
  const { isFloating } = playback
  const isAbove = overlay.shown?.playback === playback
  const [isAway, setAway] = useState(isAbove)
  // The same film may have its place on several pages: it comes back to the one before the reader.
  if (isAway !== isAbove && (isAbove || isActive)) setAway(isAbove)
  // Only when its reader wishes it: whoever has made it small to read on would lose it by scrolling past its place.
  const isExpected = isAway && isActive && overlay.isReturning
  useEffect(() => {
    if (isExpected) overlay.takeBack()
  }, [overlay, isExpected])

  useEffect(() => (isFloating ? overlay.leaveToPhone(playback) : undefined), [overlay, playback, isFloating])

  const shown = useRef<FloatingFilm>(undefined)
  // The phone's own window closes with the page that it belongs to: ours takes the film over.
  useEffect(
    () => () => {
      if (playback.isFloating && shown.current) overlay.show(shown.current)
    },
    [overlay, playback],
  )
  // The title of a live article may change meanwhile: that ends nothing.
  useEffect(() => {
    shown.current = { film, title, shape, playback, still, page: entry }
  })

  const waiting = useRef<() => void>(undefined)
  useEffect(() => () => waiting.current?.(), [])
  const float = () => {
    const showHere = () => overlay.show({ film, title, shape, playback, still, page: entry })
    if (!hasOwnWindow) return showHere()
    waiting.current?.()
    playback.float()
    const isThere = () => playback.isFloating
    waiting.current = when(isThere, () => {}, { timeout: patience, onError: showHere })
  }
  return { isAway, float }
}
