import { beforeEach, describe, expect, it } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { ContentRepository } from '../data/ContentRepository'
import { LiveArticleTracker } from '../data/LiveArticleTracker'
import { DetailArticleProvider } from './DetailArticleProvider'

const minute = 60_000
const none: string[] = []
const lifetimes = {
  article: (isLive: boolean) => (isLive ? minute : 30 * minute),
  of: () => 60 * minute,
  liveArticleWords: {
    trustTags: none,
    tagSlugs: none,
    titleKeywords: ['En vivo'],
    sections: none,
    contentTypes: none,
  },
}

let time = 0
interface Request {
  path: string
  answer(status: number, json?: unknown): void
  fail(): void
}
let requests: Request[] = []
let articles: DetailArticleProvider
let toldErrors: unknown[]

beforeEach(() => {
  time = Date.UTC(2026, 0, 1)
  requests = []
  toldErrors = []
  const api = new ApiClient({
    baseUrl: 'https://example.org',
    clock: () => time,
    fetch: (input) =>
      new Promise((resolve, reject) => {
        requests.push({
          path: new URL(String(input)).pathname,
          answer: (status, json = {}) => resolve(new Response(JSON.stringify(json), { status })),
          fail: () => reject(new TypeError('Failed to fetch')),
        })
      }),
  })
  const stored = new Map<string, string>()
  const preferences = {
    getText: (key: string) => stored.get(key),
    setText: async (key: string, text: string) => Boolean(stored.set(key, text)),
  }
  const tracker = new LiveArticleTracker(preferences, () => time)
  const errors = { noteSuccess: () => {}, handleError: (error: unknown) => String(toldErrors.push(error)) }
  const repository = new ContentRepository(api, lifetimes, tracker, errors)
  articles = new DetailArticleProvider({ repository, capacity: 3, now: () => time })
})

const detail = (id: number, title = `Titular ${id}`) => ({
  data: { id, title, section: 'vida/salud mental' },
})
const settled = () => new Promise((resolve) => setTimeout(resolve))

async function open(id: number) {
  const page = articles.page(id)
  void articles.getDetailArticle(page)
  await settled()
  return page
}

async function openAndAnswer(id: number, title?: string) {
  const page = await open(id)
  requests.find(({ path }) => path.endsWith(`/articulo/${id}`))?.answer(200, detail(id, title))
  await settled()
  requests = []
  return page
}

describe('an article', () => {
  it('comes with the lists of its section', async () => {
    const page = await open(5)
    expect(page.text.isLoading).toBe(true)
    requests[0]?.answer(200, detail(5))
    await settled()
    expect(page.text).toMatchObject({ isLoading: false, value: { title: 'Titular 5' } })
    expect(requests[1]?.path).toBe('/servicios/feeds/articles/modules/vida/salud%20mental')
  })

  it('asks for lists that could not be had once more when its reader is back, though the text is still new', async () => {
    const page = await open(5)
    requests[0]?.answer(200, detail(5))
    await settled()
    requests[1]?.answer(500)
    await settled()
    await open(5)
    expect(requests).toHaveLength(3)
    requests[2]?.answer(200, [])
    await settled()
    expect(page.lists.value).toEqual([])
  })

  it('is never replaced by the late answer of another', async () => {
    const [first, second] = [await open(1), await open(2)]
    requests[1]?.answer(200, detail(2))
    await settled()
    requests[0]?.answer(200, detail(1))
    await settled()
    expect([first.text.value?.id, second.text.value?.id]).toEqual([1, 2])
  })

  it('is there at once when it comes back, and is asked for again only when it has aged', async () => {
    await openAndAnswer(1)
    time += 29 * minute
    expect((await open(1)).text.value?.id).toBe(1)
    expect(requests).toHaveLength(0)
    time += 2 * minute
    const page = await open(1)
    expect(requests).toHaveLength(1)
    expect(page.text.value?.id).toBe(1)
  })

  it('ages within a minute when it is live, also when a link has led to it', async () => {
    await openAndAnswer(1, 'Final en vivo')
    const linked = articles.probe(2)
    requests[0]?.answer(200, detail(2, 'Final en vivo'))
    articles.expect(2, await linked)
    requests = []
    time += 2 * minute
    await open(1)
    await open(2)
    expect(requests).toHaveLength(2)
  })

  it('is not what a link to another host means, whatever number that has', async () => {
    await openAndAnswer(1)
    const linked = articles.probe(1, 'https://blogs.example.org')
    requests[0]?.answer(404)
    await expect(linked).rejects.toMatchObject({ statusCode: 404 })
  })

  it('stays on the screen when a refresh fails', async () => {
    const page = await openAndAnswer(1)
    void page.text.refresh()
    await settled()
    requests[0]?.fail()
    await settled()
    expect(page.text).toMatchObject({ isLoading: false, failure: { kind: 'connection' }, value: { id: 1 } })
  })

  it('is looked up without a word to anybody, and without being opened; one that is missing is so once', async () => {
    const found = articles.lookUp(3_404_123)
    requests[0]?.answer(200, detail(3_404_123))
    expect((await found).id).toBe(3_404_123)
    await settled()
    expect(requests).toHaveLength(1)

    for (const answer of [(last: Request) => last.fail(), (last: Request) => last.answer(404)]) {
      const failing = articles.lookUp(7)
      answer(requests.at(-1)!)
      await expect(failing).rejects.toBeInstanceOf(ApiException)
    }
    await expect(articles.lookUp(7)).rejects.toMatchObject({ statusCode: 404 })
    expect(requests).toHaveLength(3)
    expect(toldErrors).toEqual([])
  })

  it('is forgotten when it was not looked at for longest', async () => {
    const kept = await openAndAnswer(1)
    const forgotten = await openAndAnswer(2)
    articles.page(1)
    articles.page(3)
    articles.page(4)
    expect(articles.page(1)).toBe(kept)
    expect(articles.page(2)).not.toBe(forgotten)
  })
})
