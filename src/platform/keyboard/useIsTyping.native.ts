import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** iPhones tell beforehand as well, which a page that has only just come may have missed. */
const moments = ['Will', 'Did'] as const

/** The phone's keyboard covers a part of the screen. */
export function useIsTyping(): boolean {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible())
  useEffect(() => {
    const listeners = moments.flatMap((moment) => [
      Keyboard.addListener(`keyboard${moment}Show`, () => setIsTyping(true)),
      Keyboard.addListener(`keyboard${moment}Hide`, () => setIsTyping(false)),
    ])
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return isTyping
}
