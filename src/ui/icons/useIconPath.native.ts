import { firstIcons } from './firstIcons'
import type { IconName } from './IconName'
import { laterIcons } from './laterIcons'

const paths = { ...firstIcons, ...laterIcons }

/** Phones have all drawings at once. */
export function useIconPath(name: IconName): string {
  return paths[name]
}
