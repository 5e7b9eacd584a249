import { type ComponentType, useEffect, useState } from 'react'

/** A screen whose code is no part of the first download: it comes when it is opened, or earlier with `load`. */
export class LateScreen {
  component: ComponentType | undefined

  constructor(private readonly fetchComponent: () => Promise<ComponentType>) {}

  async load(): Promise<ComponentType> {
    this.component ??= await this.fetchComponent()
    return this.component
  }
}

export function LateScreenView({ screen }: { screen: LateScreen }) {
  const [Screen, setScreen] = useState(() => screen.component)
  const [failure, setFailure] = useState<{ error: unknown }>()
  useEffect(() => {
    screen.load().then(
      (component) => setScreen(() => component),
      (error) => setFailure({ error }),
    )
  }, [screen])

  // The boundary around the page offers to try again.
  if (failure) throw failure.error
  return Screen ? <Screen /> : null
}
