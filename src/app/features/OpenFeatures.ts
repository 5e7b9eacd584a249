import type { Feature, OpenFeature } from '@/navigation/feature'
import { serviceScope } from '@/ui/serviceScope'
import type { LateServices } from '../services/LateServices'
import type { Services } from '../services/Services'

/** The features of a running app. Each is opened once: for its first screen, or for the first thing that it hears. */
export class OpenFeatures {
  private readonly opened = new Map<Feature<LateServices>, OpenFeature>()

  constructor(
    private readonly features: readonly Feature<LateServices>[],
    private readonly app: Pick<Services, 'late' | 'happenings'>,
  ) {}

  /** For screens, which come only when all of this is there. */
  of(feature: Feature<LateServices>): OpenFeature {
    const known = this.opened.get(feature)
    if (known) return known
    const opened = feature.code.value!(this.app.late.value!)
    this.opened.set(feature, opened)
    return opened
  }

  /** Wakes a feature when something happens that it hears. Ends with the returned function. */
  listen(): () => void {
    const ends = this.features.flatMap((feature) =>
      feature.hears.map((event) =>
        this.app.happenings.listen({
          [event]: async (fact: never) => {
            await Promise.all([feature.code.load(), this.app.late.load()])
            await this.of(feature).hear(event, fact)
          },
        }),
      ),
    )
    return () => {
      for (const end of ends) end()
    }
  }
}

export const [OpenFeaturesScope, useOpenFeatures] = serviceScope<OpenFeatures>('Features')
