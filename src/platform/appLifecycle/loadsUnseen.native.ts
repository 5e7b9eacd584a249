/** A notification or a car may start the app with nobody before it. */
export const loadsUnseen = false
