/** Phones begin with what comes first. */
export const heardFirst = { style: undefined }
