/** Phones have no wheel. */
export function useWheelTurns(_room: unknown, _onTurn: (by: 1 | -1) => void) {}
