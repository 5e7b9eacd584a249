import { Modal, Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'

interface OptionsMenuProps {
  /** Of the button that it hangs under, from the top of the screen. */
  buttonBottom: number
  onReport: () => void
  onClose: () => void
}

export function OptionsMenu({ buttonBottom, onReport, onClose }: OptionsMenuProps) {
  const { roles } = useTheme()
  return (
    <Modal visible transparent animationType="fade" onRequestClose={onClose}>
      <Pressable
        role="button"
        accessibilityLabel="Cerrar menú"
        style={StyleSheet.absoluteFill}
        onPress={onClose}
      />
      <View
        role="menu"
        style={[
          styles.menu,
          { top: buttonBottom + 4, backgroundColor: roles.surface, borderColor: roles.divider },
        ]}
      >
        <Pressable
          role="menuitem"
          onPress={onReport}
          style={({ pressed }) => [styles.entry, pressed && { backgroundColor: roles.surfaceMuted }]}
        >
          <AppText>Reportar error</AppText>
          <Icon name="flag" size={20} color={roles.text} />
        </Pressable>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: space.m,
    borderRadius: radius.m,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.16)',
    overflow: 'hidden',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
    height: 48,
    paddingHorizontal: space.l,
  },
})
