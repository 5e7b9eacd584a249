/** Phones say the chosen tab; a heading that cannot be touched would only be in the way. */
export function UnseenHeading(_: { text: string }) {
  return null
}
