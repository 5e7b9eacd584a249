import { openAuthSessionAsync } from 'expo-web-browser'

/**
 * Shows a sign-in page in the system's own browser, which the app can't look into. Gives the address by which the page
 * hands the reader back; nothing when they close it.
 *
 * On Android its window is one of the app's own, and goes when the reader is back. A window beside the app would stay, and
 * come again in place of every later page.
 */
export async function openAuthBrowser(page: string, redirectUri: string): Promise<string | undefined> {
  const result = await openAuthSessionAsync(page, redirectUri, { createTask: false })
  return result.type === 'success' ? result.url : undefined
}
