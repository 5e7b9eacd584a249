import { observer } from 'mobx-react-lite'
import { LatePiece } from './screens/LatePiece'
import { lateScreens } from './screens/lateScreens'
import { useServices } from './services/ServicesScope'

/** Where summaries open, whichever page asks for one. */
export const SummaryPlace = observer(function SummaryPlace() {
  const { late, snackBars } = useServices()
  const summary = late.value?.audio.summary
  const screen = lateScreens.articleSummary
  // Once it has come it stays, to leave the screen in its own time.
  if (!summary?.isOpen && !(summary?.shown && screen.value)) return null
  const giveUp = () => {
    summary?.close()
    snackBars.showTimed('No pudimos cargar el resumen')
  }
  return <LatePiece screen={screen} given={{}} onFailure={giveUp} />
})
