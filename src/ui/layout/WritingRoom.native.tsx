import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import { InnerInsets } from './SafeArea'

/** A page with a field at its foot, which stays in view while the reader writes. The keyboard covers the phone's own edge. */
export function WritingRoom({ children }: { children: ReactNode }) {
  const isTyping = useIsTyping()
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.room}>
      <InnerInsets covered={isTyping ? { bottom: 0 } : {}}>{children}</InnerInsets>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ room: { flex: 1 } })
