import { expect, test } from 'vitest'
import { departmentNames } from '../../model/departments'
import { findDepartmentAt } from './findDepartmentAt'
import { boundsOf, centreOfMass } from './geometry'
import { drawnIslands } from './islands'
import { loadDepartmentShapes } from './loadDepartmentShapes'
import { parseDepartmentShapes } from './parseDepartmentShapes'

const square = (from: number, to: number) => [
  [from, from],
  [to, from],
  [to, to],
  [from, to],
  [from, from],
]
const feature = (properties: object, coordinates: unknown = [square(0, 2)], type = 'Polygon') => ({
  properties,
  geometry: { type, coordinates },
})
const read = (...features: unknown[]) => parseDepartmentShapes({ features })

test('all departments come with their codes and names, and the islands near the coast', async () => {
  const shapes = await loadDepartmentShapes()
  expect(new Map(shapes.map(({ code, name }) => [code, name]))).toEqual(new Map(departmentNames))
  expect(shapes.slice(0, 5).map(({ name }) => name)).toEqual([
    'Bogotá',
    'Cundinamarca',
    'Antioquia',
    'Amazonas',
    'Arauca',
  ])
  const [south, north] = drawnIslands.map((island) => boundsOf([island]))
  expect(south).toEqual({
    southWest: { latitude: expect.closeTo(10.0457, 3), longitude: expect.closeTo(-77.2194, 3) },
    northEast: { latitude: expect.closeTo(11.354, 3), longitude: expect.closeTo(-76.4644, 3) },
  })
  expect(north).toEqual({
    southWest: { latitude: expect.closeTo(11.3607, 3), longitude: expect.closeTo(-76.6231, 3) },
    northEast: { latitude: expect.closeTo(12.1153, 3), longitude: expect.closeTo(-75.8909, 3) },
  })
})

test.each([
  ['Plaza de Bolívar', 4.5981, -74.0761, 'Bogotá'],
  ['the airport of San Andrés', 12.5836, -81.7112, 'San Andrés'],
  ['the town on Providencia', 13.3789, -81.3697, 'San Andrés'],
  ['the beach of Santa Marta', 11.2455, -74.2155, 'Magdalena'],
  ['Leticia, at the border', -4.2032, -69.9359, 'Amazonas'],
  ['Armenia, in the smallest one', 4.5339, -75.6811, 'Quindío'],
  ['the open sea, where the islands are drawn', 10.6, -76.9, undefined],
  ['Madrid', 40.4168, -3.7038, undefined],
])('%s', async (_, latitude, longitude, name) => {
  expect(findDepartmentAt({ latitude, longitude }, await loadDepartmentShapes())?.name).toBe(name)
})

test.each([
  [{ DPTO_CCDGO: ' 05 ', DPTO_CNMBR: 'ANTIOQUIA' }, '05 Antioquia'],
  [{ DPTO_CCDGO: '', id: 11, name: 'BOGOTA' }, '11 Bogotá'],
  [{ code: '54', depto: 'NORTE DE  SANTANDER' }, '54 Norte de Santander'],
  [{ code: '00', depto: 'TIERRA, A. B.' }, '00 Tierra, A. B.'],
  [{ DPTO_CCDGO: '05' }, undefined],
])('%o is %s', (properties, told) => {
  const [shape] = read(feature(properties))
  expect(shape && `${shape.code} ${shape.name}`).toBe(told)
})

test('what is damaged is left out, and the rest is read', () => {
  const properties = { code: '05', name: 'Antioquia' }
  const good = feature(properties, [[['0', '0'], [1], [2, 0], [2, 2], ['x', 1]]])
  expect(read(null, feature(properties, [], 'Point'), { properties }, good)).toHaveLength(1)
  expect(read(good)[0]?.land[0]?.outerRing).toHaveLength(3)
  // The first ring that holds is the outline.
  expect(read(feature(properties, [[[0, 0]], square(0, 1)]))[0]?.land).toMatchObject([{ holes: [] }])
  expect(() => parseDepartmentShapes([])).toThrow('root')
  expect(() => parseDepartmentShapes({})).toThrow('features')
})

test('a hole counts against the middle of a department', () => {
  const ring = (from: number, to: number) =>
    square(from, to).map(([longitude = 0, latitude = 0]) => ({ longitude, latitude }))
  const middle = { latitude: expect.closeTo(1), longitude: expect.closeTo(1) }
  expect(centreOfMass([{ outerRing: ring(0, 2), holes: [ring(0.5, 1.5)] }])).toEqual(middle)
  expect(centreOfMass([{ outerRing: ring(0, 2), holes: [ring(0, 1)] }]).latitude).toBeGreaterThan(1)
  const line = [0, 1, 2].map((degrees) => ({ latitude: degrees, longitude: degrees }))
  expect(centreOfMass([{ outerRing: line, holes: [] }])).toEqual(middle)
})
