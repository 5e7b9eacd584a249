import { Platform } from 'react-native'
import { useTextScale } from './useTextScale'

/** How much larger pages inside the app must write by themselves: Android's web view does it for them, that of iPhones not. */
export function useFrameLetters(): number {
  const scale = useTextScale()
  return Platform.OS === 'ios' ? scale : 1
}
