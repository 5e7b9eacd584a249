import type { Connectivity } from './Connectivity'

type ExpoNetwork = typeof import('expo-network')
type NetworkState = import('expo-network').NetworkState

/** A build without the library never claims that the network is gone. */
export function openConnectivity(): Connectivity {
  const network = loadNetwork()
  return {
    mayAskForeignHosts: true,

    async hasNetwork() {
      try {
        return network ? isConnected(await network.getNetworkStateAsync(), network) : true
      } catch {
        return true
      }
    },

    subscribe(listener) {
      if (!network) return () => {}
      const subscription = network.addNetworkStateListener((state) => listener(isConnected(state, network)))
      return () => subscription.remove()
    },
  }
}

function isConnected({ type }: NetworkState, network: ExpoNetwork) {
  return type !== network.NetworkStateType.NONE
}

function loadNetwork(): ExpoNetwork | undefined {
  try {
    return require('expo-network')
  } catch {
    return undefined
  }
}
