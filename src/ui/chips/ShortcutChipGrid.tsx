import { StyleSheet, View } from 'react-native'
import { iconOfAsset } from '@/ui/icons/assetIcons'
import { useTheme } from '@/ui/theme'
import { Chip } from './Chip'

interface ChipItem {
  kind: number
  label: string
  /** Path of an asset, or empty. */
  icon: string
}

/** Its icon is green, wherever it stands. */
const clubKind = 5

/** Shortcuts, two to a row. */
export function ShortcutChipGrid<Item extends ChipItem>({
  items,
  onPress,
}: {
  items: readonly Item[]
  onPress: (item: Item) => void
}) {
  const { colors, roles } = useTheme()
  return (
    <View style={styles.grid}>
      {items.map((item) => (
        <View key={`${item.kind} ${item.label}`} style={styles.half}>
          <Chip
            kind="card"
            label={item.label}
            icon={iconOfAsset(item.icon)}
            iconColor={item.kind === clubKind ? colors.brandGreen : roles.text}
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
  chip: { flex: 1 },
})
