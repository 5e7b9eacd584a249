import type { AnalyticsReceiver } from './AnalyticsReceiver'

/** Browsers report to the newsroom's notebook only. */
export const openCleverTap = (): AnalyticsReceiver | undefined => undefined
