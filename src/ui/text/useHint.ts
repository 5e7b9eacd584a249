/** Browsers have no such hints: screen readers tell there by themselves what a link does. */
export const useHint = (_: string) => undefined
