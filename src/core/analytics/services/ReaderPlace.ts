import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { seconds } from '@/core/time/durations'
import type { Coordinates, Position } from '@/platform/position/Position'
import type { CleverTapService } from './CleverTapService'

interface Needs {
  cleverTap: Pick<CleverTapService, 'isEnabled' | 'pushProfileFragment' | 'recordEvent' | 'setLocation'>
  /** Nothing where the device finds none. */
  position: Position | undefined
  preferences: Pick<SharedPreferencesService, 'setText' | 'remove'>
}

const patience = 8 * seconds
const cityKey = 'current_location_city_v1'
const countryKey = 'current_location_country_v1'

const keyOf = ({ latitude, longitude }: Coordinates) =>
  [latitude, longitude].map((degrees) => Number(degrees.toFixed(6))).join(',')

/** Lets campaigns know in which town the reader is, if the reader lets the newspaper know. */
export class ReaderPlace {
  private lastLocationKey = ''
  private lastPlaceKey = ''

  constructor(private readonly needs: Needs) {}

  /** At the start of the app, and for each further reader. Nobody is asked for anything. */
  async start(): Promise<void> {
    const { position } = this.needs
    this.lastLocationKey = ''
    this.lastPlaceKey = ''
    const isGranted = (await position?.permission().catch(() => undefined)) === 'granted'
    this.syncLocationPermission(isGranted, 'bootstrap', { emitEvent: false })
  }

  /** The reader has answered, here or in the device's settings. */
  syncLocationPermission(isGranted: boolean, source: string, { emitEvent = true } = {}) {
    const { cleverTap, preferences } = this.needs
    cleverTap.pushProfileFragment({ Permiso_Ubicacion: isGranted })
    if (isGranted) void this.syncLocation(source)
    else {
      // Whoever allows it again at the same place finds its name again.
      this.lastPlaceKey = ''
      for (const key of [cityKey, countryKey]) void preferences.remove(key)
    }
    if (emitEvent) cleverTap.recordEvent('location_permission_updated', { granted: isGranted, source })
  }

  /** True when the service knows where the reader is. */
  async syncLocation(source: string): Promise<boolean> {
    const { cleverTap, position } = this.needs
    // In browsers nobody would learn of it, and the reader would only see that they are looked for.
    if (!cleverTap.isEnabled || !position?.placeOf) return false
    try {
      if ((await position.permission()) !== 'granted')
        return refuse('No se sincroniza ubicación sin permisos', source)
      if (!(await position.isServiceOn())) return refuse('Servicio de ubicación deshabilitado', source)
      const place = await position.current(patience).catch((error) => {
        refuse(`Error obteniendo ubicación actual: ${error}`, source)
        return position.lastKnown()
      })
      if (!place) return refuse('No hay ubicación disponible para sincronizar', source)
      await this.updateLocation(place, source)
      return true
    } catch (error) {
      return refuse(`Error sincronizando ubicación: ${error}`, source)
    }
  }

  private async updateLocation(place: Coordinates, source: string) {
    const key = keyOf(place)
    if (key !== this.lastLocationKey) {
      const [latitude, longitude] = key.split(',').map(Number)
      this.needs.cleverTap.setLocation(latitude!, longitude!)
      this.lastLocationKey = key
    }
    if (key === this.lastPlaceKey) return
    const { city, country } = (await this.needs.position?.placeOf?.(place)) ?? { city: '', country: '' }
    // Next time it may be known.
    if (!city && !country) return void refuse('Sin datos de ciudad/pais para sincronizar', source)
    this.needs.cleverTap.pushProfileFragment({ Ubicacion_Ciudad: city, Ubicacion_Pais: country })
    void this.needs.preferences.setText(cityKey, city)
    void this.needs.preferences.setText(countryKey, country)
    this.lastPlaceKey = key
  }
}

function refuse(reason: string, source: string): false {
  log.debug(`[CLEVERTAP] ${reason} (${source})`)
  return false
}
