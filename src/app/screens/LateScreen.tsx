import { type ComponentType, useEffect, useState } from 'react'

/** A screen whose code is no part of the first download: it comes when it is opened, or earlier with `load`. */
export class LateScreen<Props extends object = object> {
  component: ComponentType<Props> | undefined

  constructor(private readonly fetchComponent: () => Promise<ComponentType<Props>>) {}

  async load(): Promise<ComponentType<Props>> {
    this.component ??= await this.fetchComponent()
    return this.component
  }
}

interface LateScreenViewProps<Props extends object> {
  screen: LateScreen<Props>
  given: Props
}

export function LateScreenView<Props extends object>({ screen, given }: LateScreenViewProps<Props>) {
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
  return Screen ? <Screen {...given} /> : null
}
