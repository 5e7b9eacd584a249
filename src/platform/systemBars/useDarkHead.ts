/** Browsers have no clock over the page. */
export function useDarkHead() {}
