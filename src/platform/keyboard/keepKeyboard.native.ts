/** Phones have no focus that could be lost. */
export const keepKeyboard = () => () => {}
