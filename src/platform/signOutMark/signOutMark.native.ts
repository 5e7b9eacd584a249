/** Phones keep the session themselves, and forget it without asking anybody. */
export const signOutMark = {
  isSet: () => false,
  set() {},
  clear() {},
}
