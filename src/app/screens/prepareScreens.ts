import type { Late } from '@/core/async/Late'
import { whenIdle } from '@/core/async/whenIdle'
import type { RouteName } from '@/navigation/routes'
import { lateIcons } from '@/ui/icons/lateIcons'
import { screensByFeature } from '../features/featureScreens'
import type { Services } from '../services/Services'
import { lateScreens } from './lateScreens'

/** What they show weighs far more than their code, and must be waited for anyway. */
const { document, printVersion, comments, ...light } = lateScreens
const heavyRoutes: readonly string[] = ['home-interactive-map'] satisfies RouteName[]

/** The front page stands: what most readers open from there comes while they read, in the order in which it is needed. */
export function prepareLateScreens({ late }: Pick<Services, 'late'>) {
  const doors = screensByFeature.flatMap((screens) =>
    Object.entries(screens)
      .slice(0, 1)
      .flatMap(([name, screen]) => (heavyRoutes.includes(name) ? [] : [screen])),
  )
  return fetchInPauses([late, lateIcons, ...Object.values(light), ...doors])
}

/** Whoever has come to a feature may go on within it. */
export function prepareFeatureOf(name: RouteName) {
  const feature = screensByFeature.find((screens) => name in screens)
  if (feature) void fetchInPauses(Object.values(feature))
}

/** One after the other, whenever the app leaves time for it. A failure is no matter: opening the screen tries again. */
async function fetchInPauses(parts: readonly Late<unknown>[]) {
  for (const part of parts) {
    if (part.value !== undefined) continue
    await new Promise<void>((resume) => whenIdle(resume, 10_000))
    await part.load().catch(() => undefined)
  }
}
