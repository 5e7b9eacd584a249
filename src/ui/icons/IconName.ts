import type { firstIcons } from './firstIcons'
import type { laterIcons } from './laterIcons'

export type IconName = keyof typeof firstIcons | keyof typeof laterIcons

/** The signs of other companies are areas, not lines. */
export const solidIcons: ReadonlySet<string> = new Set<IconName>(['google', 'apple'])
