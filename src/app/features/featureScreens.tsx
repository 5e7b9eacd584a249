import type { ComponentType } from 'react'
import type { Feature } from '@/navigation/feature'
import type { RouteName } from '@/navigation/routes'
import { LateScreen } from '@/ui/late/LateScreen'
import type { LateServices } from '../services/LateServices'
import { features } from './features'
import { useOpenFeatures } from './OpenFeatures'

/** By the names of their routes, each within its own feature. */
export const featureScreens: Partial<Record<RouteName, LateScreen>> = Object.fromEntries(
  features.flatMap((feature) =>
    Object.entries(feature.screens).map(([name, bring]) => [name, screenIn(feature, bring)]),
  ),
)

/** Something that a feature draws within its own: a whole screen, or a piece that stands on the pages of others. */
export function screenIn<Props extends object>(
  feature: Feature<LateServices>,
  bring: () => Promise<ComponentType<Props>>,
): LateScreen<Props> {
  return new LateScreen(async () => {
    const [Screen] = await Promise.all([bring(), feature.code.load()])
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, outside of all components
    return function FeatureScreen(props: Props) {
      return useOpenFeatures()
        .of(feature)
        .around(<Screen {...props} />)
    }
  })
}
