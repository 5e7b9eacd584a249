/** The phone's `fetch` doesn't know the browser's switch, but its caches read the headers. */
export const freshRequest: { cache?: RequestCache; headers?: Record<string, string> } = {
  headers: { 'Cache-Control': 'no-cache', Pragma: 'no-cache' },
}

/** Phones keep no answers: whoever asks often says what they have already. */
export const keepsAnswers = false
