import { Linking } from 'react-native'
import { isRefusedAddress } from './isRefusedAddress'
import type { OutsideApps } from './OutsideApps'

export const outsideApps: OutsideApps = {
  tellsFailure: true,
  async canOpen(address) {
    if (isRefusedAddress(address)) return false
    // Phones answer only for schemes that the app has declared; web pages always find a browser.
    return /^https?:/i.test(address.trim()) || (await Linking.canOpenURL(address))
  },
  async open(address) {
    if (!isRefusedAddress(address)) await Linking.openURL(address)
  },
}
