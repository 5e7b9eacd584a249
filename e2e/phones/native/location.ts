import { nativeSide } from './state'

const permission = () => ({
  status: { granted: 'granted', askable: 'undetermined', off: 'denied' }[nativeSide.positionPermission],
  granted: nativeSide.positionPermission === 'granted',
  canAskAgain: nativeSide.positionPermission !== 'off',
  expires: 'never',
})

async function position() {
  // `LocationUnauthorizedException`
  if (!permission().granted) throw new Error('Not authorized to use location services')
  return { coords: nativeSide.position, timestamp: 0 }
}

/** Where the phone is, as far as the reader lets an app know. */
export const locationModule = {
  getForegroundPermissionsAsync: async () => permission(),
  async requestForegroundPermissionsAsync() {
    if (nativeSide.positionPermission === 'askable')
      nativeSide.positionPermission = nativeSide.answerToPosition
    return permission()
  },
  hasServicesEnabledAsync: async () => true,
  getCurrentPositionAsync: position,
  getLastKnownPositionAsync: position,
  reverseGeocodeAsync: async () => [],
}
