import { Pressable, StyleSheet, View } from 'react-native'
import { SwitchTrack } from '@/ui/fields/SwitchTile'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

interface SwitchRowProps {
  icon: IconName
  title: string
  note: string
  isOn: boolean
  onToggle: () => void
}

/** A row of a menu that switches something on and off. The whole row can be touched. */
export function SwitchRow({ icon, title, note, isOn, onToggle }: SwitchRowProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      aria-label={useTranslated(title)}
      accessibilityHint={useTranslated(note)}
      onPress={onToggle}
      style={({ pressed }) => [
        styles.row,
        { borderColor: roles.divider },
        pressed && { backgroundColor: roles.pressed },
      ]}
    >
      <View style={styles.icon}>
        <Icon name={icon} size={21} color={roles.text} />
      </View>
      <View style={styles.texts}>
        <AppTranslatableText style={styles.title}>{title}</AppTranslatableText>
        <AppTranslatableText variant="caption">{note}</AppTranslatableText>
      </View>
      <SwitchTrack isOn={isOn} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 68,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  icon: { width: 26, alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, lineHeight: 20 },
})
