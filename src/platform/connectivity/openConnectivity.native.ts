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
      const subscription = addNetworkStateListener((state) => listener(isConnected(state)))
      return () => subscription.remove()
    },
  }
}

const isConnected = ({ type }: NetworkState) => type !== NetworkStateType.NONE
