import { createContext } from 'react'
import type { MapSurface } from './MapSurface'

/** The map that a pin stands on. */
export const SurfaceScope = createContext<MapSurface | undefined>(undefined)
