import { useEffect, useState } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { useIsVisit } from '@/navigation/useIsVisit'
import { isListening } from '@/platform/screenReader/isListening'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useElections } from '../ElectionsScope'
import { ElectionMap } from './ElectionMap'

/** Kept on the device: the colours have been explained. */
const explainedKey = 'election_map_legend_notice_seen_v1'

/** The reader's visit to the map, which rests while another page covers it. For observers. */
export function useElectionMap(): ElectionMap {
  const { followResults, settings, position, logEvent, logScreenView } = useElections()
  const snackBars = useSnackBars()
  const { isActive } = usePage()
  const [map] = useState(() => {
    const { preferences } = position
    const explainsColours = !settings.explainsMapOnce || preferences.getText(explainedKey) !== 'true'
    if (explainsColours && settings.explainsMapOnce) void preferences.setText(explainedKey, 'true')
    return new ElectionMap({
      followed: followResults(),
      position,
      logEvent,
      explainsColours,
      tellReader: snackBars.showTimed,
      isHeard: isListening,
    })
  })
  useEffect(() => (isActive ? map.open() : undefined), [map, isActive])
  const isVisit = useIsVisit()
  useEffect(() => {
    if (isVisit) logScreenView('Elections_Interactive_Map', 'ColombiaDepartmentsFullscreenMap')
  }, [isVisit, logScreenView])
  return map
}
