import { observer } from 'mobx-react-lite'
import { LateScreenView } from './screens/LateScreen'
import { lateScreens } from './screens/lateScreens'
import { useServices } from './services/ServicesScope'

/** Where summaries open, whichever page asks for one. */
export const SummaryPlace = observer(function SummaryPlace() {
  const { summary } = useServices().audio
  return summary.shown ? <LateScreenView screen={lateScreens.articleSummary} given={{}} /> : null
})
