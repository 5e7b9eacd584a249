import { clearPreloadedSource, preload } from 'expo-audio'
import { Platform } from 'react-native'

/** Seconds before the end of what is heard: enough also where the network is slow. */
const soon = 30
/** Some ten minutes of speech. */
const shortRecording = 5_000_000

/** The next recording is fetched shortly before its turn: most readers stop listening before it comes to that. */
export class FetchedAhead {
  private next?: string
  private fetched?: { url: string; arrival: Promise<void> }

  follows(url: string | undefined) {
    const { fetched } = this
    this.next = url
    if (!fetched || fetched.url === url) return
    this.fetched = undefined
    // Android keeps it in memory until it is told otherwise, and that only once it has arrived.
    attempt(fetched.arrival.then(() => clearPreloadedSource(fetched.url)))
  }

  /** What is heard has so many seconds left. */
  remains(left: number) {
    const { next: url } = this
    if (url === undefined || this.fetched || left > soon) return
    const arrival = canBeFetched(url).then((may) => (may && this.next === url ? preload(url) : undefined))
    this.fetched = { url, arrival }
    attempt(arrival)
  }
}

/**
 * iOS keeps what could not be had, and the player would pass over it: any answer says that there is a network.
 * `AudioPreloadManager` on Android takes a recording into memory as a whole, however long it is.
 */
async function canBeFetched(url: string): Promise<boolean> {
  const { ok, headers } = await fetch(url, { method: 'HEAD' })
  if (Platform.OS !== 'android') return true
  const length = Number(headers.get('content-length'))
  return ok && length > 0 && length <= shortRecording
}

/** Without it the next recording begins a moment later. */
function attempt(work: Promise<unknown>) {
  work.catch(() => {})
}
