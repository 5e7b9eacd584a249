import { openBrowserAsync } from 'expo-web-browser'
import { Linking, Platform } from 'react-native'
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
    if (isRefusedAddress(address)) return
    if (!comesBack(address)) return void (await Linking.openURL(address))
    // Beside the app, the window of an earlier page would come in place of this one.
    await openBrowserAsync(address, { createTask: false })
  },
}

/** Android hands pages of the site to the app that has asked for them, which is this one: a browser must be named. */
function comesBack(address: string): boolean {
  const site = process.env.EXPO_PUBLIC_SITE_DOMAIN
  const host = /^https:\/\/([^/?#:]+)/i.exec(address.trim())?.[1]?.toLowerCase()
  return Platform.OS === 'android' && site !== undefined && (host === site || host === `www.${site}`)
}
