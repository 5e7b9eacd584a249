import { observer } from 'mobx-react-lite'
import { LatePiece } from './screens/LatePiece'
import { lateScreens } from './screens/lateScreens'
import { useServices } from './services/ServicesScope'
import { useFootHeight } from './smallPlayer'

/** Where a film goes on while the reader is on other pages. */
export const FilmPlace = observer(function FilmPlace() {
  const foot = useFootHeight()
  if (!useServices().filmOverlay.isVisible) return null
  return <LatePiece screen={lateScreens.floatingFilm} given={{ foot }} />
})
