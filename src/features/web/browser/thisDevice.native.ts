import { Platform } from 'react-native'

/** A web view keeps its own pages, and is too heavy to have one for each. */
export const thisDevice = {
  eachPageIsOwn: false,
  savesFiles: false,
  seesAllLinks: true,
  keepsPageUnderFailure: Platform.OS === 'ios',
  /** An iPhone keeps the words of a page clear of its edges. */
  coversEdges: Platform.OS === 'android',
  /** Web views don't call themselves Safari, and the page would take an iPhone for something else. */
  nameOnResults:
    Platform.OS === 'ios'
      ? 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.0 Mobile/15E148 Safari/604.1'
      : undefined,
}
