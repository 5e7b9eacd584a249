import {
  type ComponentType,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { Late } from '@/core/async/Late'
import { openNewerApp } from '@/platform/newerApp/openNewerApp'
import { lateIcons } from '@/ui/icons/lateIcons'
import { Spinner } from '@/ui/loading/Spinner'

/** A screen whose code is no part of the first download: it comes when it is opened, or earlier with `load`. */
export class LateScreen<Props extends object = object> extends Late<ComponentType<Props>> {}

/** What such screens get from the app. It comes late as well, with the first of them. */
export const LateSurroundings = createContext<Late<{ around(screen: ReactNode): ReactNode }> | undefined>(
  undefined,
)

interface LateScreenViewProps<Props extends object> {
  screen: LateScreen<Props>
  given: Props
  /** Of a page that is dark in every theme: by day it would flash up white before it. */
  ground?: string
}

/** A whole page. The boundary around it offers to try again when its code does not come. */
export function LateScreenView<Props extends object>({ screen, given, ground }: LateScreenViewProps<Props>) {
  const { drawn, failure } = useLateScreen(screen, given)
  const [isOutdated, setOutdated] = useState<boolean>()
  useEffect(() => {
    if (failure) void openNewerApp().then(setOutdated)
  }, [failure])
  if (failure && isOutdated === false) throw failure.error
  // For whom the code is slow in coming: it fades in by itself.
  return (
    drawn ?? (
      <View style={[styles.fill, { backgroundColor: ground }]}>
        <Spinner color={ground && '#FFFFFF'} style={styles.fill} />
      </View>
    )
  )
}

/** They come with the first screen that may show them; without them it is still one. */
const icons = () => lateIcons.load().catch(() => undefined)

/** A screen as soon as its code is here, or why that didn't come. */
export function useLateScreen<Props extends object>(screen: LateScreen<Props>, given: Props) {
  const surroundings = useContext(LateSurroundings)
  // Another screen may take the place of one that is still on its way.
  const [arrived, setArrived] = useState(() =>
    screen.value && (!surroundings || surroundings.value) ? screen : undefined,
  )
  const [failure, setFailure] = useState<{ of: unknown; error: unknown }>()
  const load = useCallback(
    () =>
      Promise.all([screen.load(), surroundings?.load(), icons()]).then(
        () => {
          setArrived(screen)
          setFailure(undefined)
        },
        (error) => setFailure({ of: screen, error }),
      ),
    [screen, surroundings],
  )
  useEffect(() => void load(), [load])

  const Screen = arrived && screen.value
  const around = surroundings?.value
  // The same as long as it is given the same: a page that is covered, or comes to light, doesn't draw its pieces anew.
  const drawn = useMemo(() => {
    const plain = Screen ? <Screen {...given} /> : null
    return plain && around ? around.around(plain) : plain
  }, [Screen, around, given])
  return { drawn, failure: failure?.of === screen ? failure : undefined, load }
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
