import { beforeEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import type { UserProfile } from '@/core/storage/UserProfile'
import type { Article } from '@/features/news/model/Article'
import { MyNewsProvider } from './MyNewsProvider'

const topics = ['1', '2', '3', '4'].map((id) => ({ id, name: `Tema ${id}`, img: '' }))

/** The newspaper's side: one choice for all devices of the reader. */
let server: { ids: string[]; isDown: boolean; reads: number; hidesChoice?: boolean; refuses?: () => void }
let clock: number

beforeEach(() => {
  server = { ids: ['1'], isDown: false, reads: 0 }
  clock = 0
})

const pause = (steps: number) => new Promise((resolve) => setTimeout(resolve, steps))

function device({ stored = new Map<string, readonly string[]>(), delay = 0 } = {}) {
  const answer = async <T>(value: () => T): Promise<T> => {
    await pause(delay)
    if (server.isDown) throw new ApiException('', { statusCode: 503 })
    return value()
  }
  let tell = (_: boolean) => {}
  const session = {
    isSignedIn: true,
    reader: { uid: 'ana' } as UserProfile,
    ensureSignedIn: async () => false,
    onChange(listener: typeof tell) {
      tell = listener
      return () => {}
    },
  }
  const told: string[][] = []
  const used: string[] = []
  const connection = new Connection()
  const myNews = new MyNewsProvider({
    datasource: {
      getCategories: () => answer(() => topics),
      getNewsByPreferences: () => answer(() => server.ids.map((id) => ({ id: Number(id) }) as Article)),
      getPreferenceIds: () =>
        answer(() => {
          if (server.hidesChoice) throw new ApiException('', { statusCode: 500 })
          server.reads++
          return server.ids
        }),
      changePreferenceIds: (change) =>
        answer(() => {
          if (server.refuses) {
            server.refuses()
            throw new ApiException('', { statusCode: 401 })
          }
          server.ids = [...change(server.ids)]
          return server.ids
        }),
    },
    preferences: {
      getTextList: (key) => stored.get(key)?.slice(),
      setTextList: async (key, list) => Boolean(stored.set(key, list)),
    },
    session,
    connection,
    analytics: { recordUsage: () => used.push('now'), ensureUsage: () => used.push('known') },
    onChosen: async ({ chosen }) => told.push([...chosen]),
    clock: () => clock,
  })
  const signOut = () => {
    stored.clear()
    session.isSignedIn = false
    tell(false)
  }
  return { myNews, connection, session, signOut, stored, told, used }
}

const switched = (...ids: string[]) => new Map(ids.map((id) => [id.replace('-', ''), !id.startsWith('-')]))

test('a choice on one device is found on another, with its news', async () => {
  const [phone, tablet] = [device().myNews, device().myNews]
  await Promise.all([phone.stories.ask(), tablet.stories.ask()])
  await phone.topics.ask()
  phone.toggleCategory('3')
  phone.toggleCategory('unknown')
  expect(phone.selectedCategories.map(({ id }) => id)).toEqual(['1', '3'])
  expect(await phone.saveSelectedCategories()).toBe(true)

  await tablet.lookAgain()
  expect(tablet.selectedIds).toEqual(['1'])
  clock += 60_000
  await tablet.lookAgain()
  expect([tablet.selectedIds, tablet.news.map(({ id }) => id)]).toEqual([
    ['1', '3'],
    [1, 3],
  ])
})

test('the news is there also while nobody says what was chosen; without any that counts as a failure', async () => {
  server.hidesChoice = true
  const { myNews } = device()
  await myNews.stories.ask()
  expect([myNews.news.length, myNews.stories.failure]).toEqual([1, undefined])
  server.ids = []
  await myNews.stories.ask()
  expect(myNews.stories.failure).toBeDefined()
})

test.each([
  ['ana', true, ['1', '3']],
  ['bruno', false, ['1']],
])(
  'a choice that meets the end of the session, when %s signs in after it, holds: %s',
  async (uid, isSaved, ids) => {
    const { myNews, session, signOut } = device()
    await myNews.topics.ask()
    myNews.toggleCategory('3')
    server.refuses = () => {
      signOut()
      server.refuses = undefined
    }
    session.ensureSignedIn = async () => {
      Object.assign(session, { isSignedIn: true, reader: { uid } })
      return true
    }
    expect(await myNews.saveSelectedCategories()).toBe(isSaved)
    expect(server.ids).toEqual(ids)
  },
)

test('two devices that change it at once show the same afterwards', async () => {
  const [phone, tablet] = [device({ delay: 1 }).myNews, device().myNews]
  const saved = await Promise.all([phone.save(switched('2', '-1')), tablet.save(switched('3', '1'))])
  expect(saved).toEqual([true, true])
  clock += 60_000
  await Promise.all([phone.lookAgain(), tablet.lookAgain()])
  expect(phone.selectedIds).toEqual(server.ids)
  expect(tablet.selectedIds).toEqual(server.ids)
})

test('without a network the device shows what it remembers; what it never knew is not overwritten', async () => {
  const { myNews, stored, told } = device()
  await myNews.topics.ask()
  server.isDown = true
  const next = device({ stored })
  await next.myNews.topics.refresh()
  expect([next.myNews.selectedIds, next.myNews.topics.failure]).toEqual([['1'], expect.any(ApiException)])

  const stranger = device()
  await stranger.myNews.topics.ask()
  expect(stranger.myNews.topics.failure).toBeDefined()
  expect(await stranger.myNews.save(switched('4'))).toBe(false)
  expect([server.ids, told]).toEqual([['1'], []])
})

test('topics that could not be had come by themselves: an article that offers its own shows no failure', async () => {
  const { myNews, connection } = device()
  server.isDown = true
  await myNews.ensureCategories()
  expect(myNews.isReady).toBe(false)
  server.isDown = false
  connection.noteCheck(true)
  await vi.waitFor(() => expect(myNews.isReady).toBe(true))
})

test('notifications follow what was chosen here, and at a sign-in what was chosen elsewhere', async () => {
  const { myNews, told } = device()
  // The front page asks for the news at the same moment.
  await Promise.all([myNews.followReader(), myNews.stories.ask()])
  // The reader may have declined those of the first topic: following another one doesn't bring them back.
  await myNews.save(switched('1', '2'))
  await myNews.setAllSelected(true)
  expect(myNews.areAllSelected).toBe(true)
  await myNews.setAllSelected(false)
  expect(told).toEqual([['Tema 1'], ['Tema 2'], topics.map(({ name }) => name), []])
})

test('a choice counts once, and at each start it is known that the reader follows something', async () => {
  server.ids = []
  const { myNews, stored, used } = device()
  await myNews.stories.ask()
  await myNews.save(switched('2'))
  expect(used).toEqual(['now'])
  const next = device({ stored })
  await next.myNews.stories.ask()
  expect(next.used).toEqual(['known'])
})

test('nothing of a reader who has left comes to the next one, not even late', async () => {
  const { myNews, signOut } = device({ delay: 5 })
  await myNews.stories.ask()
  myNews.toggleCategory('2')
  const late = [myNews.stories.refresh(), myNews.topics.ask(), myNews.save(switched('2'))]
  signOut()
  expect((await Promise.all(late)).at(-1)).toBe(false)
  expect([myNews.news, myNews.selectedIds, myNews.hasChosen, myNews.isSaving]).toEqual([[], [], false, false])
})

test('topics that were on their way when a session ended still come', async () => {
  const { myNews, signOut } = device({ delay: 5 })
  void myNews.topics.ask()
  signOut()
  expect(myNews.topics.isLoading).toBe(true)
  await vi.waitFor(() => expect(myNews.categories).toEqual(topics))
})

test('the device asks the newspaper for the choice once, then goes by its memory', async () => {
  const { myNews, stored } = device()
  await myNews.stories.ask()
  const again = device({ stored })
  await again.myNews.stories.ask()
  expect([server.reads, again.myNews.selectedIds]).toEqual([1, ['1']])
  // Of nothing there is nothing to remember.
  const empty = device({ stored: new Map([['my_news_preferences_ids', []]]) })
  await empty.myNews.ensureCategories()
  expect([server.reads, empty.myNews.selectedIds]).toEqual([2, ['1']])
})
