import { createContext } from 'react'
import type { Camera, Size } from './camera'

/** What a phone's map shows once it has come to rest. */
export const RestingMap = createContext<{ camera: Camera; size: Size } | undefined>(undefined)
