import { expect, test } from 'vitest'
import { filmBox, filmPageBox } from './filmBox'

const phone = { width: 360, height: 720 }
const wide = { width: 1600, height: 900 }

test.each([
  ['an upright film covers a phone', phone, 9 / 16, 'cover', { width: 405, height: 720 }],
  ['a wide film is whole on a phone', phone, 16 / 9, 'contain', { width: 360, height: 202.5 }],
  ['an upright film is whole on a wide screen', wide, 9 / 16, 'contain', { width: 506.25, height: 900 }],
  ['an upright film covers a wide screen', wide, 9 / 16, 'cover', { width: 1600, height: 1600 / (9 / 16) }],
] as const)('%s', (_, place, shape, fit, box) => {
  expect(filmBox(place, shape, fit)).toEqual(box)
})

test('a film that may stand upright has a page as high as its place', () => {
  expect(filmPageBox(phone, 16 / 9, 'contain', true)).toEqual(phone)
  expect(filmPageBox(phone, 16 / 9, 'contain', false)).toEqual({ width: 360, height: 202.5 })
  expect(filmPageBox(wide, 9 / 16, 'contain', true)).toEqual({ width: 506.25, height: 900 })
})
