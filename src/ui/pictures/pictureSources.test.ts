import { expect, it } from 'vitest'
import { isPromisedPicture, isSvgPicture } from './isPromisedPicture'
import { pictureAddresses, pictureSources } from './pictureSources'

const site = 'https://www.kovarelo.test'
const picture = `${site}/files/image_640_428/uploads/2026/a.jpg?v=2`

it('offers our own pictures in a few widths, in their own shape or that of their frame', () => {
  const sources = pictureSources(picture, [site])
  expect(sources[3]).toEqual({ uri: picture.replace('640_428', '720_482'), width: 720, height: 482 })
  expect(sources.at(-1)!.width).toBeLessThanOrEqual(2048)
  expect(pictureSources(picture, [site], 1)[1]!.uri).toBe(
    `${site}/files/image_360_360/uploads/2026/a.jpg?v=2`,
  )
})

it('asks for no picture that is higher than the site makes them', () => {
  const heights = pictureSources(picture, [site], 9 / 16).map(({ height }) => height)
  expect(Math.max(...heights)).toBe(2133)
})

it.each([
  picture.replace('www', 'cdn'),
  `${site}/uploads/2026/a.jpg`,
  `${site}/files/image_0_0/uploads/a.jpg`,
  `${site}/files/image_640_428/bundles/a.jpg`,
])('leaves %s as it is', (url) => {
  expect(pictureSources(url, [site])).toEqual([])
})

it.each([
  [picture, [picture, `${site}/uploads/2026/a.jpg?v=2`]],
  ['https://x.co/a.png', ['https://x.co/a.png']],
  ['//x.co/a.png', ['https://x.co/a.png']],
  [`${site}/IMAGES/DEFAULT/x.jpg`, []],
  ['ftp://x.co/a.png', []],
  ['a.png', []],
  ['  ', []],
  [undefined, []],
])('knows where to look for %s', (url, addresses) => {
  expect(pictureAddresses(url)).toEqual(addresses)
})

it.each([
  ['https://x.co/a.SVG#b', true],
  ['https://x.co/a.svg?v=1', true],
  ['https://x.co/a.png?b=c.svg', false],
])('%s is a drawing: %s', (url, expected) => {
  expect(isSvgPicture(url)).toBe(expected)
})

it.each([
  ['as it is', 640, 428, true],
  ['loaded smaller', 321, 214, true],
  ['a stand-in that is larger', 1200, 803, false],
  ['a stand-in of another shape', 600, 338, false],
])('knows the picture that was promised: %s', (_, width, height, isPromised) => {
  expect(isPromisedPicture(picture, { width, height })).toBe(isPromised)
})
