import { observer } from 'mobx-react-lite'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useIsLow } from '@/ui/theme'
import { LatePiece } from './screens/LatePiece'
import { lateScreens } from './screens/lateScreens'
import { useServices } from './services/ServicesScope'
import { useTakenEdges } from './smallPlayer'

/** It stays where it is when the bar with the tabs goes. */
const aboveTabs = 64

/** Where a film goes on while the reader is on other pages. */
export const FilmPlace = observer(function FilmPlace() {
  const insets = useSafeInsets()
  const bars = useTakenEdges()
  const isLow = useIsLow()
  if (!useServices().filmOverlay.isVisible) return null
  return (
    <LatePiece
      screen={lateScreens.floatingFilm}
      given={{
        taken: {
          top: insets.top + bars.top,
          right: insets.right,
          bottom: insets.bottom + Math.max(isLow ? 0 : aboveTabs, bars.bottom),
          left: insets.left + bars.left,
        },
      }}
    />
  )
})
