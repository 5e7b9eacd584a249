import { Pressable, StyleSheet, View } from 'react-native'
import { iconOfAsset } from '@/ui/icons/assetIcons'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface MenuRowItem {
  kind: number
  /** Path of an asset, or empty. */
  icon: string
  title: string
  subtitle?: string
}

const clubKind = 5
const featuredKind = 19

/** One way on from a menu: icon, title and an arrow. */
export function ProfileMenuRow<Item extends MenuRowItem>({
  item,
  onPress,
}: {
  item: Item
  onPress: (item: Item) => void
}) {
  const { roles, colors, isDark } = useTheme()
  const { kind, title, subtitle } = item
  const icon = iconOfAsset(item.icon)
  const isFeatured = kind === featuredKind
  const featuredColor = isDark ? '#FFFFFF' : '#0B5891'
  const iconColor = kind === clubKind ? colors.brandGreen : isFeatured ? featuredColor : roles.text
  return (
    <Pressable
      role="link"
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.row,
        subtitle !== undefined && styles.tall,
        { borderColor: roles.divider },
        pressed && { backgroundColor: roles.pressed },
      ]}
    >
      {icon && (
        <View style={styles.icon}>
          <Icon name={icon} size={isFeatured ? 26 : 21} color={iconColor} />
        </View>
      )}
      <View style={styles.texts}>
        <AppTranslatableText style={styles.title}>{title}</AppTranslatableText>
        {subtitle !== undefined && (
          <AppTranslatableText variant="caption" tone="textSecondary">
            {subtitle}
          </AppTranslatableText>
        )}
      </View>
      <Icon name="chevronRight" size={21} color={roles.textTertiary} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 57,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  tall: { minHeight: 68 },
  icon: { width: 26, alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, lineHeight: 20 },
})
