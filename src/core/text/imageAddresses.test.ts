import { expect, test } from 'vitest'
import { extractImageDimensionsFromUrl, unresizedImageUrl } from './imageAddresses'
import { normalizeRemoteImageUrl } from './normalizeRemoteImageUrl'

test.each([
  ['https://i.co/files/image_600_400/uploads/2024/05/a.jpg?v=2', 'https://i.co/uploads/2024/05/a.jpg?v=2'],
  ['http://i.co:8080/files/image_600_400/uploads/a.jpg', 'http://i.co:8080/uploads/a.jpg'],
  ['https://i.co/files/image_600_400/media/a.jpg', undefined],
  ['https://i.co/uploads/a.jpg', undefined],
  ['files/image_600_400/uploads/a.jpg', undefined],
])('the upload behind %s is %s', (url, original) => {
  expect(unresizedImageUrl(url)).toBe(original)
})

test.each([
  ['https://i.co/files/image_1200_800/a.jpg', { width: 1200, height: 800 }],
  ['https://i.co/files/image_0_400/a.jpg', undefined],
  ['https://i.co/a.jpg', undefined],
  ['', undefined],
])('%s promises %j', (url, size) => {
  expect(extractImageDimensionsFromUrl(url)).toEqual(size)
})

test.each([
  [' https://i.co/a.png ', 'https://i.co/a.png'],
  [
    'https://drive.google.com/file/d/abc-1/view?usp=sharing',
    'https://drive.google.com/uc?export=view&id=abc-1',
  ],
  ['https://www.drive.google.com/open?id=abc', 'https://drive.google.com/uc?export=view&id=abc'],
  ['https://drive.google.com/drive/folders', 'https://drive.google.com/drive/folders'],
  ['javascript:alert(1)', ''],
  ['data:image/png;base64,AA', ''],
  ['icono.png', ''],
  ['', ''],
])('the picture address "%s" is used as "%s"', (text, url) => {
  expect(normalizeRemoteImageUrl(text)).toBe(url)
})
