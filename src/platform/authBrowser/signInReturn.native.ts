/** Phones come back by the app's own scheme, and hand that over as they do with every link. */
export const signInReturn = () => ({})
