import { clamp } from '@/core/numbers/clamp'
import { type JsonMap, textOf } from '@/core/text/json'
import { wordsOf } from '@/features/news/model/jsonValues'
import type { Coordinates } from '@/platform/position/Position'
import { idOf, numberOf } from '../data/numbers'

/** A place where a benefit can be used. */
export interface NearbyBenefit extends Coordinates {
  readonly benefitId: number
  readonly name: string
  readonly discount: string
  readonly description: string
  readonly logo: string
  readonly address: string
}

export function nearbyFromJson(json: JsonMap, pictureAt: (path: string) => string): NearbyBenefit {
  const [latitude, longitude] = [numberOf(json.latitud), numberOf(json.longitud)]
  const name = wordsOf(json.nombreBeneficio)
  if (!latitude || !longitude || !name) throw new TypeError('A branch needs a name and its place on the map')
  return {
    benefitId: idOf(json.idBeneficio),
    name,
    discount: wordsOf(json.descuento),
    description: wordsOf(json.des_titulo),
    logo: pictureAt(textOf(json.imageLogo)),
    address: wordsOf(json.direccion),
    // Phones' maps fail at a place beyond their edge.
    latitude: clamp(latitude, -85, 85),
    longitude: longitude - 360 * Math.round(longitude / 360),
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

/** "350 m", in every language. */
export function distanceInWords(metres: number): string {
  if (metres < 1000) return `${Math.round(metres)} m`
  return `${(metres / 1000).toFixed(1).replace('.', ',')} km`
}
