import { beforeEach, expect, test, vi } from 'vitest'
import { NotificationTopicsService } from './NotificationTopicsService'

const kept = new Map<string, readonly string[]>()
const keep = (...topics: string[]) => kept.set('notification_topics_preferences_v1', topics)
let isOffline = false
let reader = 'ana'
const tags = {
  sendTags: vi.fn(async (_: Readonly<Record<string, string>>) => {}),
  deleteTags: vi.fn(async (_: readonly string[]) => {}),
  getTags: vi.fn(),
  isWaiting: () => isOffline,
}
const preferences = {
  ensureInitialized: async () => {},
  getTextList: (key: string) => kept.get(key)?.slice(),
  async setTextList(key: string, list: readonly string[]) {
    kept.set(key, list)
    return true
  },
}
const onChosen = vi.fn()
const service = new NotificationTopicsService({
  preferences,
  tags: () => tags,
  reader: () => reader,
  onChosen,
})

beforeEach(() => {
  vi.clearAllMocks()
  tags.getTags.mockReset()
  kept.clear()
})

test('one topic comes, another goes, and a third stays as it was', async () => {
  keep('en-vivo', 'movilidad')
  await service.syncTopicTags({ selected: ['Última hora'], deselected: ['en-vivo', 'ultima-hora'] })
  expect(service.topics).toEqual(['movilidad', 'ultima-hora'])
  expect(tags.sendTags).toHaveBeenCalledWith({ movilidad: 'true', 'ultima-hora': 'true' })
  const [gone] = tags.deleteTags.mock.lastCall as [string[]]
  expect(gone).toEqual(expect.arrayContaining(['en-vivo', 'live', 'breaking', 'mobility']))
  expect(gone).not.toContain('ultima-hora')
  expect(onChosen).toHaveBeenCalledWith(['movilidad', 'ultima-hora'])
})

test('of the names of earlier versions only those go that the push service knows', async () => {
  keep('movilidad')
  tags.getTags.mockResolvedValueOnce({ mobility: 'true', colombia_bogota: 'true', plan: 'premium' })
  await service.syncTopicTags({
    deselected: ['movilidad', 'ultima-hora'],
    extraKeysToDelete: ['colombia_bogota', 'colombia_cali'],
  })
  await vi.waitFor(() =>
    expect(tags.deleteTags).toHaveBeenCalledWith(['movilidad', 'ultima-hora', 'mobility', 'colombia_bogota']),
  )
})

test('what the push service knows holds for the topics that are asked for, by any of their names', async () => {
  keep('movilidad', 'ciclismo')
  tags.getTags.mockResolvedValue({ breaking: '1', movilidad: 'false', colombia_bogota: 'TRUE', otro: 'true' })
  const managed = ['ultima-hora', 'movilidad', 'Bogotá']
  const names = new Map([['colombia_bogota', 'bogota']])
  expect(await service.syncFromPushTags(managed, names)).toEqual(['ciclismo', 'ultima-hora', 'bogota'])

  tags.getTags.mockResolvedValue(undefined)
  expect(await service.syncFromPushTags(managed, names)).toBeUndefined()
  expect(service.topics).toEqual(['ciclismo', 'ultima-hora', 'bogota'])
})

test('what the reader chooses while the push service is asked is not undone by its answer', async () => {
  keep('movilidad')
  let answer = (_: object) => {}
  tags.getTags.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  tags.getTags.mockResolvedValue({ 'en-vivo': 'true' })
  const syncing = service.syncFromPushTags(['movilidad', 'en-vivo'], new Map())
  await vi.waitFor(() => expect(tags.getTags).toHaveBeenCalled())
  await service.syncTopicTags({ selected: ['en-vivo'], deselected: ['movilidad'] })
  answer({ movilidad: 'true' })
  await syncing
  expect(service.topics).toEqual(['en-vivo'])
})

test('what was told once is not told again, since another device may have switched it off', async () => {
  const told = async (change: Parameters<typeof service.syncTopicTags>[0] = {}) => {
    vi.clearAllMocks()
    await service.syncTopicTags(change)
    await new Promise((resolve) => setTimeout(resolve))
    return [Object.keys(tags.sendTags.mock.lastCall?.[0] ?? {}), tags.deleteTags.mock.lastCall?.[0]]
  }
  keep('movilidad')
  expect(await told()).toEqual([['movilidad'], expect.any(Array)])
  expect(await told()).toEqual([[], undefined])
  expect(await told({ selected: ['ciclismo'] })).toEqual([['ciclismo'], undefined])

  // Without a network both a yes and a no wait, also for the next start.
  isOffline = true
  await told({ selected: ['futbol'], deselected: ['ciclismo'] })
  tags.getTags.mockResolvedValue({ ciclismo: 'true', movilidad: 'true' })
  expect(await service.syncFromPushTags(['ciclismo', 'futbol', 'movilidad'], new Map())).toEqual([
    'futbol',
    'movilidad',
  ])
  isOffline = false
  expect(await told()).toEqual([['futbol'], ['ciclismo']])
  expect(await told()).toEqual([[], undefined])

  // The push service doesn't know yet what the next reader wants.
  reader = 'luis'
  expect(await told()).toEqual([['futbol', 'movilidad'], undefined])
})
