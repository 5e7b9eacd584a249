import { expect, test, vi } from 'vitest'
import { openPosition } from '@/platform/position/openPosition'
import { ReaderPlace } from './ReaderPlace'

test('a browser looks for no reader where nobody would learn of it', async () => {
  const getCurrentPosition = vi.fn((found) => found({ coords: { latitude: 4.6, longitude: -74 } }))
  const permissions = { query: async () => ({ state: 'granted' }) }
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition }, permissions })
  const tell = () => {}
  const place = new ReaderPlace({
    cleverTap: { isEnabled: true, pushProfileFragment: tell, recordEvent: tell, setLocation: tell },
    position: openPosition(),
    preferences: { setText: async () => true, remove: async () => {} },
  })
  expect(await place.syncLocation('bootstrap')).toBe(false)
  expect(getCurrentPosition).not.toHaveBeenCalled()
  vi.unstubAllGlobals()
})
