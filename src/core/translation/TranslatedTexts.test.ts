import { makeAutoObservable, runInAction } from 'mobx'
import { expect, it, vi } from 'vitest'
import { TranslatedTexts } from './TranslatedTexts'

/** Answers when the test says so. */
class Translator {
  isEnabled = true
  target = 'en'
  remoteFallback = false
  renderDeferred = false
  readonly known = new Map<string, string>()
  readonly asked: { text: string; answer: (text: string) => void; fail: () => void }[] = []

  constructor() {
    makeAutoObservable(this, { known: false, asked: false, lookupCached: false, translateText: false })
  }

  lookupCached = (text: string) => this.known.get(`${this.target} ${text}`)
  translateText = (text: string) =>
    new Promise<string>((answer, fail) =>
      this.asked.push({ text, answer, fail: () => fail(new Error('offline')) }),
    )
  translateHtml = this.translateText
  set(change: Partial<Translator>) {
    runInAction(() => Object.assign(this, change))
  }
}

const settled = () => new Promise((resolve) => setTimeout(resolve))

async function following(...sources: string[]) {
  const translator = new Translator()
  const texts = new TranslatedTexts(translator, sources)
  const tell = vi.fn()
  const stop = texts.follow(tell)
  await settled()
  return { translator, texts, tell, stop }
}

it('shows what is known at once, and asks for nothing when translation is off', () => {
  const translator = new Translator()
  translator.known.set('en Hola', 'Hello')
  expect(new TranslatedTexts(translator, ['Hola', ' ']).shown()).toEqual(['Hello', ' '])
  translator.set({ isEnabled: false })
  const texts = new TranslatedTexts(translator, ['Hola'])
  texts.follow(() => {})
  expect(texts.shown()).toBeUndefined()
  expect(translator.asked).toEqual([])
})

it('drops the answer in a language that the reader has left', async () => {
  const { translator, texts } = await following('Hola')
  translator.set({ target: 'fr' })
  translator.asked[1]!.answer('Salut')
  await settled()
  translator.asked[0]!.answer('Hello')
  await settled()
  expect(texts.shown()).toEqual(['Salut'])
  translator.set({ isEnabled: false })
  expect(texts.shown()).toBeUndefined()
})

it('holds a finished translation back until the scrolling ends', async () => {
  const { translator, texts, tell } = await following('Hola')
  translator.set({ renderDeferred: true })
  translator.asked[0]!.answer('Hello')
  await settled()
  expect(texts.shown()).toBeUndefined()
  translator.set({ renderDeferred: false })
  expect(texts.shown()).toEqual(['Hello'])
  expect(tell).toHaveBeenCalledOnce()
})

it('tries again after a suspension, not before', async () => {
  const { translator, texts } = await following('Hola')
  translator.set({ remoteFallback: true })
  translator.asked[0]!.answer('Hola')
  await settled()
  translator.set({ renderDeferred: true })
  translator.set({ renderDeferred: false })
  expect(translator.asked).toHaveLength(1)
  translator.set({ remoteFallback: false })
  expect(translator.asked).toHaveLength(2)
  translator.asked[1]!.answer('Hello')
  await settled()
  expect(texts.shown()).toEqual(['Hello'])
})
