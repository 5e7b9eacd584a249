import { startTransition, useEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { listMovement } from '../lists/listMovement'
import { jumpTo } from './jumpTo'
import { placeAt } from './PagerPosition'
import type { PagerProps } from './PagerProps'

/** Pages side by side that follow the finger. A page is made when it is first near and stays as it was left. */
export function Pager({
  count,
  index,
  onIndexChange,
  renderPage,
  keyOf = String,
  share = 1,
  position,
  label,
  hint,
}: PagerProps) {
  const room = useRef<ScrollViewInstance>(null)
  const place = useRef(index)
  const endJump = useRef<() => void>(undefined)
  /** The page that the reader had last. None while they choose: any may be next. */
  const seen = useRef<number | undefined>(index)
  const [width, setWidth] = useState(0)
  const name = keyOf(index)
  const shown = useRef(name)
  const [made, setMade] = useState<ReadonlySet<string>>(() => new Set([name]))

  const make = (page: number) => {
    if (page < 0 || page >= count) return
    const key = keyOf(page)
    // Bit by bit: the pages move meanwhile.
    startTransition(() => setMade((before) => (before.has(key) ? before : new Set(before).add(key))))
  }

  /** To a neighbour, and to the next one from halfway: while pages glide, Android forgets a jump. */
  const glidesFrom = (from: number) => Math.abs(from - index) < 2 && !prefersCalm()

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page, place or width moves the pages
  useEffect(() => {
    make(index)
    if (share < 1) make(index + 1)
    // A page that others have come before, or left, stays before its reader.
    const isTurn = name !== shown.current
    shown.current = name
    if (place.current === index) seen.current = index
    // Pages that glide tell their position themselves, from where they are now.
    if (isTurn && Math.abs(place.current - index) > 0.01 && glidesFrom(place.current))
      return room.current?.scrollTo({ x: index * width, animated: true })
    tellPlace(index)
    endJump.current = jumpTo(room.current, index * width)
    return endJump.current
  }, [name, index, width])

  const tellPlace = (next: number) => {
    place.current = next
    position?.set(next)
  }

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!width) return
    listMovement.tell()
    const next = placeAt(event.nativeEvent.contentOffset.x, width)
    if (next === index) seen.current = index
    tellPlace(next)
    make(Math.floor(next))
    make(Math.ceil(next))
  }

  const onRest = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = placeAt(event.nativeEvent.contentOffset.x, width)
    // Phones also say it of pages that a finger or another page has stopped on their way.
    if (page === index) seen.current = index
    if (!Number.isInteger(page) || page === index) return
    // Not there yet, they were still on their way to a former page when the app asked for this one.
    if (seen.current !== undefined && seen.current !== index)
      return room.current?.scrollTo({ x: index * width, animated: glidesFrom(page) })
    seen.current = undefined
    onIndexChange(page)
  }

  return (
    <ScrollView
      ref={room}
      horizontal
      // Within another pager Android would turn that one: `onInterceptTouchEvent` in `ReactHorizontalScrollView.kt`.
      nestedScrollEnabled={count > 1}
      pagingEnabled={share === 1}
      // Android cuts each place to a whole pixel. An interval it cuts once, and each page comes to rest further beside its place.
      {...(share < 1 && {
        snapToOffsets: Array.from({ length: count }, (_, page) => page * width),
        decelerationRate: 'fast' as const,
      })}
      // Also the last page comes to rest at the beginning.
      contentContainerStyle={share < 1 && { paddingEnd: (width / share) * (1 - share) }}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      // From now on a finger leads them.
      onScrollBeginDrag={() => {
        endJump.current?.()
        seen.current = undefined
      }}
      onMomentumScrollEnd={onRest}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width * share)}
      accessibilityLabel={useTranslated(label)}
      accessibilityHint={useTranslated(count > 1 ? hint : undefined)}
      style={styles.fill}
    >
      {width > 0 &&
        Array.from({ length: count }, (_, page) => {
          const key = keyOf(page)
          const isCurrent = page === index
          return (
            <View key={key} style={{ width }} aria-hidden={!isCurrent}>
              {made.has(key) || isCurrent ? renderPage(page, isCurrent) : null}
            </View>
          )
        })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
