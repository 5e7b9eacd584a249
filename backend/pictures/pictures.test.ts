/*
 * Runs the drawing functions over the scenes, portraits and cartoons, and lets sharp render the
 * SVG. A picture passes when it renders at the size that was asked for; scenes and charts must
 * also be free of broken numbers, and scenes must be repeatable.
 */
import sharp from 'sharp'
import { describe, expect, it } from 'vitest'
import { cartoons } from '../content/cartoons'
import { type Mood, sceneNames } from '../content/types'
import { drawCartoon, drawPicture, drawPortrait } from './index'

const moods: Mood[] = ['dawn', 'day', 'dusk', 'night', 'rain']

/**
 * Going to raw pixels makes sharp really render the SVG, so a malformed one rejects and fails the
 * test.
 */
const sizeOf = async (svg: string) => {
  const { info } = await sharp(Buffer.from(svg)).raw().toBuffer({ resolveWithObject: true })
  return [info.width, info.height]
}

describe('drawPicture', () => {
  it.each(sceneNames)('draws "%s" in every light, wide and upright', async (scene) => {
    // The index doubles as the variant, so the odd ones, day and night, are drawn upright and the
    // other three wide.
    for (const [variant, mood] of moods.entries()) {
      const svg = drawPicture({ scene, mood, variant, upright: variant % 2 === 1 }, 96, 64)
      // A failed calculation ends up as one of these words in the text, which can still render at
      // the right size.
      expect(svg).not.toMatch(/NaN|undefined|Infinity/)
      expect(await sizeOf(svg)).toEqual([96, 64])
    }
  })

  it('draws the same picture twice, and another one for another variant', () => {
    for (const scene of sceneNames) {
      const draw = (variant: number) => drawPicture({ scene, variant }, 1200, 675)
      expect(draw(1)).toBe(draw(1))
      expect(draw(1)).not.toBe(draw(2))
    }
  })

  // The outer brackets are the argument list, so each case passes one array. Equal, zero, single
  // and missing values are the ones where a scale could divide by zero.
  it.each([[[3, 1]], [[5, 5, 5]], [[-2, 4, -1.5]], [[0, 0]], [[7]], [[]]])(
    'holds a chart of %j',
    async (values) => {
      for (const scene of ['chart-line', 'chart-bars'] as const) {
        const svg = drawPicture({ scene, values }, 96, 64)
        expect(svg).not.toMatch(/NaN|undefined|Infinity/)
        expect(await sizeOf(svg)).toEqual([96, 64])
      }
    },
  )
})

it('draws faces and cartoons that sharp accepts', async () => {
  for (const hair of ['short', 'long', 'curly', 'bun', 'bald', 'grey-short', 'grey-long'] as const) {
    expect(await sizeOf(drawPortrait({ seed: 12, hair, glasses: true, beard: true }, 64))).toEqual([64, 64])
  }
  for (const { drawing, id } of cartoons)
    expect(await sizeOf(drawCartoon(drawing, id, 80, 60))).toEqual([80, 60])
})
