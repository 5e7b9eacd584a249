import type { ReactNode } from 'react'
import { Platform } from 'react-native'
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard'

/** From Android 10 on web views are renewed with the phone's browser, and leave room for the keyboard themselves. */
const android10 = 29

/** Around a whole web page: on old phones the keyboard would cover the fields in its lower half. */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const isOld = Platform.OS === 'android' && Number(Platform.Version) < android10
  return <AboveKeyboard isNeeded={isOld}>{children}</AboveKeyboard>
}
