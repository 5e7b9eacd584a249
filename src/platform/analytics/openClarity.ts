import type { ClaritySdk } from './ClaritySdk'

/** Visits in browsers aren't played back. */
export const openClarity = (): ClaritySdk | undefined => undefined
