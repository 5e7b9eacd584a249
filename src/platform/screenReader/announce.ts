/** Browsers say what changes in a live region by themselves. */
export function announce(_: string) {}
