import type { AppUpdateService } from '@/features/updates/AppUpdateService'
import type { Services } from './Services'

/** A browser has the newest app at each visit. */
export const openUpdates = (_app: Services): AppUpdateService | undefined => undefined
