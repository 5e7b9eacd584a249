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
