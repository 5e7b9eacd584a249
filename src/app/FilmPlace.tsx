import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { LatePiece } from '@/ui/late/LatePiece'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useIsLow } from '@/ui/theme'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'
import { useTakenEdges } from './smallPlayer'
import { isQuiet } from './waitOnQuietPages'

/** It stays where it is when the bar with the tabs goes. */
const aboveTabs = 64

/** Where a film goes on while the reader is on other pages. */
export const FilmPlace = observer(function FilmPlace() {
  const { filmOverlay, late, router } = useServices()
  const insets = useSafeInsets()
  const bars = useTakenEdges()
  const isLow = useIsLow()
  // Whoever starts a recording has chosen what they follow.
  const isHearing = late.value?.audio.player.isPlaying === true
  useEffect(() => {
    if (isHearing) filmOverlay.close()
  }, [filmOverlay, isHearing])
  if (!filmOverlay.isVisible) return null
  const { route } = router.current
  return (
    <LatePiece
      screen={latePieces.floatingFilm}
      given={{
        taken: {
          top: insets.top + bars.top,
          right: insets.right,
          bottom: insets.bottom + Math.max(isLow ? 0 : aboveTabs, bars.bottom),
          left: insets.left + bars.left,
        },
        // Where readers sign in it waits, as voices do, and where a low window is full of a player's buttons.
        isWaiting: isQuiet(route) || (isLow && route.isBlack === true),
      }}
    />
  )
})
