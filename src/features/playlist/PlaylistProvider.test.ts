import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { PlaylistMemory } from './data/PlaylistMemory'
import type { SavedAudio } from './data/SavedAudio'
import { PlaylistProvider } from './PlaylistProvider'

const audio = (id: number): SavedAudio => ({
  id,
  title: `Noticia ${id}`,
  url: `/articulo/${id}`,
  thumbnail: '',
})
const [a, b, c] = [audio(1), audio(2), audio(3)]

/** An account with a list of its own; `reader` signs in and out. */
function openPlaylist(account: SavedAudio[], kept = { text: '' }, awaited?: string) {
  const listeners: ((isSignedIn: boolean) => void)[] = []
  const session = {
    isSignedIn: true,
    reader: { uid: 'u-1' } as { uid: string } | undefined,
    onChange: (listener: (isSignedIn: boolean) => void) => {
      listeners.push(listener)
      return () => {}
    },
  }
  const repository = {
    getPlaylist: vi.fn(async () => [...account]),
    saveAudio: vi.fn(async (saved: SavedAudio) => void account.push(saved)),
    removeAudio: vi.fn(async (id: number) => {
      account.splice(
        account.findIndex((each) => each.id === id),
        1,
      )
    }),
  }
  const memory = new PlaylistMemory(
    { read: () => kept.text, write: (text) => (kept.text = text) },
    () => awaited,
  )
  const analytics = { ensureUsage: vi.fn(), recordUsage: vi.fn(), updateProfile: vi.fn() }
  const connection = new Connection()
  const needs = { repository, memory, analytics, connection }
  const playlist = new PlaylistProvider({ session: session as never, ...needs })
  const follow = (reader: { uid: string } | undefined) => {
    session.isSignedIn = reader !== undefined
    session.reader = reader
    for (const tell of listeners) tell(session.isSignedIn)
  }
  const signOut = () => follow(undefined)
  const signIn = (uid = 'u-1') => follow({ uid })
  return { playlist, repository, connection, signOut, signIn, kept }
}

test('the order that a reader gave the list outlasts the next visit; what is new comes last', async () => {
  const account = [a, b, c]
  const first = openPlaylist(account)
  await first.playlist.load()
  first.playlist.setItems([c, a, b])
  account.unshift(audio(4))
  const { playlist } = openPlaylist(account, first.kept)
  await playlist.load()
  expect(playlist.items.map(({ id }) => id)).toEqual([3, 1, 2, 4])
})

test.each([
  ['waits for whose session has ended by itself', 'u-1', [3, 1, 2]],
  ['goes with who signs out', undefined, [1, 2, 3]],
  ['goes when it is somebody else’s', 'u-2', [1, 2, 3]],
])('the order %s', async (_, awaited, found) => {
  const account = [a, b, c]
  const first = openPlaylist(account, undefined, awaited)
  await first.playlist.load()
  first.playlist.setItems([c, a, b])
  first.signOut()
  const { playlist } = openPlaylist(account, first.kept)
  await playlist.load()
  expect(playlist.items.map(({ id }) => id)).toEqual(found)
})

test('an order that the reader gives it in another tab of the browser stays', async () => {
  const account = [a, b, c]
  const here = openPlaylist(account)
  await here.playlist.load()
  const there = openPlaylist(account, here.kept)
  await there.playlist.load()
  there.playlist.setItems([c, a, b])
  // The browser tells.
  here.playlist.recall()
  await here.playlist.load()
  expect(here.playlist.items).toEqual([c, a, b])
  await openPlaylist(account, here.kept).playlist.load()
  expect(JSON.parse(here.kept.text)).toMatchObject({ items: [c, a, b], isArranged: true })
  there.playlist.setItems([])
  here.playlist.recall()
  expect(here.playlist.list.value).toEqual([])
})

