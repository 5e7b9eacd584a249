import type { ReactNode } from 'react'
import { Modal, Platform, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { SafeAreaRoot } from '@/ui/layout/SafeArea'

interface LayerWindowProps {
  /** The phone's back button, which on Android doesn't reach the app while another window is open. */
  onClose: () => void
  children: ReactNode
}

/**
 * A place over everything. iOS shows no second `Modal` beside the first, none while one closes, and no share sheet
 * either: there it is a view above all others. Android has no such view, but its windows lie one over the other.
 */
export function LayerWindow({ onClose, children }: LayerWindowProps) {
  // What bars of the app cover on the page below is not covered here.
  const content = <SafeAreaRoot>{children}</SafeAreaRoot>
  if (Platform.OS === 'ios')
    return (
      <FullWindowOverlay>
        <View style={StyleSheet.absoluteFill}>{content}</View>
      </FullWindowOverlay>
    )
  return (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      {content}
    </Modal>
  )
}
