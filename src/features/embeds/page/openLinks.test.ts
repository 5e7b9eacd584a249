// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import openLinks from './openLinks.page'

test('a page with an address of its own learns of a step to one of its places, which the app brings into sight', () => {
  const told: string[] = []
  window.ReactNativeWebView = { postMessage: (call) => void told.push(JSON.parse(call).handler) }
  document.body.innerHTML = '<a href="#mesas">Mesas</a><a href="/otra">Otra</a><p id="mesas">125.259</p>'
  openLinks({ areUnheard: false, hasAddress: true })
  const isLeftToPage = [...document.querySelectorAll('a')].map((link) =>
    link.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true })),
  )
  expect(isLeftToPage).toEqual([true, true])
  expect(told).toEqual(['showEmbedPlace'])
})

test('in a browser the app hears which link was touched, also in a drawing; one that only runs a script is left to its page', () => {
  const told: unknown[] = []
  window.ReactNativeWebView = { postMessage: (call) => void told.push(JSON.parse(call).args) }
  document.body.innerHTML = `<a href="javascript:void 0">Bogotá</a><a href="https://otro.example/a">Otra</a>
    <svg><a href="https://otro.example/b"><path/></a><a xlink:href="https://otro.example/c"><path/></a></svg>`
  openLinks({ areUnheard: true })
  const isLeftToPage = [...document.querySelectorAll('body > a, path')].map((touched) =>
    touched.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true })),
  )
  expect(isLeftToPage).toEqual([true, false, false, false])
  expect(told).toEqual([['https://otro.example/a'], ['https://otro.example/b'], ['https://otro.example/c']])
})
