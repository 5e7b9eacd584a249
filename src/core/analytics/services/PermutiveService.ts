import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { randomBytes } from '@/platform/randomBytes/randomBytes'

interface Needs {
  apiKey: string
  preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>
  fetch?: (address: string, init: RequestInit) => Promise<unknown>
}

const address = 'https://api.permutive.app/v2.0/events?sdkp=false'
const idKey = 'permutive_device_id'

/** Sorts readers into groups by the pages that they open. It knows devices, not people. */
export class PermutiveService {
  constructor(private readonly needs: Needs) {}

  async trackPageView(title: string, url: string): Promise<void> {
    const { apiKey, fetch: send = fetch } = this.needs
    const event = { name: 'Pageview', user_id: this.deviceId, properties: { client: { title, url } } }
    try {
      await send(address, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', 'X-API-Key': apiKey },
        body: JSON.stringify(event),
      })
    } catch (error) {
      log.debug(`PermutiveService: ${error}`)
    }
  }

  private get deviceId(): string {
    const { preferences } = this.needs
    const known = preferences.getText(idKey)
    if (known) return known
    const id = randomUuid()
    void preferences.setText(idKey, id)
    return id
  }
}

function randomUuid(): string {
  const bytes = randomBytes(16)
  bytes[6] = (bytes[6]! & 0x0f) | 0x40
  bytes[8] = (bytes[8]! & 0x3f) | 0x80
  const hex = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')
  return hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
}
