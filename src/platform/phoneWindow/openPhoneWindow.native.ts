import { requireOptionalNativeModule } from 'expo'
import type { PhoneWindow } from './PhoneWindow'

/** Our own module, in `modules/small-window`. */
interface SmallWindowModule {
  addListener(event: 'change', listener: (event: { isSmall: boolean }) => void): { remove(): void }
  isSupported(): boolean
  /** 0 when the window should stay behind. */
  follow(shape: number): void
}

/** Only Android can do it, and not every phone with it; a build without the module does without. */
export function openPhoneWindow(): PhoneWindow | undefined {
  const native = requireOptionalNativeModule<SmallWindowModule>('SmallWindow')
  if (!native?.isSupported()) return undefined
  return {
    subscribe(listener) {
      const subscription = native.addListener('change', (event) => listener(event.isSmall))
      return () => subscription.remove()
    },
    follow: (shape) => native.follow(shape ?? 0),
  }
}
