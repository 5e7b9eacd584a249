import { useEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'

/** Android tells only afterwards. */
const moment = Platform.OS === 'ios' ? 'Will' : 'Did'

/** The phone's keyboard covers a part of the screen. */
export function useIsTyping(): boolean {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible())
  useEffect(() => {
    const shown = Keyboard.addListener(`keyboard${moment}Show`, () => setIsTyping(true))
    const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => setIsTyping(false))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return isTyping
}
