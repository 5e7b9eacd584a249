/** Phones press whatever has the focus by themselves. */
export function openLinksByKey(): () => void {
  return () => {}
}
