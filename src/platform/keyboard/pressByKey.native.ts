/** Phones press whatever has the focus, and move from one to the next, by themselves. */
export const pressByKey = () => () => {}
