/** The same app in other tabs of this browser: the returned function calls them, and `onCall` is called by theirs. */
export function callOtherTabs(name: string, onCall: () => void): () => void {
  try {
    const channel = new BroadcastChannel(`kovarelo.${name}`)
    channel.onmessage = onCall
    return () => channel.postMessage('')
  } catch {
    // Firefox refuses it to whoever blocks cookies.
    return () => {}
  }
}
