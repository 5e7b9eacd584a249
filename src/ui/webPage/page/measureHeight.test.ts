// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import type { Answer, Call } from './callHandler'
import { callHandler } from './callHandler'
import measureHeight from './measureHeight.page'
import { measureHeight as textOf } from './measureHeight.text'

function listen(): Call[] {
  const calls: Call[] = []
  window.ReactNativeWebView = { postMessage: (message) => void calls.push(JSON.parse(message)) }
  return calls
}

test('tells the height of the chosen part, as code and as text', () => {
  document.body.innerHTML = '<main></main>'
  vi.spyOn(document.querySelector('main')!, 'getBoundingClientRect').mockReturnValue({
    bottom: 41.2,
  } as DOMRect)
  const calls = listen()
  measureHeight({ selector: 'main' })
  // biome-ignore lint/security/noGlobalEval: as web views do it
  window.eval(textOf({ selector: 'main' }))
  expect(calls.map(({ handler, args }) => [handler, args])).toEqual([
    ['height', [42]],
    ['height', [42]],
  ])
})

test('an answer reaches the one who called', async () => {
  const calls = listen()
  const sum = callHandler<number>('add', 1, 2)
  dispatchEvent(new MessageEvent<Answer>('message', { data: { answerTo: calls[0]!.id, value: 3 } }))
  await expect(sum).resolves.toBe(3)
})
