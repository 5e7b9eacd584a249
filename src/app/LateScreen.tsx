import { type ComponentType, useEffect, useState } from 'react'

/** A screen whose code is no part of the first download: it comes when it is opened, or earlier with `load`. */
export class LateScreen {
  component: ComponentType | undefined

  constructor(private readonly fetchComponent: () => Promise<ComponentType>) {}

  async load() {
    this.component ??= await this.fetchComponent()
  }
}

export function LateScreenView({ screen }: { screen: LateScreen }) {
  const [, setHasArrived] = useState(false)
  const [failure, setFailure] = useState<{ error: unknown }>()
  useEffect(() => {
    if (screen.component) return
    screen.load().then(
      () => setHasArrived(true),
      (error) => setFailure({ error }),
    )
  }, [screen])

  // The boundary around the page offers to try again.
  if (failure) throw failure.error
  const { component: Screen } = screen
  return Screen ? <Screen /> : null
}
