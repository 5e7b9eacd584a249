/** Height of the bar at the top of a screen, without the phone's own status bar. */
export const headerHeight = 55
