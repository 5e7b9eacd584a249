import { expect, it } from 'vitest'
import { fitted, placeOf, pointAt, pulled } from './camera'

const size = { width: 390, height: 700 }
const bogota = { latitude: 4.598, longitude: -74.076 }
const camera = { centre: bogota, zoom: 15 }
const limits = { minZoom: 4, maxZoom: 18 }

it('shows a whole region beside what covers the map', () => {
  const bounds = {
    southWest: { latitude: -4.8, longitude: -79.2 },
    northEast: { latitude: 13.1, longitude: -66.9 },
  }
  const covered = { left: 36, top: 100, right: 36, bottom: 36 }
  const shown = fitted(bounds, size, covered)
  const [low, high] = [placeOf(bounds.southWest, shown, size), placeOf(bounds.northEast, shown, size)]
  expect([low.x, high.x]).toEqual([expect.closeTo(36), expect.closeTo(354)])
  expect(high.y - 100).toBeCloseTo(664 - low.y)
})

it('finds a point on a map that was turned', () => {
  // East is up: what stands above the middle lies east of it.
  const above = pointAt({ x: 195, y: 250 }, { ...camera, bearing: 90 }, size)
  expect(placeOf(above, camera, size)).toEqual({ x: expect.closeTo(295), y: expect.closeTo(350) })
})

it('keeps the point under the fingers while they spread and move', () => {
  const [from, to] = [
    { x: 100, y: 200 },
    { x: 180, y: 260 },
  ]
  const held = pointAt(from, camera, size)
  const moved = pulled(camera, size, from, to, 2, limits)
  expect(moved.zoom).toBe(16)
  expect(placeOf(held, moved, size)).toEqual({ x: expect.closeTo(to.x), y: expect.closeTo(to.y) })
})
