import { expect, test, vi } from 'vitest'
import { VehicleTagsService } from './VehicleTagsService'

function phone(known: Record<string, string> = {}, kept: Record<string, string> = {}) {
  const sendTags = vi.fn(async () => {})
  const deleteTags = vi.fn(async () => {})
  const keep = async (key: string, value: unknown) => {
    kept[key] = String(value)
    return true
  }
  let now = 0
  const service = new VehicleTagsService({
    preferences: {
      getBool: (key) => kept[key] === 'true',
      getNumber: (key) => (kept[key] ? Number(kept[key]) : undefined),
      getText: (key) => kept[key],
      setBool: keep,
      setNumber: keep,
      setText: keep,
    },
    tags: { sendTags, deleteTags, getTags: async () => known },
    cleverTap: undefined,
    clock: () => now,
  })
  return { service, sendTags, deleteTags, kept, pass: (minutes: number) => (now += minutes * 60_000) }
}

test('notifications can be aimed at drivers; two stops within five minutes are one drive', async () => {
  const { service, sendTags, deleteTags, kept, pass } = phone()
  await service.markVehicleAvailable('android_auto')
  expect(sendTags).toHaveBeenLastCalledWith({ carplay_disponible: 'true', usage_carplay: 'true' })
  expect(deleteTags).toHaveBeenCalledWith(['android_auto_disponible'])
  for (const [minutes, count] of [
    [0, '1'],
    [3, '1'],
    [3, '2'],
  ] as const) {
    pass(minutes)
    await service.markVehicleAvailable('android_auto', { isDrive: true })
    expect(kept.usage_carplay_count_v1).toBe(count)
  }
  expect(sendTags).toHaveBeenLastCalledWith(
    expect.objectContaining({ usage_carplay_count: '2', usage_carplay_last: '1970-01-01T00:06:00.000Z' }),
  )
})