test('what another device has added comes however late; a list that was empty says nothing of now', async () => {
  const account: SavedAudio[] = []
  const { playlist, repository, kept } = openPlaylist(account)
  await playlist.load()
  expect(playlist.list.value).toEqual([])
  const later = openPlaylist(account, kept)
  later.repository.getPlaylist.mockRejectedValueOnce(new Error('offline'))
  await later.playlist.load()
  expect(later.playlist.list.value).toBeUndefined()
  account.push(a)
  repository.getPlaylist.mockImplementation(async () => {
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000)
    return [...account]
  })
  await playlist.load()
  expect(playlist.items).toEqual([a])
  vi.restoreAllMocks()
})

const down = (statusCode: number) => new ApiException('', { statusCode })
/** Answers when it is told to, with what there is when it was asked, or how it failed. */
function slowly<Args extends unknown[], Result>(act: (...args: Args) => Promise<Result>) {
  const calls: ((failure?: Error) => Promise<void>)[] = []
  const slow = (...args: Args) =>
    new Promise<Result>((resolve, reject) => {
      const answer = act(...args)
      calls.push(async (failure) => {
        if (failure) reject(failure)
        else resolve(await answer)
        await new Promise((settled) => setTimeout(settled))
      })
    })
  return { calls, slow }
}

interface Story {
  arranged?: readonly SavedAudio[]
  /** How the list ends that was asked for at the sign-in. Without an entry it never does. */
  first?: 'comes before' | 'comes after' | 503 | 500
  elsewhere?: (account: SavedAudio[]) => void
  /** How often the list that was asked for with the recording fails. */
  failures?: number
  whole: number[]
}

test.each<[string, Story]>([
  ['nothing else happens', { whole: [1, 2, 9] }],
  ['the list comes before it is kept', { first: 'comes before', whole: [1, 2, 9] }],
  ['the list of before comes last', { first: 'comes after', whole: [1, 2, 9] }],
  ['the first list fails for a moment', { first: 503, whole: [1, 2, 9] }],
  ['the first list fails', { first: 500, whole: [1, 2, 9] }],
  ['the next list fails too', { first: 503, failures: 1, whole: [1, 2, 9] }],
  ['another device adds one', { elsewhere: (account) => account.push(c), whole: [1, 2, 3, 9] }],
  ['another device takes one away', { elsewhere: (account) => account.shift(), whole: [2, 9] }],
  ['the reader has an order of their own', { arranged: [b, a], whole: [2, 1, 9] }],
  ['it fails with an order of their own', { arranged: [b, a], first: 503, failures: 1, whole: [2, 1, 9] }],
])('whoever signs in to keep a recording has it with all others when %s', async (_, story) => {
  const { arranged, first, elsewhere, failures = 0, whole } = story
  const account = [a, b]
  const { playlist, repository, connection, signIn, signOut, kept } = openPlaylist(account)
  signOut()
  if (arranged) kept.text = JSON.stringify({ reader: 'u-1', items: arranged, isArranged: true })
  const seen: number[][] = []
  const lists = slowly(repository.getPlaylist.getMockImplementation()!)
  repository.getPlaylist.mockImplementation(lists.slow)
  const savings = slowly(repository.saveAudio.getMockImplementation()!)
  // The account has it when it says so.
  repository.saveAudio.mockImplementation(async (audio) => {
    await savings.slow(audio)
  })
  const look = () => seen.push((playlist.list.value ?? []).map(({ id }) => id))

  signIn()
  await vi.waitFor(() => expect(lists.calls).toHaveLength(1))
  if (first === 'comes before') await lists.calls[0]!()
  if (typeof first === 'number') await lists.calls[0]!(down(first))
  elsewhere?.(account)
  const adding = playlist.addAudio(audio(9))
  await vi.waitFor(() => expect(savings.calls).toHaveLength(1))
  look()
  await savings.calls[0]!()
  expect([await adding, playlist.contains(9)]).toEqual([true, true])
  look()
  for (let failed = 0; failed < failures; failed++) {
    await lists.calls.at(-1)!(down(503))
    look()
    connection.noteCheck(true)
    await vi.waitFor(() => expect(lists.calls).toHaveLength(failed + 3))
  }
  if (first !== 'comes before') await lists.calls.at(-1)!()
  if (first === 'comes after') await lists.calls[0]!()
  look()
  expect(seen.at(-1)).toEqual(whole)
  // Nobody has ever seen that one alone, nor will after a reload.
  expect(seen).not.toContainEqual([9])
  expect(JSON.parse(kept.text).items.map(({ id }: SavedAudio) => id)).toEqual(whole)
})

