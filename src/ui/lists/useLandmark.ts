import type { ViewProps } from 'react-native'

/**
 * Tells the list around it what stands here, a story or an entry of a running coverage: whoever reads that keeps it
 * before them when newer things come above it.
 */
export const useLandmark = (thing?: string) => ({ dataSet: { landmark: thing } }) as ViewProps
