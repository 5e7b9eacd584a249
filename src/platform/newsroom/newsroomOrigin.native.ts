import { Platform } from 'react-native'

/** The newsroom on the developer's own machine, which an Android emulator sees under another address. */
export function newsroomOrigin(): string {
  return `http://${Platform.OS === 'android' ? '10.0.2.2' : 'localhost'}:8080`
}
