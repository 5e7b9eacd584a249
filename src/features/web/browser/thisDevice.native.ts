import { Platform } from 'react-native'

/** A web view keeps its own pages, and is too heavy to have one for each. */
export const thisDevice = {
  eachPageIsOwn: false,
  savesFiles: false,
  seesAllLinks: true,
  keepsPageUnderFailure: Platform.OS === 'ios',
}
