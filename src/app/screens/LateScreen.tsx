import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react'
import { Late } from '@/core/async/Late'
import { seconds } from '@/core/time/durations'
import { openNewerApp } from '@/platform/newerApp/openNewerApp'
import { lateIcons } from '@/ui/icons/lateIcons'

/** A screen whose code is no part of the first download: it comes when it is opened, or earlier with `load`. */
export class LateScreen<Props extends object = object> extends Late<ComponentType<Props>> {}

/** What such screens get from the app. It comes late as well, with the first of them. */
export const LateSurroundings = createContext<Late<{ around(screen: ReactNode): ReactNode }> | undefined>(
  undefined,
)

interface LateScreenViewProps<Props extends object> {
  screen: LateScreen<Props>
  given: Props
  /** For what lies over all pages, where no boundary stands around it: it is asked for again for as long as it is wanted. */
  onFailure?: (error: unknown) => void
  /** Keeps its place until its code is here. */
  placeholder?: ReactNode
}

const pause = 3 * seconds

/** They come with the first screen that may show them; without them it is still one. */
const icons = () => lateIcons.load().catch(() => undefined)

export function LateScreenView<Props extends object>(props: LateScreenViewProps<Props>) {
  const { screen, given, placeholder = null } = props
  const surroundings = useContext(LateSurroundings)
  const onFailure = useRef(props.onFailure)
  onFailure.current = props.onFailure
  const [isHere, setHere] = useState(
    () => screen.value !== undefined && (!surroundings || surroundings.value !== undefined),
  )
  const [failure, setFailure] = useState<{ error: unknown }>()
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let isWanted = true
    const load = () =>
      Promise.all([screen.load(), surroundings?.load(), icons()]).then(
        () => setHere(true),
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
  }, [screen, surroundings])

  // The boundary around the page offers to try again.
  if (failure) throw failure.error
  const Screen = isHere && screen.value
  if (!Screen) return placeholder
  const drawn = <Screen {...given} />
  return surroundings?.value ? surroundings.value.around(drawn) : drawn
}
