import { Dimensions } from 'react-native'
import { openInAppMessages } from '@/platform/firebase/openInAppMessages'
import type { Services } from '../services/Services'
import { FiamDisplayGate } from './FiamDisplayGate'

/** From now on the project's own messages come only where they may. */
export async function startInAppMessaging(app: Pick<Services, 'config' | 'errorReporter' | 'lifecycle'>) {
  const suppress = openInAppMessages()
  if (!suppress) return
  const { config, errorReporter: reporter, lifecycle } = app
  const gate = new FiamDisplayGate({
    suppress,
    config,
    reporter,
    width: () => Dimensions.get('window').width,
  })
  Dimensions.addEventListener('change', () => void gate.apply('did_change_metrics'))
  lifecycle.subscribe((isInForeground) => void (isInForeground && gate.apply('app_resumed')))
  await gate.initialize()
}
