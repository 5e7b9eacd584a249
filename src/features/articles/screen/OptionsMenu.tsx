import type { RefObject } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface OptionsMenuProps {
  isOpen: boolean
  anchor: RefObject<ViewInstance | null>
  onReport: () => void
  onClose: () => void
}

export function OptionsMenu({ isOpen, anchor, onReport, onClose }: OptionsMenuProps) {
  const { roles } = useTheme()
  return (
    <AnchoredMenu isOpen={isOpen} onClose={onClose} label="Más opciones" anchor={anchor} width={200}>
      <View role="menu">
        <Pressable
          role="menuitem"
          onPress={onReport}
          style={({ pressed }) => [styles.entry, pressed && { backgroundColor: roles.surfaceMuted }]}
        >
          <AppTranslatableText style={styles.name}>Reportar error</AppTranslatableText>
          <Icon name="flag" size={20} color={roles.text} />
        </Pressable>
      </View>
    </AnchoredMenu>
  )
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.s,
    minHeight: 48,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
  },
})
