import { history } from '@/platform/history/history'
import { LatePiece } from '../screens/LatePiece'
import { LateScreen } from '../screens/LateScreen'
import { useServices } from '../services/ServicesScope'

const panel = new LateScreen(async () => (await import('./EventsPanel')).EventsPanel)

/** Where a developer who opens the app with `?events` watches what the analytics services are told. Readers never see it, whatever link they follow. */
export function EventsPlace() {
  const { notebook } = useServices()
  if (!__DEV__ || !/[?&]events\b/.test(history.openedAt)) return null
  return <LatePiece screen={panel} given={{ notebook }} />
}
