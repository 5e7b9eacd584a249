/** Around what scrolls between a head and buttons, the keyboard's mark would be cut off. Written apart: a sheet's rule would lose to the page's. */
export const innerRing = { outlineOffset: -2 }
