/** So many milliseconds after a page has come, a touch on it was meant for the one below: the second of two quick taps. */
export const justCome = 350
