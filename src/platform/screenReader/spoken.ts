/** A control that is chosen or in force says so; left out, it is no choice at all. */
export const chosen = (isChosen: boolean | undefined) => ({ 'aria-pressed': isChosen })

/** What changes here is said as soon as the reader pauses. */
export const tellsChanges = { 'aria-live': 'polite' } as const

/** A card is a link inside a heading. */
export const headlineRole = undefined
