/** Under this key the device remembers that a hint was shown. It outlasts a sign-out. */
export const coachMarkKey = (id: string) => `coach_mark_${id}`
