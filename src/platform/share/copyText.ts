/** Puts a text where the reader can paste it from. For phones. */
export async function copyText(text: string): Promise<void> {
  const { setStringAsync }: typeof import('expo-clipboard') = require('expo-clipboard')
  await setStringAsync(text)
}
