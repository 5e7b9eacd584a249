import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type EndlessPagerProps, endlessly } from './EndlessPagerProps'

/** Pages one below the other that follow the finger. Only the current one and its neighbours are there. */
export function EndlessPager({ page, onPageChange, renderPage, label }: EndlessPagerProps) {
  const [height, setHeight] = useState(0)
  const first = useRef(page)
  const topOf = (each: number) => (each + endlessly) * height
  return (
    <View style={styles.fill} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
      {height > 0 && (
        <ScrollView
          // Turned or resized, it begins anew where the reader is.
          key={height}
          contentOffset={{ x: 0, y: topOf(first.current) }}
          contentContainerStyle={{ height: topOf(endlessly + 1) }}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            const next = Math.round(nativeEvent.contentOffset.y / height) - endlessly
            if (next === page) return
            first.current = next
            onPageChange(next)
          }}
          accessibilityLabel={label}
        >
          {[page - 1, page, page + 1].map((each) => (
            <View key={each} aria-hidden={each !== page} style={[styles.page, { height, top: topOf(each) }]}>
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
