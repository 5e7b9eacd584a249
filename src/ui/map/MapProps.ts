import type { ReactNode, Ref } from 'react'
import type { ImageSourcePropType } from 'react-native'
import type { Size } from '@/ui/layout/geometry'
import type { Camera, CameraLimits, GeoPoint } from './camera'

export interface MapPolygon {
  outerRing: readonly GeoPoint[]
  holes: readonly (readonly GeoPoint[])[]
}

export interface MapArea {
  id: string
  /** The same list each time: outlines are dear, colours are not. */
  polygons: readonly MapPolygon[]
  fill: string
  border: string
  borderWidth: number
}

export interface MapControls {
  camera: () => Camera
  /** In `duration` milliseconds, or at once. A finger that drags the map ends the movement. */
  moveTo: (camera: Camera, duration?: number) => void
}

/**
 * A map that readers move with their fingers: areas in colours, streets, or both, with anything standing on it.
 *
 *     <MapView label="Mapa de Colombia" start={(size) => fitted(colombia, size, covered)} areas={areas} …>
 *       <MapMarks picture={pin} size={pinSize} marks={benefits} onPress={choose} />
 *       <MapPin at={reader}><Dot /></MapPin>
 *     </MapView>
 *
 * Marks are many and alike; a pin is anything that is only looked at. The one thing with buttons of its own is the `card`.
 * What the marks stand for must be had beside the map, too: neither keys nor a phone's screen reader get at them.
 */
export interface MapProps {
  label: string
  /** What it shows first, once its size is known. */
  start: (size: Size) => Camera
  limits: CameraLimits
  background: string
  /** The last ones lie on top. */
  areas?: readonly MapArea[]
  /** Address of the pictures that streets are made of, with {z}, {x} and {y}. */
  tiles?: string
  /** A map that is only looked at. */
  still?: boolean
  /** Phones' fingers may turn and tilt it; a compass leads back. */
  turns?: boolean
  onPress?: (at: GeoPoint) => void
  /** The map has come to rest. `byHand`: because of the reader, not of `moveTo`. */
  onRest?: (camera: Camera, byHand: boolean) => void
  controls?: Ref<MapControls>
  /** Stands on its point, over everything else on the map. */
  card?: PinProps
  /** Marks and pins. */
  children?: ReactNode
}

export interface PinProps {
  /** The middle of the pin's lower edge stands here. */
  at: GeoPoint
  children: ReactNode
}

export interface Mark {
  id: string
  at: GeoPoint
  /** For who can't see it. */
  label: string
}

export interface MarksProps {
  /** The same for all. The middle of its lower edge stands on the point. */
  picture: ImageSourcePropType
  size: Size
  marks: readonly Mark[]
  onPress: (id: string) => void
}
