import { Platform } from 'react-native'
import { later } from './clocks'
import { nativeSide } from './state'

const stateOf = (hasNetwork: boolean) =>
  hasNetwork
    ? { type: 'WIFI', isConnected: true, isInternetReachable: true }
    : { type: 'NONE', isConnected: false, isInternetReachable: false }

type Listener = (state: ReturnType<typeof stateOf>) => void
const listeners = new Set<Listener>()

/** Phones tell at once that the network is gone; `NetworkModule.kt` waits a moment before it says that one is there. */
let told = true
let isThere = true
Object.defineProperty(nativeSide, 'hasNetwork', {
  enumerable: true,
  get: () => isThere,
  set(hasNetwork: boolean) {
    isThere = hasNetwork
    later(tell, hasNetwork && Platform.OS === 'android' ? 250 : 0)
  },
})

function tell() {
  if (told === isThere) return
  told = isThere
  for (const listener of listeners) listener(stateOf(told))
}

/** `onCapabilitiesChanged` in `NetworkModule.kt`: on the way, the signal grows stronger and weaker all the time. */
let isOnTheWay = false
function changeSignal() {
  if (told && isThere) for (const listener of listeners) listener(stateOf(true))
  later(changeSignal, 200).unref()
}

export const networkModule = {
  getNetworkStateAsync: async () => stateOf(nativeSide.hasNetwork),
  addListener(_: 'onNetworkStateChanged', listener: Listener) {
    listeners.add(listener)
    if (!isOnTheWay && Platform.OS === 'android') changeSignal()
    isOnTheWay = true
    return { remove: () => listeners.delete(listener) }
  },
}
