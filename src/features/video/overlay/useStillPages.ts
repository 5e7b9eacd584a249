/** Browsers don't turn a window back: whatever it is like after the film, the pages have that size. */
export const useStillPages = (hasFilm: boolean): boolean => hasFilm
