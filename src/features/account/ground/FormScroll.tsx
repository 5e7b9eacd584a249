import type { ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'

interface FormScrollProps {
  contentContainerStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Keeps the field that is written in above the keyboard. On iPhones the list itself makes room; Android did so for the
 * whole window until apps were drawn to the screen's edges, and leaves it to them since.
 */
export function FormScroll({ contentContainerStyle, children }: FormScrollProps) {
  return (
    <KeyboardAvoidingView behavior={Platform.OS === 'android' ? 'padding' : undefined} style={styles.room}>
      <ScrollView
        // With the keyboard open, the first tap already counts.
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ room: { flex: 1 } })
