import type { Position, PositionPermission } from './Position'

/** Nobody has to answer a browser's question. After so many milliseconds it counts as not answered. */
const questionPatience = 20_000

/** For browsers that don't tell it: some views of other apps, and Safari, where it counts as never given. */
let lastAnswer: PositionPermission = 'askable'

/** Nothing on pages without encryption. */
export function openPosition(): Position | undefined {
  const { geolocation } = navigator
  if (!geolocation) return undefined
  const find = (patience: number, options?: PositionOptions) =>
    new Promise<GeolocationPosition>((resolve, reject) => {
      geolocation.getCurrentPosition(
        (found) => {
          lastAnswer = 'granted'
          resolve(found)
        },
        (error) => {
          if (error.code === 1) lastAnswer = 'off'
          reject(error)
        },
        { timeout: patience, ...options },
      )
      // The browser's own clock stands still while it asks the reader.
      setTimeout(() => reject(new Error('No position in time')), patience)
    })
  const permission = async () => {
    const told = await navigator.permissions?.query({ name: 'geolocation' })
    if (!told || (told.state === 'prompt' && lastAnswer === 'granted')) return lastAnswer
    return permissions[told.state]
  }
  return {
    permission,
    // Browsers ask when a position is wanted; any will do.
    ask: () =>
      find(questionPatience, { maximumAge: Number.POSITIVE_INFINITY }).then(() => 'granted', permission),
    isServiceOn: async () => true,
    current: async (patience, options) =>
      (await find(patience, { enableHighAccuracy: options?.isExact })).coords,
    lastKnown: () =>
      find(1000, { maximumAge: Number.POSITIVE_INFINITY, timeout: 0 }).then(
        ({ coords: { latitude, longitude }, timestamp }) => ({ latitude, longitude, at: timestamp }),
        () => undefined,
      ),
  }
}

const permissions: Record<PermissionState, PositionPermission> = {
  granted: 'granted',
  prompt: 'askable',
  denied: 'off',
}
