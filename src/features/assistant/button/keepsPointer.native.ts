/** A finger belongs to what it has touched. */
export const keepsPointer = {}
