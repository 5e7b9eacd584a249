// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest'
import watchFilm from './watchFilm.page'

test.each([
  ['fullscreen', [['inline']]],
  ['picture-in-picture', []],
])('whoever is led on from a film that is shown as %s', (webkitPresentationMode, told) => {
  document.body.innerHTML = '<video></video>'
  const webkitSetPresentationMode = vi.fn()
  Object.assign(document.querySelector('video')!, { webkitPresentationMode, webkitSetPresentationMode })
  // The platform's page is a frame.
  vi.stubGlobal('top', {})
  watchFilm()
  vi.unstubAllGlobals()
  dispatchEvent(new MessageEvent('message', { data: 'leaveFullScreen' }))
  expect(webkitSetPresentationMode.mock.calls).toEqual(told)
})
