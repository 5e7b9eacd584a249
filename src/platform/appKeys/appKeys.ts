import type { AppKeys } from './keyNames'

/** Whoever opens a page can read all that it holds: the newspaper puts the keys in on the way. */
export const appKeys: AppKeys = {}
