import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network'
import type { Connectivity } from './Connectivity'

export function openConnectivity(): Connectivity {
  return {
    mayAskForeignHosts: true,

    async hasNetwork() {
      try {
        return isConnected(await getNetworkStateAsync())
      } catch {
        return true
      }
    },

    subscribe(listener) {
      let known: NetworkState = {}
      const subscription = addNetworkStateListener((state) => {
        const isOther = state.type !== known.type
        const isOpened = state.isInternetReachable && !known.isInternetReachable
        known = state
        // Android also tells of each change in the strength of the signal: whoever waits for a recording would begin anew each time.
        if (isOther || isOpened) listener(isConnected(state))
      })
      return () => subscription.remove()
    },
  }
}

const isConnected = ({ type }: NetworkState) => type !== NetworkStateType.NONE
