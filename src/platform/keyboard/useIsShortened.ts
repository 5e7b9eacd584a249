/** The keyboard makes the page shorter. Browsers lay it over one that stays as it is, and move to the field by themselves. */
export const useIsShortened = () => false
