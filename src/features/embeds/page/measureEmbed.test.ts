// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { bridgeJson, htmlBridge } from '../model/ElectionPageBridgeConfig'
import measureEmbed from './measureEmbed.page'

test('a page that has grown by a picture says so', () => {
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
  Object.defineProperty(document.querySelector('img')!, 'naturalHeight', { value: 300 })
  measure()
  measure()
  expect(causes).toEqual(['init', 'picture', 'remeasure'])
})
