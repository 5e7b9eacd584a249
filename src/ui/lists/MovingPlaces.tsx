import { type ReactNode, useLayoutEffect, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { SlidingRow } from './SlidingRow'
import type { SlidingRowHandle } from './SlidingRowProps'

interface MovingPlacesProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item) => string
  renderItem: (item: Item, index: number) => ReactNode
  /** Points between two of them. */
  gap: number
  /** Beside each other, rather than one below the other. */
  isSideways?: boolean
  itemStyle?: StyleProp<ViewStyle>
}

/** Long enough to see who overtakes whom. */
const time = 420

/** A short list whose items change places before the reader's eyes. */
export function MovingPlaces<Item>({
  items,
  keyOf,
  renderItem,
  gap,
  isSideways = false,
  itemStyle,
}: MovingPlacesProps<Item>) {
  const rows = useRef(new Map<string, SlidingRowHandle | null>()).current
  const lengths = useRef(new Map<string, number>()).current
  const order = useRef<readonly string[]>([])
  const own = ownKeys()
  const keys = items.map((item) => own(keyOf(item)))

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another order moves anybody
  useLayoutEffect(() => {
    // How long somebody new is will be known in a moment: until then, as long as who stood there before.
    const lengthAt = (key: string, place: number) =>
      lengths.get(key) ?? lengths.get(order.current[place] ?? '') ?? 0
    const before = placesIn(order.current, lengthAt, gap)
    const now = placesIn(keys, lengthAt, gap)
    order.current = keys
    for (const key of keys) {
      // Who wasn't in the list has come from nowhere, and is there at once.
      const way = (before.get(key) ?? now.get(key)!) - now.get(key)!
      if (way === 0) continue
      rows.get(key)?.moveTo(way)
      rows.get(key)?.moveTo(0, true)
    }
  }, [keys.join('\n')])

  return (
    <View style={{ gap, flexDirection: isSideways ? 'row' : 'column' }}>
      {items.map((item, index) => (
        <SlidingRow
          key={keys[index]}
          ref={(row) => {
            rows.set(keys[index]!, row)
          }}
          isSideways={isSideways}
          time={time}
          onLength={(length) => lengths.set(keys[index]!, length)}
          style={itemStyle}
        >
          {renderItem(item, index)}
        </SlidingRow>
      ))}
    </View>
  )
}

/** How far from the start each of them stands. */
function placesIn(order: readonly string[], lengthAt: (key: string, place: number) => number, gap: number) {
  let end = 0
  return new Map(
    order.map((key, place) => {
      const start = end
      end += lengthAt(key, place) + gap
      return [key, start]
    }),
  )
}
