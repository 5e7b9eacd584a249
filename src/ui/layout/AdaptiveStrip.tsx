import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'

interface AdaptiveStripProps<Item> {
  items: readonly Item[]
  /** Draws the items in the width that there is for them. */
  children: (items: readonly Item[], width: number) => ReactNode
}

/** A box whose content depends on its width. Without items there is no box. */
export function AdaptiveStrip<Item>({ items, children }: AdaptiveStripProps<Item>) {
  const [width, setWidth] = useState(0)
  if (items.length === 0) return null
  return (
    <View style={styles.box}>
      <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
        {width > 0 && children(items, width)}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ box: { marginHorizontal: 20, padding: 16 } })
