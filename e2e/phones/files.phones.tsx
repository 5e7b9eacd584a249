import { File } from 'expo-file-system'
import { openKeptFiles } from '@/platform/keptFiles/openKeptFiles'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { sharePicture } from '@/platform/share/sharePicture'
import { pictureAddresses } from '@/ui/pictures/pictureSources'
import { nativeSide } from './native/state'

test('of two texts the later one stays, though the phone has written the short one first', async () => {
  const text = openKeptText('last-heard')
  text.write('x'.repeat(1_000))
  text.write('')
  expect(text.read()).toBe('')
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(openKeptText('last-heard').read()).toBe('')
})

test('a text for which the phone has no room takes the place of the older one, and of none that comes later', async () => {
  const text = openKeptText('last-heard')
  text.write('of the reader before')
  await new Promise((resolve) => setTimeout(resolve, 50))
  const write = jest
    .spyOn(File.prototype, 'write')
    .mockRejectedValueOnce(new Error('No space left on device'))
  text.write('too long')
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(openKeptText('last-heard').read()).toBeUndefined()
  write.mockRejectedValueOnce(new Error('No space left on device'))
  text.write('too long')
  text.write('short')
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(openKeptText('last-heard').read()).toBe('short')
})

test('where the phone has no room, half a text is not kept for a whole one', async () => {
  const files = openKeptFiles('saved')
  jest.spyOn(File.prototype, 'write').mockImplementationOnce(async function (this: File) {
    this.create()
    throw new Error('No space left on device')
  })
  expect(await files.write('article-1', 'a long article')).toBe(false)
  expect(await files.names()).toEqual([])
  expect(await files.write('article-1', 'a long article')).toBe(true)
  expect(await files.names()).toEqual(['article-1'])
})

test('a shared picture is there as a whole before another app reads it', async () => {
  const base64 = Buffer.from('a picture '.repeat(100)).toString('base64')
  await sharePicture({ name: 'mapa.jpg', mimeType: 'image/jpeg', base64 })
  expect(nativeSide.shared).toEqual([{ url: 'file:///cache/mapa.jpg' }])
  expect(new File(nativeSide.shared[0]!.url!).size).toBe(1_000)
})

test('pictures from before encryption are asked for with it, but those of a developer at hand', () => {
  expect(pictureAddresses('http://fotos.kovarelo.test/a.jpg')).toContain('https://fotos.kovarelo.test/a.jpg')
  expect(pictureAddresses('http://192.168.1.20:8080/a.jpg')).toContain('http://192.168.1.20:8080/a.jpg')
})
