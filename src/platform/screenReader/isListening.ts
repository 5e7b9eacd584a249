/** The reader has the screen read aloud. Browsers don't tell. */
export function isListening(): boolean {
  return false
}
