import { openAuthSessionAsync } from 'expo-web-browser'

/**
 * Shows a sign-in page in the system's own browser, which the app can't look into. Gives the address by which the page
 * hands the reader back; nothing when they close it.
 *
 * On Android its window lies beside the app: one of the app's own would be gone as soon as the reader, who fetches a code from
 * their mail, comes back by the app's icon.
 */
export async function openAuthBrowser(page: string, redirectUri: string): Promise<string | undefined> {
  const result = await openAuthSessionAsync(page, redirectUri)
  return result.type === 'success' ? result.url : undefined
}
