import type { ReactNode } from 'react'
import { Platform, ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard'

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
    <AboveKeyboard isNeeded={Platform.OS === 'android'}>
      <ScrollView
        // With the keyboard open, the first tap already counts.
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
    </AboveKeyboard>
  )
}
