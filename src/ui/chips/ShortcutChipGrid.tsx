import { StyleSheet, View } from 'react-native'
import type { IconName } from '@/ui/icons/IconName'
import { useColumn } from '@/ui/layout/columns'
import { readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { Chip } from './Chip'

interface ChipItem {
  id: number
  title: string
  icon?: IconName
}

/** Its icon is green. */
const exclusiveContent = 5

/** Shortcuts, two to a row; one where the reader's letters leave no room for a word in half of it. */
export function ShortcutChipGrid<Item extends ChipItem>({
  items,
  onPress,
}: {
  items: readonly Item[]
  onPress: (item: Item) => void
}) {
  const { colors, roles } = useTheme()
  const { width } = useScreen()
  const isNarrow = useColumn((Math.min(width, readingWidth) - 2 * space.xl - gap) / 2) === 'scrap'
  return (
    <View style={styles.grid}>
      {items.map((item) => (
        <View key={item.id} style={[styles.half, isNarrow && styles.whole]}>
          <Chip
            kind="card"
            label={item.title}
            icon={item.icon}
            iconColor={item.id === exclusiveContent ? colors.brandGreen : roles.text}
            onPress={() => onPress(item)}
            style={styles.chip}
          />
        </View>
      ))}
    </View>
  )
}

/** Half of the space between two chips lies around each of them. */
const gap = 12
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -gap / 2 },
  half: { width: '50%', padding: gap / 2 },
  whole: { width: '100%' },
  // Not `flex`: phones that were turned would keep the height of the other way: `computedFlexBasis` of Yoga.
  chip: { flexGrow: 1 },
})
