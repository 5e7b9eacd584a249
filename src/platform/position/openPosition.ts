import type { Coordinates, Position, PositionPermission } from './Position'

/** Nothing on pages without encryption. */
export function openPosition(): Position | undefined {
  const { geolocation } = navigator
  if (!geolocation) return undefined
  const find = (options: PositionOptions) =>
    new Promise<Coordinates>((resolve, reject) =>
      geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options),
    )
  const permission = async () =>
    permissions[(await navigator.permissions.query({ name: 'geolocation' })).state]
  return {
    permission,
    // Browsers ask when a position is wanted.
    ask: () => find({}).then(() => 'granted', permission),
    isServiceOn: async () => true,
    current: (timeout, options) => find({ timeout, enableHighAccuracy: options?.isExact }),
    lastKnown: () => find({ maximumAge: Number.POSITIVE_INFINITY, timeout: 0 }).catch(() => undefined),
    placeOf: async () => undefined,
  }
}

const permissions: Record<PermissionState, PositionPermission> = {
  granted: 'granted',
  prompt: 'askable',
  denied: 'off',
}
