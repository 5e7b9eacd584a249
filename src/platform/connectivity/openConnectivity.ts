import type { Connectivity } from './Connectivity'

export function openConnectivity(): Connectivity {
  return {
    mayAskForeignHosts: false,

    async hasNetwork() {
      return navigator.onLine
    },

    subscribe(listener) {
      const online = () => listener(true)
      const offline = () => listener(false)
      window.addEventListener('online', online)
      window.addEventListener('offline', offline)
      return () => {
        window.removeEventListener('online', online)
        window.removeEventListener('offline', offline)
      }
    },
  }
}
