import { observer } from 'mobx-react-lite'
import { log } from '@/core/diagnostics/log'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useIsLow } from '@/ui/theme'
import { LateScreenView } from './screens/LateScreen'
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
    <LateScreenView
      screen={lateScreens.floatingFilm}
      given={{
        taken: {
          top: insets.top + bars.top,
          right: insets.right,
          bottom: insets.bottom + Math.max(isLow ? 0 : aboveTabs, bars.bottom),
          left: insets.left + bars.left,
        },
      }}
      onFailure={(error) => log.debug(`The small film did not come: ${error}`)}
    />
  )
})
