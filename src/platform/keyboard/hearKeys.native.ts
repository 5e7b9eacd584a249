/** Phones see to that themselves. */
export const hearKeys = () => () => {}
