import { beforeEach, expect, test, vi } from 'vitest'
import { NotificationTopicsService } from './NotificationTopicsService'

let stored: string[] | undefined
const tags = { sendTags: vi.fn(async () => {}), deleteTags: vi.fn(async () => {}), getTags: vi.fn() }
const preferences = {
  ensureInitialized: async () => {},
  getTextList: () => stored,
  async setTextList(_: string, list: readonly string[]) {
    stored = [...list]
    return true
  },
}
const onChosen = vi.fn()
const service = new NotificationTopicsService({ preferences, tags, onChosen })

beforeEach(() => void vi.clearAllMocks())

test('one topic comes, another goes, and a third stays as it was', async () => {
  stored = ['en-vivo', 'movilidad']
  await service.syncTopicTags({ selected: ['Última hora'], deselected: ['en-vivo', 'ultima-hora'] })
  expect(service.topics).toEqual(['movilidad', 'ultima-hora'])
  expect(tags.sendTags).toHaveBeenCalledWith({ movilidad: 'true', 'ultima-hora': 'true' })
  const [gone] = tags.deleteTags.mock.lastCall as unknown as [string[]]
  expect(gone).toEqual(expect.arrayContaining(['en-vivo', 'live', 'breaking', 'mobility']))
  expect(gone).not.toContain('ultima-hora')
  expect(onChosen).toHaveBeenCalledWith(['movilidad', 'ultima-hora'])
})

test('what the push service knows holds for the topics that are asked for, by any of their names', async () => {
  stored = ['movilidad', 'ciclismo']
  tags.getTags.mockResolvedValue({ breaking: '1', movilidad: 'false', colombia_bogota: 'TRUE', otro: 'true' })
  const managed = ['ultima-hora', 'movilidad', 'Bogotá']
  const names = new Map([['colombia_bogota', 'bogota']])
  expect(await service.syncFromPushTags(managed, names)).toEqual(['ciclismo', 'ultima-hora', 'bogota'])

  tags.getTags.mockResolvedValue(undefined)
  expect(await service.syncFromPushTags(managed, names)).toBeUndefined()
  expect(service.topics).toEqual(['ciclismo', 'ultima-hora', 'bogota'])
})
