/** Browsers have none of them. */
export function openInAppMessages(): ((isSuppressed: boolean) => Promise<unknown>) | undefined {
  return undefined
}
