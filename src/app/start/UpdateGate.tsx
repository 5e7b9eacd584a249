/** Nothing to ask in browsers. */
export const UpdateGate = () => null
