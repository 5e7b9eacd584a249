import { benefits } from '../../content/club/benefits'
import type { Benefit } from '../../content/club/types'

interface Place {
  latitude: number
  longitude: number
}

const metresInDegree = 111_320
/** Every part of the world has a branch of each shop, as far from the next as a walk. */
const district = 0.018
/** In one street of Bogotá they all stand door to door. */
const clubStreet: Place = { latitude: 4.711, longitude: -74.072 }

/** Where the benefits can be used within some kilometres. */
export function benefitsNear(place: Place, kilometres: number, category?: number) {
  const isInClubStreet = distance(place, clubStreet) < 0.5
  return benefits
    .filter(({ ally }) => category === undefined || ally.category === category)
    .map((benefit, index) => ({ benefit, at: isInClubStreet ? doorOf(index) : branchOf(benefit, place) }))
    .filter(({ at }) => distance(place, at) <= kilometres)
    .map(({ benefit, at }) => ({
      nombreBeneficio: benefit.ally.name,
      descuento: benefit.discount,
      latitud: at.latitude.toFixed(6),
      longitud: at.longitude.toFixed(6),
      idBeneficio: benefit.id,
      imageLogo: `img/aliado-${benefit.ally.id}.png`,
      distancia: Number(distance(place, at).toFixed(3)),
      des_titulo: benefit.lead,
      segmento: benefit.tier,
      direccion: isInClubStreet
        ? 'Calle del Club'
        : `Calle ${10 + (benefit.id % 90)} # ${benefit.id % 30}-${benefit.id % 80}`,
    }))
}

const doorOf = (index: number): Place => ({
  ...clubStreet,
  longitude: clubStreet.longitude + index * 0.00005,
})

function branchOf({ id }: Benefit, { latitude, longitude }: Place): Place {
  const nearest = (degrees: number, offset: number) =>
    (Math.round(degrees / district - offset) + offset) * district
  return {
    latitude: nearest(latitude, scattered(id)),
    longitude: nearest(longitude, scattered(id + 0.5)),
  }
}

/** From 0 to 1, without an order that could be seen. */
const scattered = (seed: number) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1

/** In kilometres, on ground as flat as a city's. */
function distance(one: Place, other: Place): number {
  const north = one.latitude - other.latitude
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180)
  return (Math.hypot(north, east) * metresInDegree) / 1000
}
