// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import type { Answer, Call } from './callHandler'
import { callHandler } from './callHandler'
import tellMissing from './tellMissing.page'
import tellReady from './tellReady.page'
import { tellReady as textOf } from './tellReady.text'

function listen(): Call[] {
  const calls: Call[] = []
  window.ReactNativeWebView = { postMessage: (message) => void calls.push(JSON.parse(message)) }
  return calls
}

test('a script runs as code and as text', () => {
  const calls = listen()
  tellReady()
  // biome-ignore lint/security/noGlobalEval: as web views do it
  window.eval(textOf())
  expect(calls.map(({ handler }) => handler)).toEqual(['pageIsReadable', 'pageIsReadable'])
})

test('an answer reaches the one who called', async () => {
  const calls = listen()
  const sum = callHandler<number>('add', 1, 2)
  dispatchEvent(new MessageEvent<Answer>('message', { data: { answerTo: calls[0]!.id, value: 3 } }))
  await expect(sum).resolves.toBe(3)
})

test('of the files that a page misses the first few are told', () => {
  const calls = listen()
  tellMissing(2)
  for (const name of ['a.png', 'b.png', 'c.png']) {
    const picture = document.body.appendChild(document.createElement('img'))
    picture.src = `https://site.example/${name}`
    picture.dispatchEvent(new Event('error'))
  }
  expect(calls.map(({ args }) => args)).toEqual([
    ['https://site.example/a.png', 0],
    ['https://site.example/b.png', 0],
  ])
})
