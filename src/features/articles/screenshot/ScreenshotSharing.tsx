import type { ScreenshotSharingProps } from './ScreenshotSharingProps'

/** No browser tells of screenshots. */
export const ScreenshotSharing = (_props: ScreenshotSharingProps) => null
