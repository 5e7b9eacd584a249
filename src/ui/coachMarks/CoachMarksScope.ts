import { createContext, useContext } from 'react'
import type { CoachMarks } from './CoachMarks'

/** For screens that show new readers around: `useCoachMarks()?.start(tour)`. Absent where no hints can be shown. */
export const CoachMarksScope = createContext<CoachMarks | undefined>(undefined)

export const useCoachMarks = () => useContext(CoachMarksScope)
