import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import type { KeptFiles } from '@/platform/keptFiles/KeptFiles'
import { type RunningNewsroom, startNewsroom } from '../../../backend/server/startNewsroom'
import { testAccount } from '../account/testAccount'
import { cleanSavedArticleUrl, savedArticlesFromJson } from './data/SavedArticle'
import { SavedArticlesRepository } from './data/SavedArticlesRepository'
import { SavedCopies } from './data/SavedCopies'
import { SavedArticlesProvider } from './SavedArticlesProvider'
import { SaveForLater } from './SaveForLater'

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

function memoryFiles(): KeptFiles & { texts: Map<string, string> } {
  const texts = new Map<string, string>()
  return {
    texts,
    read: async (name) => texts.get(name),
    write: async (name, text) => texts.set(name, text) !== undefined,
    names: async () => [...texts.keys()],
    remove: async (name) => void texts.delete(name),
    clear: async () => texts.clear(),
  }
}

async function phone(files = memoryFiles()) {
  const { account, environment } = await testAccount(newsroom.origin)
  const { session, auth } = account
  const api = new ApiClient({
    baseUrl: newsroom.origin,
    fetch: (...request) => session.fetch(...request),
  })
  const copies = new SavedCopies({
    files,
    api: new ApiClient({ baseUrl: newsroom.origin }),
    preparePicture: async () => {},
  })
  const { reporter } = testReporter()
  const repository = new SavedArticlesRepository({ api, environment, reporter })
  const profile: Record<string, unknown> = {}
  const analytics = { updateProfile: (told: object) => void Object.assign(profile, told) }
  const saved = new SavedArticlesProvider({ session, repository, copies, analytics })
  return { saved, copies, files, session, auth, profile }
}

