import { beforeEach, expect, test } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { cancelled } from '@/core/network/client/SharedRequest'
import { MigrationMarks } from './MigrationMarks'
import { PlaylistRepository } from './PlaylistRepository'

const area = '/v2/zizidedavivevevivorur/user-area/resource'
const resource = (id: unknown) => ({ Resource: { metadata: { id: `CMS-${id}`, titulo: `Noticia ${id}` } } })
const preferences = new Map<string, string[]>()
beforeEach(() => preferences.clear())

/** An account that keeps audios apart from everything else, as one run of the app knows it. */
function openRepository({
  audios = [] as unknown[],
  earlier = [] as unknown[],
  refuses = 0,
  hasLeft = false,
  outages = 0,
} = {}) {
  const asked: string[] = []
  const api = new ApiClient({
    baseUrl: 'https://area.example/',
    fetch: async (input, init) => {
      const { pathname, search } = new URL(String(input))
      const body = init?.body ? JSON.parse(String(init.body)) : undefined
      asked.push([pathname.replace(area, '') + search, body?.id].filter(Boolean).join(' '))
      if (body && hasLeft) throw cancelled()
      if (!body && !search && outages-- > 0) throw new TypeError('Failed to fetch')
      if (body && refuses) return new Response('', { status: refuses })
      if (body?.type) audios.push(resource(body.id))
      return Response.json(body ? {} : { data: search ? audios : earlier })
    },
  })
  const repository = new PlaylistRepository({
    api,
    reporter: { logDiagnosticEvent() {} },
    articleUrlOf: (id) => `https://kovarelo.example/articulo/${id}`,
    migrations: new MigrationMarks(
      { reader: { email: 'ana@example.test' } as never },
      {
        getTextList: (key) => preferences.get(key),
        setTextList: async (key, value) => Boolean(preferences.set(key, [...value])),
      },
    ),
  })
  return { repository, asked }
}

const idsOf = async (repository: PlaylistRepository) => (await repository.getPlaylist()).map(({ id }) => id)

test('a damaged entry costs the reader that entry, and a missing address is made from the id', async () => {
  const { repository } = openRepository({
    audios: [resource(1), { Resource: {} }, resource('x'), resource(2), resource(1)],
  })
  expect(await repository.getPlaylist()).toEqual([
    { id: 1, title: 'Noticia 1', url: 'https://kovarelo.example/articulo/1', thumbnail: '' },
    { id: 2, title: 'Noticia 2', url: 'https://kovarelo.example/articulo/2', thumbnail: '' },
  ])
})

test('the list of earlier versions is taken over once, and never again after the reader has had a list', async () => {
  const earlier = [resource(7), resource(8)]
  const { repository, asked } = openRepository({ earlier })
  expect(await idsOf(repository)).toEqual([7, 8])
  expect(asked).toEqual(['?type=audio', '', '/add 7', '/add 8', '?type=audio'])
  // The reader has emptied the list; the app is started again.
  const next = openRepository({ earlier })
  expect(await idsOf(next.repository)).toEqual([])
  expect(next.asked).toEqual(['?type=audio'])
})

test('an account that takes nothing over is asked once in a run, not at every look at the list', async () => {
  const { repository, asked } = openRepository({ earlier: [resource(7)], refuses: 400 })
  expect(await idsOf(repository)).toEqual([7])
  expect(await idsOf(repository)).toEqual([])
  expect(asked.filter((request) => request.startsWith('/add'))).toHaveLength(1)
})

test('a list of earlier versions that could not be had comes with the next look', async () => {
  const { repository } = openRepository({ earlier: [resource(7)], outages: 1 })
  expect(await idsOf(repository)).toEqual([])
  expect(await idsOf(repository)).toEqual([7])
})

test('whoever leaves while their list is taken over leaves nothing of it to the next reader', async () => {
  const { repository, asked } = openRepository({ earlier: [resource(7), resource(8)], hasLeft: true })
  expect(await idsOf(repository)).toEqual([])
  expect(asked).toEqual(['?type=audio', '', '/add 7'])
})

test('what another device has saved counts as saved', async () => {
  const audio = { id: 5, title: '', url: '', thumbnail: '' }
  await openRepository({ refuses: 409 }).repository.saveAudio(audio)
  await expect(openRepository({ refuses: 500 }).repository.saveAudio(audio)).rejects.toThrow()
  await expect(openRepository().repository.saveAudio({ ...audio, id: -4 })).rejects.toThrow(
    'ID del artículo inválido',
  )
})
