/** Phones don't tell. */
export const onTab = (_hear: () => void) => () => {}
