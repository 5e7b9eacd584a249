import { expect, test } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { categoriesFromJson } from './MyNewsCategory'
import { MyNewsDatasource } from './MyNewsDatasource'

test('every topic comes once, each section before its parts, whatever they are called', () => {
  const list = [
    {
      _id: 12,
      name: 'Economía',
      mobileConf: { img: 'e.avif' },
      subsections: 'none',
      children: [{ _id: '13', name: 'Empresas' }],
    },
    { name: 'Sin id', subsections: [{ _id: '99', name: 'Fuera' }] },
    { _id: '13', name: 'Otra vez', subMenu: [{ _id: '14', name: 'Sectores' }] },
    'damaged',
    { _id: '15', name: false, children: [{ _id: 0, name: 'Suelta' }] },
    { _id: 16, name: 2026 },
  ]
  expect(categoriesFromJson({ data: list })).toEqual([
    { id: '12', name: 'Economía', img: 'e.avif' },
    { id: '13', name: 'Empresas', img: '', parentId: '12' },
    { id: '14', name: 'Sectores', img: '', parentId: '13' },
    { id: '0', name: 'Suelta', img: '' },
    { id: '16', name: '2026', img: '' },
  ])
  expect(() => categoriesFromJson({ data: 'x' })).toThrow(TypeError)
})

function open(answers: Record<string, [status: number, body?: unknown]>) {
  const asked: { url: string; headers: Headers; body: unknown }[] = []
  const api = new ApiClient({
    baseUrl: '',
    fetch: async (input, init) => {
      const url = String(input)
      asked.push({ url, headers: new Headers(init?.headers), body: init?.body })
      const [status, body] = answers[new URL(url).pathname.split('/').slice(-2).join('/')]!
      return new Response(status === 204 ? null : JSON.stringify(body), { status })
    },
  })
  return { asked, source: sourceWith(api) }
}

function sourceWith(api: ApiClient) {
  const environment = { get: (key: string) => (key === 'API_KEY_MY_NEWS' ? 'key' : 'https://news.example/') }
  const lifetimes = { of: () => 1e6 }
  return new MyNewsDatasource({ api, environment, lifetimes })
}

test.each([
  [
    [200, { data: { sections: [12, '34', '12'] } }],
    ['12', '34'],
  ],
  [[200, { data: null }], []],
  [[200, { data: [] }], []],
  [
    [200, { data: { sections: { 0: 12, 2: '34' } } }],
    ['12', '34'],
  ],
  [[204], []],
  [[404, {}], []],
] as const)('the answer %j means the choice %j', async ([status, body], ids) => {
  const { source } = open({ 'user-themes/get': [status, body] })
  expect(await source.getPreferenceIds()).toEqual(ids)
})

test.each([
  [500, {}],
  [200, { data: { sections: 'x' } }],
  [200, []],
])('%i %j is no empty choice', async (status, body) => {
  await expect(open({ 'user-themes/get': [status, body] }).source.getPreferenceIds()).rejects.toThrow()
})

test('a damaged choice is not kept: the next attempt asks again', async () => {
  const answers: Parameters<typeof open>[0] = { 'user-themes/get': [200, { data: { sections: 'x' } }] }
  const { source } = open(answers)
  await expect(source.getPreferenceIds()).rejects.toThrow()
  answers['user-themes/get'] = [200, { data: { sections: ['5'] } }]
  expect(await source.getPreferenceIds()).toEqual(['5'])
})

test('what is kept of the news and the choice is asked for anew once another choice was saved', async () => {
  const { source, asked } = open({
    'general-news/get-by-user': [200, { data: [] }],
    'user-themes/get': [200, { data: { sections: [] } }],
    'user-themes/set': [201, {}],
  })
  const look = () => Promise.all([source.getNewsByPreferences(), source.getPreferenceIds()])
  await look()
  await look()
  expect(asked).toHaveLength(2)
  await source.changePreferenceIds(() => ['5'])
  const before = asked.length
  await look()
  expect(asked.length - before).toBe(2)
  expect(asked[3]!.body).toBe('{"sections":["5"]}')
  for (const { url, headers } of asked) {
    expect(url).toContain('client_id=zizidedavivevevivorur')
    expect(headers.get('x-api-key')).toBe('key')
  }
})

test('a story of two topics is read once, and links to other sites are told apart', async () => {
  const story = (id: number, url: string) => ({ id, title: 'Agua', url })
  const data = [story(7, '/a'), story(0, '/b'), story(7, '/a'), story(0, '/c')]
  const { source } = open({ 'general-news/get-by-user': [200, { data }] })
  const news = await source.getNewsByPreferences()
  expect(news.map(({ mediaUrl }) => mediaUrl)).toEqual(['/a', '/b', '/c'])
})

/** The newspaper's side of one reader, for devices that are more or less far away. */
function sharedChoice(versions: 'known' | 'weakened' | 'unknown') {
  let ids = ['1']
  const deviceAt = (distance: number) => {
    const way = () => new Promise((resolve) => setTimeout(resolve, distance))
    const fetch = async (_: unknown, init?: RequestInit) => {
      await way()
      const condition = new Headers(init?.headers).get('If-Match')
      const isRefused = condition !== null && condition !== JSON.stringify(ids)
      if (init?.method === 'POST' && !isRefused) ids = JSON.parse(String(init.body)).sections
      const answer = JSON.stringify({ data: { sections: ids } })
      const tag = `${versions === 'weakened' ? 'W/' : ''}${JSON.stringify(ids)}`
      const headers = versions === 'unknown' ? undefined : { ETag: tag }
      await way()
      return new Response(answer, { status: isRefused ? 412 : 200, headers })
    }
    return sourceWith(new ApiClient({ baseUrl: '', fetch }))
  }
  return { deviceAt, ids: () => ids }
}

const adding = (id: string) => (ids: readonly string[]) => (ids.includes(id) ? ids : [...ids, id])

test.each([0, 1, 3, 7])(
  'devices that add a topic at once lose none, each %i ms farther away',
  async (distance) => {
    const { deviceAt, ids } = sharedChoice('known')
    await Promise.all(
      ['2', '3', '4'].map((id, index) => deviceAt(index * distance).changePreferenceIds(adding(id))),
    )
    expect(ids().toSorted()).toEqual(['1', '2', '3', '4'])
  },
)

test('a change that the newspaper never took is none', async () => {
  const fetch = async (_: unknown, init?: RequestInit) =>
    new Response('{"data":{"sections":["1"]}}', {
      status: init?.method === 'POST' ? 412 : 200,
      headers: { ETag: 'another each time' },
    })
  const source = sourceWith(new ApiClient({ baseUrl: '', fetch }))
  await expect(source.changePreferenceIds(adding('2'))).rejects.toThrow()
})

test.each(['unknown', 'weakened'] as const)(
  'where versions are %s, a change that was overwritten at once is made again',
  async (versions) => {
    const { deviceAt, ids } = sharedChoice(versions)
    await Promise.all(['2', '3'].map((id) => deviceAt(0).changePreferenceIds(adding(id))))
    expect(ids().toSorted()).toEqual(['1', '2', '3'])
  },
)
