import { requireOptionalNativeModule } from 'expo'
import { AppRegistry, Platform } from 'react-native'
import type { Car } from './Car'
import { CarLine } from './CarLine'

/** Our own module, in `modules/car`. */
interface CarModule {
  /** The module keeps what the car says until somebody listens. */
  addListener(event: 'said', listener: (event: { text: string }) => void): unknown
  say(text: string): void
}

/** Calls `serve` once, when a car first asks for something: the phone may have started the app for it, without a screen. */
export function listenForCars(serve: (car: Car) => void) {
  const native = requireOptionalNativeModule<CarModule>('Car')
  if (!native) return
  const system = Platform.OS === 'ios' ? 'carplay' : 'android_auto'
  const line = new CarLine(system, (text) => native.say(text))
  let isServed = false
  // Android stops the timers of an app that nobody looks at, unless such a task is under way. The car ends it.
  if (Platform.OS === 'android') AppRegistry.registerHeadlessTask('car', () => () => new Promise(() => {}))
  native.addListener('said', ({ text }) => {
    if (!isServed) serve(line)
    isServed = true
    line.receive(text)
  })
}
