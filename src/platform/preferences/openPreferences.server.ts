import { MemoryPreferences } from './MemoryPreferences'

/** A newsroom draws for nobody in particular. */
export const openPreferences = async () => new MemoryPreferences()
