import { useEffect, useState } from 'react'
import { BackHandler } from 'react-native'

/**
 * Android lays a film that fills the screen above the whole app, but gives the back button to the page below. Takes it
 * before anybody else as long as the returned function was last told `true`.
 */
export function useBackFromFullScreen(leave: () => void): (isFull: boolean) => void {
  const [isFull, setFull] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever listens anew is asked first
  useEffect(() => {
    if (!isFull) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      leave()
      setFull(false)
      return true
    })
    return () => subscription.remove()
  }, [isFull])
  return setFull
}
