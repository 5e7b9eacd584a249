// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Call } from '@/ui/webPage/page/callHandler'
import captureLinks from './captureLinks.page'
import keepWriting from './keepWriting.page'
import probeHeight from './probeHeight.page'

let calls: Call[]
beforeEach(() => {
  vi.useFakeTimers()
  calls = []
  window.ReactNativeWebView = { postMessage: (message) => void calls.push(JSON.parse(message)) }
})
afterEach(() => vi.useRealTimers())

const box = (top: number, bottom: number) => () =>
  ({ top, bottom, width: 300, height: bottom - top }) as DOMRect

test('a dialog over the debate is part of its height, and opens near the finger', () => {
  document.body.innerHTML = '<div id="logora_comments"><p>Hola</p><div role="dialog">Ingresa</div></div>'
  const [debate, dialog] = ['#logora_comments', '[role=dialog]'].map((name) => document.querySelector(name)!)
  debate!.getBoundingClientRect = box(10, 410)
  dialog!.getBoundingClientRect = box(300, 700)
  probeHeight()
  probeHeight()
  vi.advanceTimersByTime(80)
  expect(calls.map(({ handler, args }) => [handler, args])).toEqual([['CommentsInlineHeightChange', [714]]])

  const topAfter = (clientY: number, screenY: number) => {
    debate!.dispatchEvent(new MouseEvent('click', { bubbles: true, clientY, screenY }))
    return document.documentElement.style.getPropertyValue('--kv-logora-modal-top')
  }
  expect([topAfter(100, 0), topAfter(900, 700), topAfter(900, 0)]).toEqual(['16px', '224px', '540px'])

  // The shade behind it is as tall as the view: with some air below, both would grow for ever.
  dialog!.getBoundingClientRect = box(0, innerHeight)
  vi.runAllTimers()
  expect(calls.at(-1)!.args).toEqual([innerHeight])
})

test('in a browser, which has bars of its own above the page, a dialog opens where its reader looks', async () => {
  window.__kvCommentsProbeInstalled = false
  window.ReactNativeWebView = undefined
  class SeenFrom1500 {
    constructor(private readonly tell: (seen: object[]) => void) {}
    observe = async () => this.tell([{ intersectionRect: { top: 1_500 } }])
    disconnect() {}
  }
  vi.stubGlobal('IntersectionObserver', SeenFrom1500)
  probeHeight()
  document.body.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  await Promise.resolve()
  document.body.dispatchEvent(new MouseEvent('click', { bubbles: true, clientY: 1_900, screenY: 510 }))
  expect(document.documentElement.style.getPropertyValue('--kv-logora-modal-top')).toBe('1524px')
  vi.unstubAllGlobals()
})

test('what leads away is asked for, also by windows that get their address later', () => {
  document.body.innerHTML = `<div id="logora_comments">
    <a class="card" href="https://debates.example/espacio-de-debates/perfil-usuario/ana"><i>A</i></a>
    <button> Carta de  moderación </button>
    <a id="own" href="https://debates.example/mas">Más</a><a id="out" href="https://wa.me/">W</a>
    <a id="place" href="#respuestas">3 respuestas</a></div>`
  document.querySelector('#own')!.addEventListener('click', (event) => event.preventDefault())
  // In an iPhone's page a touch is over with the app's next answer.
  const reader = { isActive: false }
  vi.stubGlobal('navigator', { userActivation: reader })
  captureLinks({ charter: 'https://debates.example/carta', windowCounts: 8000 })
  for (const name of ['i', 'button', '#own', '#out'])
    document.querySelector(name)!.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  // A place in the debate: not even the browser may follow it.
  const touch = new MouseEvent('click', { bubbles: true, cancelable: true })
  expect(document.querySelector('#place')!.dispatchEvent(touch)).toBe(false)
  const later = window.open('', '_blank')!
  later.location.href = 'https://x.com/intent'
  window.open('javascript:alert(1)')
  const asked = calls.map(({ handler, args }) => (args[0] as { url: string } | undefined)?.url ?? handler)
  expect(asked).toEqual([
    'https://debates.example/espacio-de-debates/perfil-usuario/ana',
    'https://debates.example/carta',
    'https://wa.me/',
    // Whether the reader wanted that window is to be seen now.
    'CommentsInlinePopupCandidate',
    'https://x.com/intent',
    'javascript:alert(1)',
  ])

  // In a browser, a service that answers later than the tap is remembered: only a window from then may still be led somewhere.
  vi.stubGlobal('parent', window.ReactNativeWebView)
  window.ReactNativeWebView = undefined
  reader.isActive = true
  calls = []
  const slow = window.open('')!
  reader.isActive = false
  vi.advanceTimersByTime(6000)
  slow.location.href = 'https://x.com/intent'
  slow.location.href = 'https://x.com/again'
  window.open('https://debates.example/tarde')
  expect(calls.map(({ handler, args }) => [handler, args[0]])).toEqual([
    ['CommentsInlinePopupCandidate', undefined],
    ['CommentsInlineDirectNavigation', expect.objectContaining({ url: 'https://x.com/intent' })],
  ])
  vi.unstubAllGlobals()
})

test('what was being written is given back to its own field, and forgotten once it is sent', async () => {
  const comment = (text: string) =>
    `<article><p>${text}</p><textarea aria-label="Tu respuesta"></textarea></article>`
  document.body.innerHTML = ''
  keepWriting()
  const [{ id }] = calls as [Call]
  const value = { 'Tu comentario': 'Falta decir', 'Tu respuesta: ¿Y el agua?': 'Lo mismo' }
  dispatchEvent(new MessageEvent('message', { data: { answerTo: id, value } }))
  await vi.advanceTimersByTimeAsync(1)
  document.body.innerHTML = `<textarea aria-label="Tu comentario"></textarea>${comment('No')}`
  await vi.advanceTimersByTimeAsync(1)
  const written = () => [...document.querySelectorAll('textarea')].map((each) => each.value)
  expect(written()).toEqual(['Falta decir', ''])

  const kept = () => calls.at(-1)!.args[0]
  const field = document.querySelector('textarea')!
  field.value += ' algo'
  field.dispatchEvent(new Event('input', { bubbles: true }))
  expect(kept()).toEqual({ ...value, 'Tu comentario': 'Falta decir algo' })
  document.body.innerHTML = `<textarea aria-label="Tu comentario"></textarea>${comment('¿Y el agua?')}`
  await vi.advanceTimersByTimeAsync(1)
  expect(written()).toEqual(['', 'Lo mismo'])
  expect(kept()).toEqual({ 'Tu respuesta: ¿Y el agua?': 'Lo mismo' })
})
