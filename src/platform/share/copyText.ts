import { setStringAsync } from 'expo-clipboard'

/** Puts a text where the reader can paste it from. For phones. */
export const copyText = (text: string) => setStringAsync(text)
