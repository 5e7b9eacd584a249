/** Browsers have no such hints: screen readers tell there by themselves what a control does. */
export const useHint = (_?: string): string | undefined => undefined
