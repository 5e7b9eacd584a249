import type { Coordinates } from '@/platform/position/Position'
import { fieldsOf, numberIn, textIn } from '../data/readers'

/** A place where a benefit can be used. */
export interface NearbyBenefit extends Coordinates {
  readonly benefitId: number
  readonly name: string
  readonly discount: string
  readonly description: string
  readonly logo: string
  readonly address: string
}

export function nearbyFromJson(json: unknown, pictureAt: (path: string) => string): NearbyBenefit {
  const fields = fieldsOf(json)
  const degrees = (name: string) => {
    const value = Number.parseFloat(textIn(fields, name))
    if (Number.isNaN(value)) throw new TypeError(`"${name}" must be a place on the map`)
    return value
  }
  return {
    benefitId: numberIn(fields, 'idBeneficio'),
    name: textIn(fields, 'nombreBeneficio'),
    discount: textIn(fields, 'descuento'),
    description: textIn(fields, 'des_titulo'),
    logo: pictureAt(textIn(fields, 'imageLogo')),
    address: textIn(fields, 'direccion'),
    latitude: degrees('latitud'),
    longitude: degrees('longitud'),
  }
}

const earthRadius = 6_378_137
const radians = Math.PI / 180

/** In metres. */
export function distanceBetween(one: Coordinates, other: Coordinates): number {
  const half = (from: number, to: number) => Math.sin(((to - from) * radians) / 2) ** 2
  const angle =
    half(one.latitude, other.latitude) +
    Math.cos(one.latitude * radians) *
      Math.cos(other.latitude * radians) *
      half(one.longitude, other.longitude)
  return 2 * earthRadius * Math.asin(Math.min(1, Math.sqrt(angle)))
}

/** "A 350 m" */
export function distanceInWords(metres: number): string {
  if (metres < 1000) return `A ${Math.round(metres)} m`
  return `A ${(metres / 1000).toFixed(1).replace('.', ',')} km`
}
