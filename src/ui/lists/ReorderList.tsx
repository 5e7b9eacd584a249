import { type ReactNode, useEffect, useRef } from 'react'
import { type ScrollViewInstance, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { rowGuard } from '@/platform/secondTap/guardTap'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { CarryHandle } from './CarryHandle'
import { PageScroll } from './PageScroll'
import { SlidingRow } from './SlidingRow'
import { useCarrying } from './useCarrying'
import { useGoneRows } from './useGoneRows'

interface ReorderListProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item) => string
  /** What a screen reader calls the row. */
  nameOf: (item: Item) => string
  /** The handle is what the reader takes the row by. */
  renderItem: (item: Item, handle: ReactNode) => ReactNode
  /** The entry at `from` is wanted at `to`. */
  onMove: (from: number, to: number) => void
  /** Comes into view when it changes. */
  shownKey?: string
  header?: ReactNode
  footer?: ReactNode
  /** Room beside the rows. */
  inset?: ViewStyle
  label?: string
  /** Lies behind a row that is carried. */
  ground: string
}

/** A short list whose order is the reader's: by dragging a row at its handle, by keys, or by a screen reader's actions. */
export function ReorderList<Item>(props: ReorderListProps<Item>) {
  const { items, keyOf, nameOf, renderItem, onMove, shownKey, header, footer, inset, label, ground } = props
  const scroller = useRef<ScrollViewInstance>(null)
  const window = useRef<ViewInstance>(null)
  const place = useRef({ header: 0, window: 0 }).current
  const keys = items.map(keyOf)
  const { rowOf, scroll, heldKey, take, carry, letGo } = useCarrying({ scroller, window, keys, onMove })
  const say = useSay()
  useGoneRows(items.length)
  const step = (item: Item, from: number, to: number) => {
    onMove(from, to)
    say(nameOf(item), `lugar ${to + 1} de ${items.length}`)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that only changes stays where the reader has it
  useEffect(() => {
    const index = keys.indexOf(shownKey ?? '')
    // Nor does it move under a row that is being carried.
    if (index < 0 || heldKey !== undefined) return
    const timer = setTimeout(() => {
      const above = keys.slice(0, index).reduce((height, key) => height + rowOf(key).height, place.header)
      const middle = above + rowOf(keys[index]!).height / 2
      scroller.current?.scrollTo({ y: Math.max(0, middle - place.window / 2), animated: !prefersCalm() })
    }, 100)
    return () => clearTimeout(timer)
  }, [shownKey, items.length > 0])

  return (
    <View
      ref={window}
      collapsable={false}
      style={styles.window}
      onLayout={({ nativeEvent }) => {
        place.window = nativeEvent.layout.height
      }}
    >
      <PageScroll
        ref={scroller}
        scrollEnabled={heldKey === undefined}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          scroll.y = nativeEvent.contentOffset.y
        }}
        onContentSizeChange={(_, height) => {
          scroll.height = height
        }}
      >
        <View
          style={inset}
          onLayout={({ nativeEvent }) => {
            place.header = nativeEvent.layout.height
          }}
        >
          {header}
        </View>
        <View role="list" aria-label={useTranslated(label)} style={inset} {...rowGuard}>
          {items.map((item, index) => {
            const key = keys[index]!
            const row = rowOf(key)
            return (
              <SlidingRow
                key={key}
                ref={(handle) => {
                  row.handle = handle
                }}
                onLength={(height) => {
                  row.height = height
                }}
                style={key === heldKey && [styles.held, { backgroundColor: ground }]}
              >
                {renderItem(
                  item,
                  <CarryHandle
                    name={nameOf(item)}
                    isFirst={index === 0}
                    isLast={index === items.length - 1}
                    onTake={(pageY) => take(key, pageY)}
                    onCarry={carry}
                    onLetGo={letGo}
                    onStep={(by) => step(item, index, index + by)}
                  />,
                )}
              </SlidingRow>
            )
          })}
        </View>
        {footer}
      </PageScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  held: { zIndex: 1, boxShadow: '0 8px 24px rgba(0, 20, 35, 0.24)' },
})
