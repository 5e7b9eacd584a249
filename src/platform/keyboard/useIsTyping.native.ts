import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** The phone's keyboard covers a part of the screen. */
export function useIsTyping(): boolean {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible())
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsTyping(true))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsTyping(false))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return isTyping
}
