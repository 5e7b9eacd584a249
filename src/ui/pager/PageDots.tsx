import { StyleSheet, View } from 'react-native'

interface PageDotsProps {
  count: number
  current: number
  activeColor: string
  inactiveColor: string
}

export function PageDots({ count, current, activeColor, inactiveColor }: PageDotsProps) {
  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[styles.dot, { backgroundColor: index === current ? activeColor : inactiveColor }]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 4 },
})
