import { useIsLow } from '@/ui/theme'

/** Height of the bar at the top of a screen, without the phone's own status bar. */
export const headerHeight = 55

/** Of the paper's name in it. The smallest phones have less room between the buttons. */
export const headerLogoHeight = (width: number) => (width < 360 ? 22 : 26)

/** Where the window is low a bar is no higher than its buttons. */
export const useHeaderHeight = () => (useIsLow() ? 44 : headerHeight)
