import { capitalised } from '@/core/text/capitalised'
import { isJsonObject } from '@/core/text/json'
import type { GeoPoint } from '@/ui/map/camera'
import type { MapPolygon } from '@/ui/map/MapProps'
import { departmentCodeOf, departmentNames } from '../../model/departments'
import type { DepartmentShape } from './DepartmentShape'
import { boundsOf, centreOfMass, insideOf } from './geometry'
import { drawnIslands, islandsAnchor, islandsBounds, islandsCode } from './islands'

const codeFields = ['DPTO_CCDGO', 'id', 'ID', 'codigo', 'code']
const nameFields = ['DPTO_CNMBR', 'name', 'NOMBRE', 'nombre', 'depto']

/** Reads outlines in GeoJSON, with the fields that the country's offices use. What can't be read is left out. */
export function parseDepartmentShapes(document: unknown): DepartmentShape[] {
  if (!isJsonObject(document)) throw new Error('GeoJSON root must be an object.')
  const { features } = document
  if (!Array.isArray(features)) throw new Error('GeoJSON FeatureCollection must include a features list.')
  return features.flatMap((feature) => shapeOf(feature) ?? [])
}

function shapeOf(feature: unknown): DepartmentShape | undefined {
  if (!isJsonObject(feature) || !isJsonObject(feature.properties) || !isJsonObject(feature.geometry)) return
  const code = firstOf(feature.properties, codeFields)
  const name = firstOf(feature.properties, nameFields)
  const land = polygonsOf(feature.geometry)
  if (!code || !name || land.length === 0) return
  return { code, name: properName(name), land, ...drawnAs(code, land) }
}

function drawnAs(code: string, land: readonly MapPolygon[]) {
  if (code === islandsCode) return { polygons: drawnIslands, bounds: islandsBounds, anchor: islandsAnchor }
  const [bounds, anchor] = [boundsOf(land), { ...insideOf(land, centreOfMass(land)) }]
  // Bogotá lies in the middle of Cundinamarca.
  if (code === '25') anchor.latitude += 0.035 * (bounds.northEast.latitude - bounds.southWest.latitude)
  return { polygons: land, bounds, anchor }
}

function firstOf(properties: Record<string, unknown>, fields: readonly string[]): string | undefined {
  for (const field of fields) {
    const text = String(properties[field] ?? '').trim()
    if (text !== '') return text
  }
}

/** "NORTE DE  SANTANDER" is "Norte de Santander". */
function properName(name: string): string {
  const known = departmentNames.get(departmentCodeOf('', name) ?? '')
  if (known) return known
  const words = name.toLowerCase().split(/\s+/)
  return words.map((word) => capitalised(word)).join(' ')
}

function polygonsOf({ type, coordinates }: Record<string, unknown>): MapPolygon[] {
  if (!Array.isArray(coordinates)) return []
  const polygons = type === 'Polygon' ? [coordinates] : type === 'MultiPolygon' ? coordinates : []
  return polygons.flatMap((rings) => {
    const [outerRing, ...holes] = (Array.isArray(rings) ? rings : [])
      .map(ringOf)
      .filter(({ length }) => length >= 3)
    return outerRing ? [{ outerRing, holes }] : []
  })
}

function ringOf(positions: unknown): GeoPoint[] {
  return (Array.isArray(positions) ? positions : []).flatMap((position) => {
    if (!Array.isArray(position) || position.length < 2) return []
    const [longitude, latitude] = position.map(degreesOf)
    return Number.isFinite(longitude) && Number.isFinite(latitude)
      ? [{ longitude: longitude!, latitude: latitude! }]
      : []
  })
}

const degreesOf = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '') ? Number(value) : Number.NaN
