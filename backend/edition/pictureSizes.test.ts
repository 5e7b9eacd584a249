import { expect, test } from 'vitest'
import { pictureSources } from '../../src/ui/pictures/pictureSources'
import { isUsual } from './pictureSizes'

test('no picture that the app asks for counts as made up', () => {
  const site = 'https://kovarelo.example'
  const sources = pictureSources(`${site}/files/image_1200_675/uploads/3500012.jpg`, [site])
  expect(sources.length).toBeGreaterThan(0)
  expect(sources.filter((size) => !isUsual(size))).toEqual([])
})
