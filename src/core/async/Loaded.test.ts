import { observable, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { Connection } from '../network/connection/Connection'
import { ApiException } from '../network/failures/ApiException'
import { Loaded } from './Loaded'

function shelf() {
  const wish = observable({ kind: 'food', place: 1 })
  const waiting: { answer: (value: string[]) => void; fail: (error: unknown) => void }[] = []
  const connection = new Connection()
  const clock = { now: 0 }
  const loaded = new Loaded(
    (_: typeof wish) => new Promise<string[]>((answer, fail) => waiting.push({ answer, fail })),
    { question: () => ({ ...wish }), about: ({ kind }) => kind, connection, clock: () => clock.now },
  )
  const set = (changes: Partial<typeof wish>) => runInAction(() => Object.assign(wish, changes))
  return { loaded, waiting, connection, clock, set }
}
const settled = () => new Promise((resolve) => setTimeout(resolve))

test('what is known stays while the same is asked anew, and when that fails', async () => {
  const { loaded, waiting, set } = shelf()
  void loaded.ask()
  expect([loaded.value, loaded.isLoading]).toEqual([undefined, true])
  waiting[0]!.answer(['soup'])
  await settled()
  set({ place: 2 })
  void loaded.ask()
  waiting[1]!.fail(new Error('down'))
  await settled()
  expect(loaded).toMatchObject({ value: ['soup'], failure: new Error('down'), isLoading: false })
  void loaded.ask()
  expect(loaded).toMatchObject({ value: ['soup'], failure: new Error('down'), isLoading: true })
  set({ place: 3 })
  void loaded.ask()
  expect(loaded).toMatchObject({ value: ['soup'], failure: undefined, isLoading: true })
})

test('an answer is never shown for another question, however late it comes', async () => {
  const { loaded, waiting, set } = shelf()
  void loaded.ask()
  set({ kind: 'travel' })
  waiting[0]!.answer(['soup'])
  await settled()
  expect(loaded.value).toBeUndefined()
  void loaded.ask()
  void loaded.refresh()
  waiting[2]!.answer([])
  await settled()
  waiting[1]!.answer(['old train'])
  await settled()
  expect(loaded.value).toEqual([])
})

test('what a server behind its gate did not give comes by itself, unless nobody wants it any more', async () => {
  const { loaded, waiting, connection } = shelf()
  void loaded.ask()
  waiting[0]!.fail(new ApiException('', { statusCode: 503 }))
  await settled()
  connection.noteCheck(true)
  expect(waiting).toHaveLength(2)
  waiting[1]!.fail(new ApiException('', { statusCode: 404 }))
  await settled()
  connection.noteDevice(false)
  connection.noteCheck(true)
  expect(waiting).toHaveLength(2)
})

test('what is known from elsewhere meanwhile does not stand for an answer that failed', async () => {
  const { loaded, waiting, connection } = shelf()
  void loaded.ask()
  waiting[0]!.fail(new ApiException('', { statusCode: 503 }))
  await settled()
  loaded.put(['soup'])
  connection.noteCheck(true)
  waiting[1]!.answer(['soup', 'rice'])
  await settled()
  expect(loaded).toMatchObject({ value: ['soup', 'rice'], failure: undefined })
})

test('a refresh that fails does not cost the answer that was on its way already', async () => {
  const { loaded, waiting } = shelf()
  void loaded.ask()
  void loaded.refresh()
  waiting[1]!.fail(new Error('down'))
  await settled()
  expect([loaded.failure, loaded.isLoading]).toEqual([undefined, true])
  waiting[0]!.answer(['soup'])
  await settled()
  expect(loaded).toMatchObject({ value: ['soup'], failure: undefined, isLoading: false })
})

test('what a reader has begun with stays until they go on, unless they have wished for something newer', async () => {
  const { loaded, waiting, clock, set } = shelf()
  const answer = async (ask: () => Promise<void>, food: string, wait: number) => {
    void ask()
    clock.now += wait
    waiting.at(-1)!.answer([food])
    await settled()
    return loaded.value
  }
  expect(await answer(loaded.visit, 'soup', 3000)).toEqual(['soup'])
  expect(await answer(loaded.visit, 'rice', 900)).toEqual(['rice'])
  expect(await answer(loaded.visit, 'cake', 3000)).toEqual(['rice'])
  // The network is back: nobody has turned away for that.
  expect(await answer(loaded.ask, 'pie', 10)).toEqual(['rice'])
  loaded.goOn()
  expect(loaded.value).toEqual(['pie'])
  expect(await answer(loaded.refresh, 'tea', 3000)).toEqual(['tea'])
  set({ place: 2 })
  expect(await answer(loaded.ask, 'bread', 3000)).toEqual(['bread'])
  expect(await answer(() => loaded.visit(60_000), 'corn', 8000)).toEqual(['corn'])
  void loaded.visit(60_000)
  loaded.begin()
  expect(await answer(loaded.ask, 'beans', 3000)).toEqual(['corn'])
  // A short look elsewhere.
  expect(await answer(() => loaded.visit(0), 'plums', 10)).toEqual(['corn'])
  clock.now += 10_000
  void loaded.visit()
  waiting.at(-1)!.fail(new ApiException('', { kind: 'connection' }))
  await settled()
  expect(await answer(loaded.ask, 'milk', 20_000)).toEqual(['milk'])
  void loaded.visit()
  waiting.at(-1)!.fail(new ApiException('', { statusCode: 503 }))
  await settled()
  loaded.begin()
  expect(await answer(loaded.ask, 'eggs', 20_000)).toEqual(['milk'])
  await answer(loaded.visit, 'salt', 3000)
  loaded.put(['own'])
  loaded.goOn()
  expect(loaded.value).toEqual(['own'])
  loaded.put([])
  expect(await answer(loaded.visit, 'first', 3000)).toEqual(['first'])
})
