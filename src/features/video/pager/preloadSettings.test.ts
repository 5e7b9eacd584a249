import { expect, test } from 'vitest'
import { parsePreloadSettings } from './preloadSettings'

test('preload settings keep within their bounds', () => {
  const text = '{"warm_slots_before":"9","warm_mount_delay_ms":5000,"autoplay_with_sound":"0"}'
  const expected = { slotsBefore: 3, slotsAfter: 1, mountDelay: 1200, autoplayWithSound: false }
  for (const published of [text, JSON.stringify(text)])
    expect(parsePreloadSettings(published)).toEqual(expected)
  expect(parsePreloadSettings('{')).toEqual({
    slotsBefore: 1,
    slotsAfter: 1,
    mountDelay: 300,
    autoplayWithSound: true,
  })
})
