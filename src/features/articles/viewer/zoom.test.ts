import { expect, it } from 'vitest'
import { doubleTapped, dragged, settled, wholePicture } from './zoom'

const room = { width: 400, height: 800 }

it('keeps the spot under the fingers while they spread', () => {
  const from = [
    { x: 250, y: 400 },
    { x: 350, y: 400 },
  ]
  const to = [
    { x: 200, y: 400 },
    { x: 400, y: 400 },
  ]
  expect(dragged(wholePicture, from, to, room)).toEqual({ scale: 2, x: -100, y: 0 })
})

it('never leaves the screen', () => {
  const close = { scale: 2, x: 0, y: 0 }
  expect(dragged(close, [{ x: 0, y: 0 }], [{ x: 900, y: -50 }], room)).toEqual({ scale: 2, x: 200, y: -50 })
  expect(dragged(wholePicture, [{ x: 0, y: 0 }], [{ x: 90, y: 90 }], room)).toEqual(wholePicture)
})

it('keeps a landscape picture on an upright screen, and in its middle while it is lower than the screen', () => {
  const stage = { ...room, shape: 2 }
  const hold = (scale: number, x: number, y: number) =>
    dragged({ scale, x: 0, y: 0 }, [{ x: 0, y: 0 }], [{ x, y }], stage)
  expect(hold(2, -900, 300)).toEqual({ scale: 2, x: -200, y: 0 })
  expect(hold(4, 0, 900)).toEqual({ scale: 4, x: 0, y: 0 })
  expect(hold(99, 0, 0).scale).toBe(16)
  expect(
    dragged({ scale: 4, x: 0, y: 0 }, [{ x: 0, y: 0 }], [{ x: 0, y: 900 }], { ...room, shape: 1 }),
  ).toEqual({
    scale: 4,
    x: 0,
    y: 400,
  })
})

it('keeps an enlarged corner on the screen when that is turned', () => {
  const corner = { scale: 4, x: 600, y: 1200 }
  expect(settled(corner, { ...room, shape: 0.5 })).toEqual(corner)
  expect(settled(corner, { width: 800, height: 400, shape: 0.5 })).toEqual({ scale: 4, x: 0, y: 600 })
})

it('goes closer with a double tap, and back with the next', () => {
  const closer = doubleTapped(wholePicture, { x: 200, y: 400 }, room)
  expect(closer).toEqual({ scale: 2.5, x: 0, y: 0 })
  expect(doubleTapped(closer, { x: 0, y: 0 }, room)).toEqual(wholePicture)
})
