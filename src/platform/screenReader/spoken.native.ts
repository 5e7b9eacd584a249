/** Phones know no pressed buttons: what is chosen is "selected" there. */
export const chosen = (isChosen: boolean | undefined) =>
  isChosen === undefined ? {} : { accessibilityState: { selected: isChosen } }

/** By this name texts take it as well. iPhones know no such places: `announce` speaks for them. */
export const tellsChanges = { accessibilityLiveRegion: 'polite' } as const

/** Phones know no such relations. What stands in a card is one of its actions there. */
export const describedBy = (_id: string | undefined) => ({})

/** A control has one role there. Who listens jumps from heading to heading; that a card opens is said by its hint. */
export const headlineRole = 'heading'
