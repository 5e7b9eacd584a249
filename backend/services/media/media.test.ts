import sharp from 'sharp'
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

// Pictures and recordings are made when first asked for, on a busy machine in their own time.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

let newsroom: RunningNewsroom
const ask = (path: string, headers: Record<string, string> = {}, method = 'GET') =>
  fetch(`${newsroom.origin}${path}`, { headers, method, redirect: 'manual' })

beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

describe('pictures', () => {
  test.each([
    ['/files/image_320_180/uploads/3500001.jpg', '*/*', 'jpeg', 320, 180],
    ['/files/image_320_180/uploads/3500001.jpg', 'image/webp,*/*', 'webp', 320, 180],
    ['/files/image_90_120/uploads/3500001.png', '*/*', 'png', 90, 120],
    ['/files/image_96_54/uploads/3500001.jpg?format=avif', '*/*', 'heif', 96, 54],
    ['/uploads/autores/mariela-oquendo.jpg', '*/*', 'jpeg', 300, 300],
    ['/files/image_450_350/uploads/caricaturas/3501901.jpg', '*/*', 'jpeg', 450, 350],
  ])('%s for %s is a %s of %i × %i', async (path, accept, format, width, height) => {
    const answer = await ask(path, { accept })
    expect(answer.status).toBe(200)
    expect(await sharp(await answer.arrayBuffer()).metadata()).toMatchObject({ format, width, height })

    const again = await ask(path, { accept, 'if-none-match': answer.headers.get('etag') ?? '' })
    expect(again.status).toBe(304)
  })

  test('one lost its resized form, which leads to the placeholder; the unresized one is there', async () => {
    const resized = await ask('/files/image_640_360/uploads/perdida.jpg')
    expect(resized.status).toBe(302)
    expect(resized.headers.get('location')).toContain('/sin-foto')
    expect((await ask('/images/sin-foto.jpg')).status).toBe(200)
    expect((await ask('/uploads/perdida.jpg')).status).toBe(200)
  })

  test.each(['/uploads/9999999.jpg', '/uploads/autores/nadie.jpg', '/uploads/3500001-99.jpg'])(
    '%s is missing',
    async (path) => {
      expect((await ask(path)).status).toBe(404)
    },
  )

  test('of absurd sizes are refused', async () => {
    expect((await ask('/files/image_9999_9999/uploads/3500001.jpg')).status).toBe(400)
  })
})

describe('spoken articles', () => {
  const audio = '/audios/3500001.wav'

  test('say at once whether they exist', async () => {
    expect((await ask(audio, { accept: 'audio/*' }, 'HEAD')).status).toBe(200)
    expect((await ask('/audios/1.wav', {}, 'HEAD')).status).toBe(404)
  })

  test('come whole or in parts', async () => {
    const whole = Buffer.from(await (await ask(audio)).arrayBuffer())
    expect(whole.subarray(0, 4).toString()).toBe('RIFF')
    // Two bytes a sample, 22050 samples a second.
    expect(whole.length / 44_100).toBeGreaterThan(60)

    const part = await ask(audio, { range: 'bytes=4-7' })
    expect(part.status).toBe(206)
    expect(part.headers.get('content-range')).toBe(`bytes 4-7/${whole.length}`)
    expect(Buffer.from(await part.arrayBuffer())).toEqual(whole.subarray(4, 8))
    const end = await ask(audio, { range: 'bytes=-10' })
    expect(Buffer.from(await end.arrayBuffer())).toEqual(whole.subarray(-10))
    expect((await ask(audio, { range: `bytes=${whole.length}-` })).status).toBe(416)
  }, 60_000)

  test('are small where they are summaries', async () => {
    const answer = await ask('/summaryandheadlines/3500001/summary_3500001.mp3')
    expect(answer.headers.get('content-type')).toBe('audio/mpeg')
    const summary = Buffer.from(await answer.arrayBuffer())
    // The first eleven bits of every part of an MP3 file.
    expect(summary.readUInt16BE() & 0xffe0).toBe(0xffe0)
    // Five kilobytes a second.
    expect(summary.length / 5000).toBeGreaterThan(20)
    expect(summary.length / 5000).toBeLessThan(90)
  }, 60_000)
})
