import { expect, test } from 'vitest'
import { besideBox, restingPlace } from './restingPlace'

const film = { width: 240, height: 180 }
const room = { x: 0, y: 0, width: 390, height: 780 }
const bar = (y: number, height: number, x = 0, width = 390) => ({ x, y, width, height })

test.each([
  ['in its corner when nothing is there', [], 'right', [138, 588]],
  ['above what stands at the foot', [bar(700, 80)], 'left', [12, 508]],
  ['beside buttons at the other edge', [bar(500, 280, 330, 48)], 'left', [12, 588]],
  ['on the other side when its own is full', [bar(0, 780, 330, 48)], 'right', [12, 588]],
  ['beside a narrow thing at its edge', [bar(0, 780, 370, 20)], 'right', [118, 588]],
  [
    'over the picture above a list, clear of the way back',
    [bar(260, 520), bar(24, 48, 12, 48)],
    'left',
    [138, 68],
  ],
  ['where it covers least when there is no room', [bar(150, 630)], 'left', [12, 588]],
] as const)('it rests %s', (_, taken, side, [x, y]) => {
  expect(restingPlace(film, room, taken, side)).toMatchObject({ x, y })
})

test('it stays where the reader has put it, or close to that', () => {
  const put = (y: number) => restingPlace(film, room, [bar(0, 60)], 'left', y).y
  expect([300, -20, 2000].map(put)).toEqual([300, 72, 588])
})

test('the largest whole piece of a page is left beside it', () => {
  const none = { top: 0, right: 0, bottom: 0, left: 0 }
  const place = { ...film, x: 12, y: 588 }
  expect(besideBox(room, none, place)).toEqual({ ...none, bottom: 192 })
  expect(besideBox({ width: 780, height: 300 }, none, { ...film, x: 12, y: 100 })).toEqual({
    ...none,
    left: 252,
  })
  expect(besideBox(room, none, undefined)).toBe(none)
})
