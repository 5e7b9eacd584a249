import { openAuthSessionAsync } from 'expo-web-browser'

/**
 * Shows a sign-in page in the system's own browser, which the app can't look into. Gives the address by which the page
 * hands the reader back; nothing when they close it.
 */
export async function openAuthBrowser(page: string, redirectUri: string): Promise<string | undefined> {
  const result = await openAuthSessionAsync(page, redirectUri)
  return result.type === 'success' ? result.url : undefined
}
