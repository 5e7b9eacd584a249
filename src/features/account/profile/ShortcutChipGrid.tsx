import { StyleSheet, View } from 'react-native'
import { Chip } from '@/ui/chips/Chip'
import { useColumn } from '@/ui/layout/columns'
import { readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { entryIds, type ProfileMenuEntry } from './ProfileMenuProvider'

interface ShortcutChipGridProps {
  items: readonly ProfileMenuEntry[]
  onPress: (item: ProfileMenuEntry) => void
}

/** Shortcuts, two to a row; one where the reader's letters leave no room for a word in half of it. */
export function ShortcutChipGrid({ items, onPress }: ShortcutChipGridProps) {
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
            iconColor={item.id === entryIds.exclusive ? colors.brandGreen : roles.text}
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
  chip: { flex: 1 },
})
