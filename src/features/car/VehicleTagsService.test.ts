import { expect, test, vi } from 'vitest'
import { VehicleTagsService } from './VehicleTagsService'

function phone() {
  const kept: Record<string, string> = {}
  const getTags = vi.fn(async (): Promise<Record<string, string> | undefined> => ({}))
  const sendTags = vi.fn(async (_: Record<string, string>) => {})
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
    tags: { sendTags, deleteTags, getTags },
    cleverTap: undefined,
    clock: () => now,
  })
  return {
    service,
    getTags,
    sendTags,
    deleteTags,
    kept,
    pass: (minutes: number) => (now += minutes * 60_000),
  }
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

test("what an earlier version has told of a car outlasts a push service that can't be asked", async () => {
  const { service, getTags, sendTags, deleteTags } = phone()
  getTags.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ android_auto_disponible: '1' })
  await service.syncWithOneSignal()
  expect(deleteTags).not.toHaveBeenCalled()
  await service.syncWithOneSignal()
  expect(sendTags.mock.calls).toEqual([[{ carplay_disponible: 'true' }]])
  expect(deleteTags).toHaveBeenCalledWith(['android_auto_disponible'])
})
