import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'

interface PageDotsProps {
  count: number
  current: number
  activeColor: string
  inactiveColor: string
}

/** So many have room between two buttons on the narrowest phone. */
const mostDots = 11

export function PageDots({ count, current, activeColor, inactiveColor }: PageDotsProps) {
  if (count > mostDots)
    return (
      <AppText
        variant="label"
        aria-hidden
        style={{ color: activeColor }}
      >{`${current + 1} / ${count}`}</AppText>
    )
  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            index === current
              ? { backgroundColor: activeColor }
              : [styles.other, { backgroundColor: inactiveColor }],
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 4 },
  // Told apart by their size as well: not every reader sees the colours, and some grounds swallow them.
  other: { transform: [{ scale: 0.7 }] },
})
