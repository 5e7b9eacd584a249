/** Phones have a launch picture of their own. */
export function keepSight(_look: { isDark: boolean; urgent?: { row: string; roomBelow: number } }) {}
export function forgetSight() {}
