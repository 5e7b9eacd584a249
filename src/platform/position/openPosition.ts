import type { Coordinates, Position, PositionPermission } from './Position'

/** Nobody has to answer a browser's question. After so many milliseconds it counts as not answered. */
const questionPatience = 20_000

/** For web views of other apps, which don't tell it. */
let lastAnswer: PositionPermission = 'askable'

/** Nothing on pages without encryption. */
export function openPosition(): Position | undefined {
  const { geolocation } = navigator
  if (!geolocation) return undefined
  const find = (patience: number, options?: PositionOptions) =>
    new Promise<Coordinates>((resolve, reject) => {
      geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
        timeout: patience,
        ...options,
      })
      // The browser's own clock stands still while it asks the reader.
      setTimeout(() => reject(new Error('No position in time')), patience)
    })
  const permission = async () => {
    const told = await navigator.permissions?.query({ name: 'geolocation' })
    return told ? permissions[told.state] : lastAnswer
  }
  return {
    permission,
    // Browsers ask when a position is wanted; any will do.
    ask: () =>
      find(questionPatience, { maximumAge: Number.POSITIVE_INFINITY }).then(
        () => {
          lastAnswer = 'granted'
          return lastAnswer
        },
        ({ code }) => {
          if (code === 1) lastAnswer = 'off'
          return permission()
        },
      ),
    isServiceOn: async () => true,
    current: (patience, options) => find(patience, { enableHighAccuracy: options?.isExact }),
    lastKnown: () => find(1000, { maximumAge: Number.POSITIVE_INFINITY, timeout: 0 }).catch(() => undefined),
  }
}

const permissions: Record<PermissionState, PositionPermission> = {
  granted: 'granted',
  prompt: 'askable',
  denied: 'off',
}
