/** Browsers let lines grow as their letters do. */
export function growLines() {}
export const grownLine = (height: number) => height
