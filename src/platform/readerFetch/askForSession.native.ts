/** Phones forget nothing by themselves. */
export const askForSession = undefined