test('what is taken away goes at once, and undone it returns to its place', async () => {
  const { playlist, repository } = openPlaylist([a, b, c])
  await playlist.load()
  const removal = playlist.removeAudio(2)
  expect(playlist.items).toEqual([a, c])
  // Before the account has answered.
  const undone = playlist.addAudio(b, 1)
  expect(playlist.items).toEqual([a, b, c])
  expect(await Promise.all([removal, undone])).toEqual([true, true])
  expect(playlist.items).toEqual([a, b, c])
  await playlist.load()
  expect(playlist.items).toEqual([a, b, c])

  repository.removeAudio.mockRejectedValueOnce(new Error('offline'))
  expect(await playlist.removeAudio(1)).toBe(false)
  expect(playlist).toMatchObject({
    items: [a, b, c],
    errorMessage: 'No se pudo eliminar el audio de la lista',
  })

  await playlist.removeAudio(2)
  repository.saveAudio.mockRejectedValueOnce(new Error('offline'))
  expect(await playlist.addAudio(b, 1)).toBe(false)
  expect(playlist.items).toEqual([a, c])

  // Neither reaches the account, which has it still.
  repository.removeAudio.mockRejectedValueOnce(new Error('offline'))
  repository.saveAudio.mockRejectedValueOnce(new Error('offline'))
  await Promise.all([playlist.removeAudio(3), playlist.addAudio(c, 1)])
  expect(playlist.items).toEqual([a, c])
})

test('a list that was asked for before a change does not undo it', async () => {
  const { playlist } = openPlaylist([a, b])
  const loading = playlist.load()
  await playlist.addAudio(c)
  await loading
  await vi.waitFor(() => expect(playlist.list.isLoading).toBe(false))
  expect(playlist.items).toEqual([a, b, c])
})

test('what waits its turn when its reader leaves is not done in the name of the next, who waits for none of it', async () => {
  const { playlist, repository, signIn, signOut } = openPlaylist([])
  await playlist.load()
  let answer!: () => void
  repository.saveAudio.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)) as never)
  const wishes = [playlist.addAudio(a), playlist.addAudio(b)]
  await vi.waitFor(() => expect(repository.saveAudio).toHaveBeenCalled())
  signOut()
  signIn('u-2')
  await vi.waitFor(() => expect(playlist.list.value).toEqual([]))
  answer()
  await Promise.all(wishes)
  expect(repository.saveAudio).toHaveBeenCalledOnce()
  expect(playlist).toMatchObject({ items: [], errorMessage: undefined })
})

test('nothing of it is left for the next reader of the device', async () => {
  const { playlist, signOut, kept, repository } = openPlaylist([a])
  await playlist.load()
  let answer!: () => void
  repository.saveAudio.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)) as never)
  const adding = playlist.addAudio(b)
  signOut()
  answer()
  await adding
  expect(playlist.items).toEqual([])
  expect(kept.text).toBe('')
})

test('a list that a server did not give comes by itself, and until then this phone’s own is shown', async () => {
  const first = openPlaylist([a])
  await first.playlist.load()
  const { playlist, repository, connection } = openPlaylist([a, b], first.kept)
  repository.getPlaylist.mockRejectedValueOnce(new ApiException('', { statusCode: 503 }))
  await playlist.load()
  expect(playlist.items).toEqual([a])
  connection.noteCheck(true)
  await vi.waitFor(() => expect(playlist.items).toEqual([a, b]))
})
