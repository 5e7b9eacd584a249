/** What a request carries that no cache on the way may answer. */
export const freshRequest: { cache?: RequestCache; headers?: Record<string, string> } = { cache: 'no-cache' }
