/** Phones translate no pages. */
export const keepAsWritten = undefined
