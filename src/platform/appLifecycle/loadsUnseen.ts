/** Readers open pages in other tabs, for later: there they want to find them ready. */
export const loadsUnseen = true
