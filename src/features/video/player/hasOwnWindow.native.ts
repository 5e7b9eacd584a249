import { Platform } from 'react-native'

/** The phone can show a film of a web page in a small window above all apps. */
export const hasOwnWindow = Platform.OS === 'ios'
