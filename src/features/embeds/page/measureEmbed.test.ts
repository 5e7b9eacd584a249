// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import { bridgeJson, htmlBridge } from '../model/ElectionPageBridgeConfig'
import measureEmbed from './measureEmbed.page'

test('a page waits an instant for its pictures, and says when one has made it grow', () => {
  vi.useFakeTimers()
  const causes: string[] = []
  window.ReactNativeWebView = {
    postMessage(call) {
      const { handler, args } = JSON.parse(call)
      if (handler === htmlBridge.heightHandlerName) causes.push(args[0].source)
    },
  }
  document.body.innerHTML = '<img><img>'
  const measure = () => measureEmbed(bridgeJson(htmlBridge))
  measure()
  measure()
  expect(causes).toEqual([])
  vi.advanceTimersByTime(220)
  Object.defineProperty(document.querySelector('img')!, 'naturalHeight', { value: 300 })
  measure()
  measure()
  expect(causes).toEqual(['timer', 'picture', 'remeasure'])
})
