import { nativeSdk } from '../nativeSdk/nativeSdk'
import type { ClaritySdk } from './ClaritySdk'

type Library = typeof import('@microsoft/react-native-clarity')

/** Nothing in a build without the service's key. */
export function openClarity(): ClaritySdk | undefined {
  const sdk = nativeSdk('Clarity', () => require('@microsoft/react-native-clarity') as Library)
  return (
    sdk && {
      start: (projectId, onVisit) =>
        new Promise((resolve) => {
          sdk.setOnSessionStartedCallback(() => {
            resolve()
            onVisit()
          })
          sdk.initialize(projectId)
        }),
      startNewSession: () => new Promise((resolve) => sdk.startNewSession(() => resolve())),
      setCurrentScreenName: (name) => sdk.setCurrentScreenName(name),
      setCustomTag: (name, value) => sdk.setCustomTag(name, value),
    }
  )
}
