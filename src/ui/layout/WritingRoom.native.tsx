import type { ReactNode } from 'react'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import { AboveKeyboard } from './AboveKeyboard'
import { InnerInsets } from './SafeArea'

/** A page with a field at its foot, which stays in view while the reader writes. The keyboard covers the phone's own edge. */
export function WritingRoom({ children }: { children: ReactNode }) {
  const isTyping = useIsTyping()
  return (
    <AboveKeyboard>
      <InnerInsets covered={isTyping ? { bottom: 0 } : {}}>{children}</InnerInsets>
    </AboveKeyboard>
  )
}