const article = (id: number) => ({
  id,
  title: `Artículo ${id}`,
  url: `${newsroom.origin}/politica/articulo-${id}`,
  thumbnail: '',
  lead: '',
  savedAt: new Date(),
})
const control = (method: string, desk: string, body?: object) =>
  fetch(`${newsroom.origin}/_newsroom/${desk}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })

let ana: Awaited<ReturnType<typeof phone>>
beforeEach(async () => {
  ana = await phone()
  await ana.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await ana.saved.ensureLoaded()
})

test('what is saved on one device is there on the next, once, and readable without a connection', async () => {
  const { saved, auth, files, copies, profile } = ana
  expect(await saved.saveArticle(article(3500001))).toBe(true)
  const other = await phone()
  await other.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await other.saved.ensureLoaded()
  expect(other.saved.isSaved(3500001)).toBe(true)

  // Both hold on to the same wish.
  expect(await other.saved.saveArticle(article(3500002))).toBe(true)
  expect(await saved.saveArticle(article(3500002))).toBe(true)
  expect(saved.items.map(({ id }) => id)).toEqual([3500002, 3500001])
  await vi.waitFor(() =>
    expect(profile).toEqual({ Tiene_Articulos_Guardados: true, Cantidad_Articulos_Guardados: 2 }),
  )
  await copies.follow(saved.items)
  await control('PUT', 'offline')
  const later = await phone(files)
  expect((await later.copies.articleOf(3500001))?.blocks.length).toBeGreaterThan(5)
  await saved.loadSavedArticles()
  expect(saved.items).toHaveLength(2)
  expect(saved.list.failure).toBeDefined()
  await control('DELETE', 'offline')

  expect(await saved.removeSavedArticle(3500002)).toBe(true)
  await copies.follow(saved.items)
  expect([...files.texts.keys()].sort()).toEqual(['article-3500001', 'list'])
  await saved.removeSavedArticle(3500001)
  expect(auth.isLoading).toBe(false)
})

test('what two tabs of a browser save can both be read without a connection', async () => {
  const { saved, files } = ana
  const other = await phone(files)
  await other.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await other.saved.ensureLoaded()
  await saved.saveArticle(article(3500001))
  await vi.waitFor(() => expect(files.texts.has('article-3500001')).toBe(true))
  await other.saved.saveArticle(article(3500002))
  await vi.waitFor(() =>
    expect([...files.texts.keys()].sort()).toEqual(['article-3500001', 'article-3500002', 'list']),
  )
  expect(other.saved.isSaved(3500001)).toBe(true)
  for (const id of [3500001, 3500002]) await saved.removeSavedArticle(id)
})

function savingOf({ saved, session }: Awaited<ReturnType<typeof phone>>) {
  const told: string[] = []
  const tell = (text: string) => void told.push(text)
  const saving = new SaveForLater({
    saved,
    session,
    snackBars: { show: tell, showTimed: tell, showWithLink: tell },
    router: { pushNamed: () => undefined },
    analytics: { logEvent: () => undefined },
  })
  return { told, saving }
}

test('a mark that appears under the finger takes nothing away', async () => {
  await ana.saved.saveArticle(article(3500001))
  const other = await phone()
  await other.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  const { told, saving } = savingOf(other)
  await other.saved.ensureLoaded()
  void saving.toggle(article(3500001))
  await vi.waitFor(() => expect(told).toEqual(['Agregado a']))
  expect(other.saved.isSaved(3500001)).toBe(true)
  await other.saved.removeSavedArticle(3500001)
})

test('a second tap takes away nothing that is just being saved; the next article waits for no list', async () => {
  const { told, saving } = savingOf(ana)
  const path = '/auth/v2/zizidedavivevevivorur/user-area'
  await control('POST', 'faults', { path, delayMs: 60_000, times: 1 })
  void ana.saved.loadSavedArticles()
  await Promise.all([saving.toggle(article(3500001)), saving.toggle(article(3500001))])
  await saving.toggle(article(3500001))
  await saving.toggle(article(3500002))
  expect(told).toEqual(['Agregado a', 'Agregado a'])
  expect([3500001, 3500002].map(ana.saved.isSaved)).toEqual([true, true])
  for (const id of [3500001, 3500002]) await ana.saved.removeSavedArticle(id)
})

test('the mark answers the finger, and goes again when the article could not be saved', async () => {
  const { told, saving } = savingOf(ana)
  await control('POST', 'faults', { path: '/auth/v2/zizidedavivevevivorur/user-area', status: 503 })
  const saved = saving.toggle(article(3500001))
  expect(saving.isSaved(3500001)).toBe(true)
  await saved
  expect(saving.isSaved(3500001)).toBe(false)
  expect(told).toEqual([expect.stringContaining('Error al guardar el artículo')])
})

test('nothing of it is left when the reader leaves, not even what was still on its way', async () => {
  const { saved, session, files, copies } = ana
  await saved.saveArticle(article(3500001))
  await control('POST', 'faults', { path: '/auth/v2/zizidedavivevevivorur/user-area', delayMs: 300 })
  const late = saved.loadSavedArticles()
  await session.logout()
  await late
  await control('DELETE', 'faults')
  await copies.clear()
  expect([saved.items.length, files.texts.size]).toEqual([0, 0])
})

test('what is removed while the list is on its way takes nothing else away', async () => {
  const { saved } = ana
  await saved.saveArticle(article(3500001))
  const other = await phone()
  await other.auth.loginWithPassword('ana@example.test', 'cafe con pan')
  await other.saved.saveArticle(article(3500002))
  await control('POST', 'faults', { path: '/auth/v2/zizidedavivevevivorur/user-area', delayMs: 300 })
  const late = saved.loadSavedArticles()
  await new Promise((resolve) => setTimeout(resolve, 100))
  await control('DELETE', 'faults')
  await saved.removeSavedArticle(3500001)
  await late
  await saved.ensureLoaded()
  expect(saved.items.map(({ id }) => id)).toEqual([3500002])
  await saved.removeSavedArticle(3500002)
})

test('whoever signs out while an article is being saved is not asked to sign in again', async () => {
  const { saved, session } = ana
  const ask = vi.spyOn(session, 'ensureSignedIn')
  await control('POST', 'faults', { path: '/auth/v2/zizidedavivevevivorur/user-area', delayMs: 300 })
  const late = saved.saveArticle(article(3500003))
  await vi.waitFor(() => expect(ask).toHaveBeenCalledOnce())
  await session.logout()
  expect(await late).toBe(false)
  await control('DELETE', 'faults')
  expect(ask).toHaveBeenCalledOnce()
})

test('whoever signs out while an article is being taken away hears of no error', async () => {
  const { saved, session } = ana
  await saved.saveArticle(article(3500003))
  await control('POST', 'faults', { path: '/auth/v2/zizidedavivevevivorur/user-area', delayMs: 300 })
  const late = saved.removeSavedArticle(3500003)
  await new Promise((resolve) => setTimeout(resolve, 100))
  await session.logout()
  expect([await late, saved.errorMessage]).toEqual([false, undefined])
  await control('DELETE', 'faults')
})

test('an article without a number or an address is not sent', async () => {
  expect(await ana.saved.saveArticle({ ...article(0) })).toBe(false)
  expect(ana.saved.errorMessage).toMatch(/^No pudimos guardar el artículo/)
  // Whoever would rather not sign in for the next one isn't told about this one again.
  await ana.session.logout()
  vi.spyOn(ana.session, 'ensureSignedIn').mockResolvedValue(false)
  await ana.saved.saveArticle({ ...article(0) })
  await ana.saved.saveArticle(article(3500001))
  expect(ana.saved.errorMessage).toBeUndefined()
})

test('a damaged entry costs that entry only, and an article is there once', () => {
  const entry = (metadata: object, created_at?: string) => ({ Resource: { metadata }, created_at })
  const data = [
    entry({ id: 'CMS-123', imagen_baja: '0' }, 'ayer'),
    entry({ id: 123, imagen_baja: 'b.jpg' }),
    { Resource: 'x' },
    null,
    entry({ id: 'abc' }),
  ]
  expect(savedArticlesFromJson({ data }).map(({ id, thumbnail }) => [id, thumbnail])).toEqual([
    [123, ''],
    [0, ''],
  ])
  expect(() => savedArticlesFromJson({})).toThrow('Formato de respuesta inválido para artículos guardados')
})

test.each([
  [' https://k.example/a?utm_source=x&id=3&gclid=1 ', 'https://k.example/a?id=3'],
  ['https://k.example/a?FBCLID=1&UTM_Campaign=x', 'https://k.example/a'],
  ['https://k.example/a?id=3&gclid=1#comentarios', 'https://k.example/a?id=3#comentarios'],
  ['https://k.example/a', 'https://k.example/a'],
])('%s is kept as %s', (address, expected) => expect(cleanSavedArticleUrl(address)).toBe(expected))

test('a sign-out takes the copies away at once, and none comes after it', async () => {
  const files = memoryFiles()
  let answer = (_: Response) => {}
  const api = new ApiClient({
    baseUrl: newsroom.origin,
    fetch: () =>
      new Promise((resolve) => {
        answer = resolve
      }),
  })
  const copies = new SavedCopies({ files, api, preparePicture: async () => {} })
  const bringing = copies.follow([article(3500001)])
  await vi.waitFor(() => expect(files.texts.size).toBe(1))
  await copies.clear()
  expect(files.texts.size).toBe(0)
  answer(new Response('{"data":{"id":3500001}}'))
  await bringing
  expect(files.texts.size).toBe(0)
})

test('the pictures of the list and of the article are there without a connection', async () => {
  const prepared: string[] = []
  const api = new ApiClient({ baseUrl: newsroom.origin })
  const copies = new SavedCopies({
    files: memoryFiles(),
    api,
    preparePicture: async ({ url }) => void prepared.push(url),
  })
  const thumbnail = `${newsroom.origin}/pequena.jpg`
  const saved = [{ ...article(3500201), thumbnail }]
  await copies.follow(saved)
  await copies.follow(saved)
  const pictures = [thumbnail, (await copies.articleOf(3500201))?.mainImageUrl]
  expect(prepared).toEqual(pictures)
  // The phone may have thrown them away meanwhile.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 86_400_000)
  await copies.follow(saved)
  clock.mockRestore()
  expect(prepared).toEqual([...pictures, ...pictures])
})

test('whoever opens a live coverage that they have just saved gets its newest entries', async () => {
  let now = 0
  const answer = vi.fn(async () => new Response('{"data":{"id":3500001,"title":"En vivo"}}'))
  const api = new ApiClient({ baseUrl: newsroom.origin, fetch: answer, clock: () => now })
  const copies = new SavedCopies({ files: memoryFiles(), api, preparePicture: async () => {} })
  await copies.follow([article(3500001)])
  now = 2 * 60_000
  await api.get('servicios/feeds/articulo/3500001')
  expect(answer).toHaveBeenCalledTimes(2)
})
