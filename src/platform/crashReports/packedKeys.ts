/** What a standing key is about. The first that fits. */
const topics: readonly [topic: string, of: RegExp][] = [
  ['about_start', /^startup_/],
  ['about_project', /^(firebase|fiam)_/],
  ['about_page', /^(current|previous)_route_|^(nav|content)_/],
  ['about_link', /^(flow|entry)_/],
  ['about_device', /^(device|viewport)_|^app_(lifecycle_state|in_foreground)$/],
  ['about_notifications', /^(onesignal|notifications)_/],
  ['about_app', /^/],
]

const topicOf = (key: string) => topics.find(([, of]) => of.test(key))![0]

/** Letters a value. */
const longest = 1024

/**
 * The service has 64 places for keys, gives none back for as long as the app runs, and drops what finds none without a
 * word. So all that holds for every report shares a few places: "about_page" is `{"current_route_path":"/home",…}`.
 */
export class PackedKeys {
  private readonly standing = new Map<string, string>()

  /** The places that the new values change, with all that is to stand there. */
  set(keys: Readonly<Record<string, string>>): Record<string, string> {
    for (const [key, value] of Object.entries(keys)) this.standing.set(key, value)
    const changed = new Set(Object.keys(keys).map(topicOf))
    return Object.fromEntries([...changed].map((topic) => [topic, this.written(topic)]))
  }

  private written(topic: string): string {
    const told = [...this.standing].filter(([key, value]) => value !== '' && topicOf(key) === topic)
    return JSON.stringify(Object.fromEntries(told)).slice(0, longest)
  }
}
