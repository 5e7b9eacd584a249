import { useDeferredValue, useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { type EndlessPagerProps, endlessly, isChosen, nextOnes, pagesInPlaces } from './EndlessPagerProps'

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager(props: EndlessPagerProps) {
  const { page, onPageChange, onMove, renderPage, reach = nextOnes } = props
  const label = useTranslated(props.label)
  /** How high a page is, and which one was in sight when that was found. */
  const [{ height, first }, setSize] = useState({ height: 0, first: page })
  const room = useRef<ScrollViewInstance>(null)
  /** The page in sight, also while the pager glides to another one. */
  const seen = useRef(page)
  /** Set while the pager glides by itself, so that the pages passed by are not chosen. */
  const heading = useRef<number>(undefined)
  const places = pagesInPlaces(page, useDeferredValue(page), reach)
  const topOf = (each: number) => (each + endlessly) * height

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page moves the pager
  useEffect(() => {
    if (seen.current === page) return
    heading.current = page
    const isNear = Math.abs(seen.current - page) === 1
    room.current?.scrollTo({ y: topOf(page), animated: isNear && !prefersCalm() })
    seen.current = page
  }, [page])

  const measure = (now: number) =>
    setSize((known) => (known.height === now ? known : { height: now, first: seen.current }))
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}>
      {height > 0 && (
        <ScrollView
          // Turned or resized, it begins anew where the reader is.
          key={height}
          ref={room}
          // Always the same: with another one phones are there at once, also from under a finger or halfway through a glide.
          contentOffset={{ x: 0, y: topOf(first) }}
          contentContainerStyle={{ height: topOf(endlessly + 1) }}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScrollBeginDrag={() => {
            heading.current = undefined
          }}
          onScroll={({ nativeEvent }) => {
            onMove?.()
            const place = nativeEvent.contentOffset.y / height - endlessly
            const next = Math.round(place)
            if (next === page) heading.current = undefined
            else if (heading.current === undefined && isChosen(place, page)) {
              seen.current = next
              onPageChange(next)
            }
          }}
          accessibilityLabel={label}
        >
          {places.map((each, place) => (
            <View key={place} aria-hidden={each !== page} style={[styles.page, { height, top: topOf(each) }]}>
              {renderPage(each)}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { position: 'absolute', left: 0, right: 0 },
})
