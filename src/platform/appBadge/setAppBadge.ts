/** The number on the icon of an installed page; 0 takes it away. */
export async function setAppBadge(count: number): Promise<void> {
  await (count > 0 ? navigator.setAppBadge?.(count) : navigator.clearAppBadge?.())
}
