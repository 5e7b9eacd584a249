import { observer } from 'mobx-react-lite'
import { log } from '@/core/diagnostics/log'
import { LateScreenView } from './screens/LateScreen'
import { lateScreens } from './screens/lateScreens'
import { useServices } from './services/ServicesScope'
import { useFootHeight } from './smallPlayer'

/** Where a film goes on while the reader is on other pages. */
export const FilmPlace = observer(function FilmPlace() {
  const foot = useFootHeight()
  if (!useServices().filmOverlay.isVisible) return null
  return (
    <LateScreenView
      screen={lateScreens.floatingFilm}
      given={{ foot }}
      onFailure={(error) => log.debug(`The small film did not come: ${error}`)}
    />
  )
})
