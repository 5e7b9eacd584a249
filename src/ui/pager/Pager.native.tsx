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
import { placeAt } from './PagerPosition'
import type { PagerProps } from './PagerProps'

/** Milliseconds, after which a phone has the pages that it was told to move to. */
const arrival = 50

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
  /** Where the phone has last said that the pages are. */
  const offset = useRef(0)
  const arriving = useRef<ReturnType<typeof setTimeout>>(undefined)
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page, place or width moves the pages
  useEffect(() => {
    make(index)
    if (share < 1) make(index + 1)
    const distance = Math.abs(place.current - index)
    // A page that others have come before, or left, stays before its reader.
    const isTurn = name !== shown.current
    shown.current = name
    const glides = isTurn && distance > 0.01 && distance <= 1.5 && !prefersCalm()
    room.current?.scrollTo({ x: index * width, animated: glides })
    // Pages that glide tell their position themselves, from where they are now.
    if (glides) return
    tellPlace(index)
    // Android moves first and makes new pages then, so it may have got nowhere: `dispatchMountItems` in `MountItemDispatcher.kt`.
    arriving.current = setTimeout(() => {
      if (Math.abs(offset.current - index * width) >= 1)
        room.current?.scrollTo({ x: index * width, animated: false })
    }, arrival)
    return () => clearTimeout(arriving.current)
  }, [name, index, width])

  const tellPlace = (next: number) => {
    place.current = next
    position?.set(next)
  }

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = event.nativeEvent.contentOffset.x
    if (!width) return
    listMovement.tell()
    const next = placeAt(event.nativeEvent.contentOffset.x, width)
    tellPlace(next)
    make(Math.floor(next))
    make(Math.ceil(next))
  }

  const onRest = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = event.nativeEvent.contentOffset.x
    const page = placeAt(event.nativeEvent.contentOffset.x, width)
    // Phones also say it of pages that a finger or another page has stopped on their way.
    if (Number.isInteger(page) && page !== index) onIndexChange(page)
  }

  return (
    <ScrollView
      ref={room}
      horizontal
      // Within another pager Android would turn that one: `onInterceptTouchEvent` in `ReactHorizontalScrollView.kt`.
      nestedScrollEnabled={count > 1}
      pagingEnabled={share === 1}
      // Android cuts each place to a whole pixel. Of an interval it would cut once, and each page would lie further beside its place.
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
      onScrollBeginDrag={() => clearTimeout(arriving.current)}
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
