import { Platform } from 'react-native'
import { nativeSide } from './state'

/** While the search is switched off for all apps, `authorizationStatus` on iOS says that each was refused. */
const given = () =>
  Platform.OS === 'ios' && !nativeSide.findsPositions ? 'off' : nativeSide.positionPermission

const permission = () => ({
  status: { granted: 'granted', askable: 'undetermined', off: 'denied' }[given()],
  granted: given() === 'granted',
  canAskAgain: given() !== 'off',
  expires: 'never',
})

async function position({ mayShowUserSettingsDialog = true } = {}) {
  // `LocationUnauthorizedException`
  if (!permission().granted) throw new Error('Not authorized to use location services')
  if (nativeSide.findsPositions) return { coords: nativeSide.position, timestamp: 0 }
  // `getCurrentPositionAsync` in `LocationModule.kt`
  if (mayShowUserSettingsDialog && Platform.OS === 'android') nativeSide.positionDialogs++
  throw new Error('Location request failed due to unsatisfied device settings')
}

/** Where the phone is, as far as the reader lets an app know. */
export const locationModule = {
  getForegroundPermissionsAsync: async () => permission(),
  async requestForegroundPermissionsAsync() {
    if (given() === 'askable') nativeSide.positionPermission = nativeSide.answerToPosition
    return permission()
  },
  hasServicesEnabledAsync: async () => nativeSide.findsPositions,
  getCurrentPositionAsync: position,
  getLastKnownPositionAsync: async () => (nativeSide.findsPositions ? position() : null),
  reverseGeocodeAsync: async () => [],
}
