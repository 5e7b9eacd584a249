/** A browser saves what a page has drawn by itself. */
export const ownImages: string[] = []
