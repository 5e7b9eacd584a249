import { KeyboardAvoidingView, Modal, Platform, Pressable, StyleSheet } from 'react-native'
import { useTheme } from '@/ui/theme'
import type { ModalLayerProps } from './ModalLayerProps'

/** The one layer over everything. */
export function ModalLayer({ isOpen, onClose, placement, children }: ModalLayerProps) {
  const { roles } = useTheme()
  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      animationType={placement === 'bottom' ? 'slide' : 'fade'}
      onRequestClose={onClose}
    >
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        accessibilityViewIsModal
        style={[styles.room, styles[placement]]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Cerrar"
          style={[StyleSheet.absoluteFill, placement !== 'free' && { backgroundColor: roles.scrim }]}
          onPress={onClose}
        />
        {children}
      </KeyboardAvoidingView>
    </Modal>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  free: {},
})
