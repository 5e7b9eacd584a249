import type { Late } from '@/core/async/Late'
import { whenIdle } from '@/core/async/whenIdle'
import type { RouteName } from '@/navigation/routes'
import { lateIcons } from '@/ui/icons/lateIcons'
import { featureScreens } from '../features/featureScreens'
import { features } from '../features/features'
import type { Services } from '../services/Services'
import { latePieces } from './latePieces'

const screensNamed = (names: readonly string[]) => names.map((name) => featureScreens[name as RouteName]!)

/** The front page stands: what most readers open from there comes while they read, in the order in which it is needed. */
export function prepareLateScreens({ late }: Pick<Services, 'late'>) {
  const doors = screensNamed(features.flatMap(({ ahead }) => ahead))
  return fetchInPauses([late, lateIcons, ...doors, ...Object.values(latePieces)])
}

/** Whoever has come to a feature may go on within it. */
export function prepareFeatureOf(name: RouteName) {
  const feature = features.find(({ screens }) => name in screens)
  if (feature) void fetchInPauses(screensNamed(Object.keys(feature.screens)))
}

/** One after the other, whenever the app leaves time for it. A failure is no matter: opening the screen tries again. */
async function fetchInPauses(parts: readonly Late<unknown>[]) {
  for (const part of parts) {
    if (part.value !== undefined) continue
    await new Promise<void>((resume) => whenIdle(resume, 10_000))
    await part.load().catch(() => undefined)
  }
}
