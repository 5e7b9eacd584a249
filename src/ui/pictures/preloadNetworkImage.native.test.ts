import { PixelRatio } from 'react-native'
import { expect, test, vi } from 'vitest'
import { preloadNetworkImage } from './preloadNetworkImage.native'

const prefetch = vi.hoisted(() => vi.fn(async (_address: string, _options: object) => true))
vi.mock('expo-image', () => ({ Image: { prefetch } }))

const site = 'https://www.kovarelo.test'

test.each([
  [84, 3, 180],
  [360, 3, 960],
  [390, 3, 1200],
  [411, 2.625, 960],
])(
  'a frame of %d points at %d pixels each gets the size that the phone will ask for: %d',
  async (width, ratio, expected) => {
    vi.spyOn(PixelRatio, 'get').mockReturnValue(ratio)
    const url = `${site}/files/image_640_360/uploads/a.jpg`
    await preloadNetworkImage({ url, width, aspectRatio: 1, origins: [site] })
    const address = `${site}/files/image_${expected}_${expected}/uploads/a.jpg`
    expect(prefetch).toHaveBeenLastCalledWith(address, expect.anything())
  },
)
