import { observer } from 'mobx-react-lite'
import { log } from '@/core/diagnostics/log'
import { LateScreen, LateScreenView } from '../screens/LateScreen'
import { useServices } from '../services/ServicesScope'

const panel = new LateScreen(async () => (await import('./EventsPanel')).EventsPanel)

/** Where a developer watches what the analytics services are told. */
export const EventsPlace = observer(function EventsPlace() {
  const { list } = useServices().analytics
  if (!list.isWatched) return null
  const giveUp = (error: unknown) => log.debug(`No list of events: ${error}`)
  return <LateScreenView screen={panel} given={{ list }} onFailure={giveUp} />
})
