import { Pressable, StyleSheet, View } from 'react-native'
import { SwitchTrack } from '@/ui/fields/SwitchTile'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

interface ProfileMenuRowProps {
  icon?: IconName
  title: string
  note?: string
  /** Its icon is larger, and in a colour of its own. */
  isFeatured?: boolean
  /** Of a row that is a switch. All others lead somewhere. */
  isOn?: boolean
  /** What it leads to is on its way. */
  isBusy?: boolean
  onPress: () => void
}

/** A row of a menu: icon, title, and an arrow or a switch. The whole row can be touched. */
export function ProfileMenuRow({
  icon,
  title,
  note,
  isFeatured,
  isOn,
  isBusy,
  onPress,
}: ProfileMenuRowProps) {
  const { roles, isDark } = useTheme()
  const name = useTranslated(title)
  const hint = useTranslated(note)
  const isSwitch = isOn !== undefined
  const featuredColor = isDark ? '#FFFFFF' : '#0B5891'
  return (
    <Pressable
      role={isSwitch ? 'switch' : 'link'}
      {...(isSwitch && { 'aria-checked': isOn, 'aria-label': name, accessibilityHint: hint })}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        note !== undefined && styles.tall,
        { borderColor: roles.divider },
        pressed && { backgroundColor: roles.pressed },
      ]}
    >
      {icon && (
        <View style={styles.icon}>
          <Icon name={icon} size={isFeatured ? 26 : 21} color={isFeatured ? featuredColor : roles.text} />
        </View>
      )}
      <View style={styles.texts}>
        <AppTranslatableText style={styles.title}>{title}</AppTranslatableText>
        {note !== undefined && (
          <AppTranslatableText variant="caption" tone="textSecondary">
            {note}
          </AppTranslatableText>
        )}
      </View>
      {isSwitch ? (
        <SwitchTrack isOn={isOn} />
      ) : isBusy ? (
        <Spinner size={21} />
      ) : (
        <Icon name="chevronRight" size={21} color={roles.textTertiary} />
      )}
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
