import * as location from 'expo-location'
import { Linking } from 'react-native'
import { within } from '@/core/async/within'
import type { Coordinates, Position, PositionPermission } from './Position'

export function openPosition(): Position {
  return {
    permission: async () => permissionOf(await location.getForegroundPermissionsAsync()),
    ask: async () => permissionOf(await location.requestForegroundPermissionsAsync()),
    openSettings: () => Linking.openSettings(),
    isServiceOn: () => location.hasServicesEnabledAsync(),
    async current(patience, { isExact } = { isExact: false }) {
      let found: Coordinates | undefined
      const search = location
        .getCurrentPositionAsync({
          accuracy: location.Accuracy[isExact ? 'High' : 'Balanced'],
          // Android would ask whoever has switched its search off to switch it on, over any page. Closing that brings the reader
          // back to the app, where they are looked for anew.
          mayShowUserSettingsDialog: false,
        })
        .then(({ coords }) => {
          found = coords
        })
      await within(patience, search)
      if (!found) throw new Error('No position in time')
      return found
    },
    async lastKnown() {
      const known = await location.getLastKnownPositionAsync()
      return known ? { ...known.coords, at: known.timestamp } : undefined
    },
    async placeOf(place) {
      const [address] = await location.reverseGeocodeAsync(place)
      return address && { city: address.city?.trim() ?? '', country: address.country?.trim() ?? '' }
    },
  }
}

const permissionOf = (answer: { granted: boolean; canAskAgain: boolean }): PositionPermission =>
  answer.granted ? 'granted' : answer.canAskAgain ? 'askable' : 'off'
