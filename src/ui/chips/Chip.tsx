import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { chosen } from '@/platform/screenReader/spoken'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'

interface ChipProps {
  label: string
  onPress: () => void
  icon?: IconName
  iconColor?: string
  /** For a choice among others; leave it out where a chip only leads somewhere. */
  selected?: boolean
  /** `card`: the icon above a label of up to two lines, for grids of shortcuts. */
  kind?: 'pill' | 'card'
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The one chip of the app: a filter, a suggestion, a shortcut. */
export function Chip({
  label,
  onPress,
  icon,
  iconColor,
  selected,
  kind = 'pill',
  disabled,
  style,
}: ChipProps) {
  const { colors, roles } = useTheme()
  const isCard = kind === 'card'
  const ink = selected ? roles.onAccent : roles.text
  return (
    <Pressable
      role="button"
      {...chosen(selected)}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        isCard ? styles.card : styles.pill,
        { borderColor: isCard ? colors.border : roles.fieldOutline, backgroundColor: roles.surface },
        pressed && { backgroundColor: roles.surfaceMuted },
        selected && { borderColor: roles.accent, backgroundColor: roles.accent },
        disabled && styles.disabled,
        style,
      ]}
    >
      {icon && <Icon name={icon} size={17} color={iconColor ?? ink} />}
      <AppTranslatableText
        variant="label"
        numberOfLines={isCard ? 2 : 1}
        style={[isCard && styles.cardLabel, { color: ink }]}
      >
        {label}
      </AppTranslatableText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: radius.pill,
    borderWidth: 1,
  },
  card: {
    gap: space.xs,
    paddingHorizontal: space.l,
    paddingVertical: 6,
    borderRadius: 12,
    borderWidth: 1,
    minHeight: 44,
  },
  cardLabel: { ...font('IBMPlexSans', 400), fontSize: 13, lineHeight: 17 },
  disabled: { opacity: 0.4 },
})
