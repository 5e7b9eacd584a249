/** Phones move from tab to tab by themselves. */
export const tabKeys = {}
