/** How many sheets, dialogs and menus there are now. What comes by itself waits until the reader has done with them. */
export const openLayers = { count: 0 }
