/** What a request carries that no cache on the way may answer. */
export const freshRequest: { cache?: RequestCache; headers?: Record<string, string> } = { cache: 'no-cache' }

/** Browsers keep each answer, and fetch only what has changed since. */
export const keepsAnswers = true
