/** Phones have all fonts with the app. */
export const fetchFontsAgain = () => () => {}
