import { expect, test } from 'vitest'
import { pictureSources, shapeOfFrame } from '../../src/ui/pictures/pictureSources'
import type { PictureSpec } from '../content/types'
import { isUsual, pictureSizes } from './pictureSizes'

test('no picture that the app asks for counts as made up, and a usual width makes no height usual', () => {
  const site = 'https://kovarelo.example'
  const { lead, card, ...others } = pictureSizes
  const drawn = [true, false].flatMap((upright) => {
    const picture = { scene: 'bookshelf', upright } as PictureSpec
    return [lead(picture), card(picture)]
  })
  const screens = Array.from({ length: 1100 }, (_, index) => shapeOfFrame(index + 280, 300))
  const frames = [
    undefined,
    1,
    16 / 9,
    3 / 2,
    shapeOfFrame(124, 84),
    shapeOfFrame(180, 110),
    ...new Set(screens),
  ]
  for (const size of [...drawn, ...Object.values(others)]) {
    const address = `${site}/files/image_${size.width}_${size.height}/uploads/3500012.jpg`
    const sources = frames.flatMap((shape) => pictureSources(address, [site], shape))
    expect(sources.length).toBeGreaterThan(40)
    expect([size, ...sources].filter((each) => !isUsual(each))).toEqual([])
  }
  expect(isUsual({ width: 1200, height: 701 })).toBe(false)
})
