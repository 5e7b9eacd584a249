import { type ComponentType, useEffect, useRef, useState } from 'react'
import { seconds } from '@/core/time/durations'
import { openNewerApp } from '@/platform/newerApp/openNewerApp'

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
  /** For what lies over all pages, where no boundary stands around it: it is asked for again for as long as it is wanted. */
  onFailure?: (error: unknown) => void
}

const pause = 3 * seconds

export function LateScreenView<Props extends object>(props: LateScreenViewProps<Props>) {
  const { screen, given } = props
  const onFailure = useRef(props.onFailure)
  onFailure.current = props.onFailure
  const [Screen, setScreen] = useState(() => screen.component)
  const [failure, setFailure] = useState<{ error: unknown }>()
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let isWanted = true
    const load = () =>
      screen.load().then(
        (component) => setScreen(() => component),
        async (error) => {
          if (!isWanted) return
          if (!onFailure.current) return (await openNewerApp()) || setFailure({ error })
          timer = setTimeout(load, pause)
          onFailure.current(error)
        },
      )
    void load()
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [screen])

  // The boundary around the page offers to try again.
  if (failure) throw failure.error
  return Screen ? <Screen {...given} /> : null
}
