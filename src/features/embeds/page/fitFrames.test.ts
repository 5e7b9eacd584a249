// @vitest-environment happy-dom
// @vitest-environment-options { "settings": { "handleDisabledFileLoadingAsSuccess": true } }
import { expect, test } from 'vitest'
import fitFrames from './fitFrames.page'

const tellHeight = ({ contentWindow: source }: HTMLIFrameElement, height: number) =>
  window.dispatchEvent(Object.assign(new Event('message'), { source, data: { type: 'embed-size', height } }))

test('each network whose post was pasted gets its own script, unless the code has brought it', () => {
  document.body.innerHTML = `<div class="embed-container"><blockquote class="twitter-tweet">a</blockquote>
    <div class="fb-post"></div><blockquote class="instagram-media">b</blockquote></div>`
  const brought = document.createElement('script')
  brought.src = 'https://f.example/en_US/sdk.js?v=1'
  document.body.append(brought)
  fitFrames({
    scripts: {
      twitter: 'https://t.example/widgets.js',
      facebook: 'https://f.example/es_LA/sdk.js#xfbml=1',
      instagram: 'https://i.example/embed.js',
      tiktok: 'https://k.example/embed.js',
    },
  })
  const addresses = [...document.scripts].map(({ src }) => src)
  expect(addresses).toEqual([brought.src, 'https://t.example/widgets.js', 'https://i.example/embed.js'])
})

test.each([
  ['width="600" height="450"', '75%'],
  ['width="100%" height="450"', '450px'],
  ['src="https://www.instagram.com/p/A1/embed" width="400" height="480"', '480px'],
  ['width="100%" height="100%"', '75%'],
  ['width="100%" height="100%" style="height:600px"', '600px'],
  ['title="Drawn by a script"', '', '<script src="charts.js"></script>'],
])('the room of a pasted frame with %s', (written, room, script = '') => {
  document.body.innerHTML = `<div class="embed-container"><iframe srcdoc=" " ${written}></iframe>${script}</div>`
  const frame = document.querySelector('iframe')!
  Object.defineProperty(frame, 'clientHeight', { value: Number.parseInt(frame.style.height, 10) || 150 })
  fitFrames({ scripts: {} })
  expect(frame.parentElement?.style.paddingTop || frame.style.height).toBe(room)
})

test('a frame whose code has brought a place for it stays in that, which is as high as the frame says', () => {
  document.body.innerHTML = `<div class="embed-container"><div style="position:relative;padding-top:66%;height:0"><iframe srcdoc=" " width="594" height="396" style="position:absolute"></iframe></div></div>`
  const frame = document.querySelector('iframe')!
  const place = frame.parentElement
  Object.defineProperty(frame, 'offsetParent', { value: place })
  fitFrames({ scripts: {} })
  tellHeight(frame, 700)
  expect(frame.parentElement).toBe(place)
  expect([frame.style.height, place?.style.minHeight]).toEqual(['700px', '700px'])
})

test.each([
  ['width="24"', '24px'],
  ['style="width: 24px"', '24px'],
  ['height="40"', 'auto'],
  ['width="640"', ''],
  ['width="50%"', ''],
])('how wide a pasted picture with %s stays', (written, width) => {
  document.body.innerHTML = `<div class="embed-container">Síganos <img ${written}></div>`
  fitFrames({ scripts: {} })
  expect(document.querySelector('img')!.style.width).toBe(width)
})

test('breaks at the end of a piece go, those between its lines stay', () => {
  const container = () => document.querySelector('.embed-container')!
  document.body.innerHTML = '<div class="embed-container"><img><br>Fuente: DANE<br>2026<br> <br>\n</div>'
  fitFrames({ scripts: {} })
  expect(container().innerHTML).toBe('<img><br>Fuente: DANE<br>2026')
})

test('a frame that says how high it is stays where it is: moved, it would load anew', () => {
  document.body.innerHTML = `<div class="embed-container"><iframe srcdoc=" " width="600" height="450"></iframe></div>`
  const frame = document.querySelector('iframe')!
  fitFrames({ scripts: {} })
  const place = frame.parentElement!
  tellHeight(frame, 700)
  expect([frame.parentElement, place.style.paddingTop]).toEqual([place, '700px'])
})
