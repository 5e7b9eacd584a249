/** A control that is chosen or in force says so; left out, it is no choice at all. */
export const chosen = (isChosen: boolean | undefined) => ({ 'aria-pressed': isChosen })

/** What changes here is said as soon as the reader pauses. */
export const tellsChanges = { 'aria-live': 'polite' } as const

/** What a control that stands there many times belongs to: said after its name. Takes the `id` of an element. */
export const describedBy = (id: string | undefined) => ({ 'aria-describedby': id })

/** A card is a link inside a heading. */
export const headlineRole = undefined
