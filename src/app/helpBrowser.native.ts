/** Phones need no help. */
export const helpBrowser = () => () => {}
