import { expect, it, vi } from 'vitest'
import { decideEmbedNavigation, type EmbedNavigation, type EmbedPlace } from './decideEmbedNavigation'
import { articleBridge, bridgeJson, homeBridge } from './ElectionPageBridgeConfig'
import { withWebviewQuery } from './embedAddress'
import { foreignSource } from './foreignSource'
import { heightInFrameMessage } from './frameHeight'
import { isKnownService, postFrameAddress, type SocialNetwork } from './networks'

vi.mock('@/platform/requests/secured', () => import('@/platform/requests/secured.native'))

it('tells a page of the site where it stands', () => {
  expect(withWebviewQuery('https://a.example/b?webview-ios=1&c=2&location=x&&d#e', 'home')).toBe(
    'https://a.example/b?c=2&d&webview&location=home#e',
  )
})

const tap = { isTap: true, isNewWindow: false }
const byItself = { isTap: false, isNewWindow: false }
const newWindow = { isTap: true, isNewWindow: true }
const own = 'https://diario.example/mapa'

it.each<[EmbedPlace['kind'], string, typeof tap, EmbedNavigation]>([
  ['page', 'https://diario.example/otra', tap, 'stay'],
  ['page', 'https://diario.example/otra', newWindow, 'open'],
  ['page', 'https://diario.example.evil.example/', tap, 'open'],
  ['page', 'https://evil.example/', byItself, 'ignore'],
  ['page', 'about:blank', byItself, 'stay'],
  ['page', 'https://www.diario.example/mapa/?webview&location=article', byItself, 'stay'],
  ['infographic', 'https://otro.example/', tap, 'ignore'],
  ['board', 'https://diario.example/nota', tap, 'open'],
  ['board', 'https://diario.example/mapa/?webview&location=home', byItself, 'stay'],
  ['board', 'https://diario.example/mapa?webview&location=home#bogota', tap, 'stay'],
  ['board', 'https://diario.example/mapa#bogota', tap, 'open'],
  ['board', 'https://diario.example/nota', byItself, 'ignore'],
  ['html', 'instagram://user?username=ana', tap, 'open'],
  ['html', 'https://evil.example/', byItself, 'ignore'],
  ['post', 'https://www.youtube.com/watch?v=1', tap, 'stay'],
  ['post', 'https://notyoutube.com/', tap, 'open'],
  ['post', 'https://x.com/ana/status/1', tap, 'open'],
  ['post', 'https://www.instagram.com/p/1/embed/', byItself, 'stay'],
  ['post', 'twitter://status?id=1', byItself, 'ignore'],
])('from a %s to %s', (kind, address, request, decision) => {
  expect(decideEmbedNavigation(address, request, { kind, address: own })).toBe(decision)
})

it('knows a page that was written without encryption, and loaded with it', () => {
  const old = { kind: 'page', address: 'http://diario.example/mapa' } as const
  expect(decideEmbedNavigation('https://diario.example/mapa/?webview&location=article', byItself, old)).toBe(
    'stay',
  )
  expect(decideEmbedNavigation('https://diario.example/otra', tap, old)).toBe('stay')
})

it('lets a chart of others lead on to where it is by now', () => {
  const chart = { kind: 'page', address: 'https://mapas.example/1', isForeign: true } as const
  expect(decideEmbedNavigation('https://www.otros.example/maps/1', byItself, chart)).toBe('stay')
  expect(decideEmbedNavigation('https://www.otros.example/maps/1', tap, chart)).toBe('open')
  expect(decideEmbedNavigation('intent://otros.example', byItself, chart)).toBe('ignore')
})

it('shows a map of others in a frame, and says to all others who asks', () => {
  const site = 'https://diario.example'
  const chart = 'https://graficos.example/1'
  expect(foreignSource(chart, site)).toEqual({ address: chart, referrer: `${site}/` })
  expect(foreignSource('https://www.google.com/maps/embed?pb=1&hl="es"', site)).toEqual({
    html: expect.stringContaining(
      '<iframe src="https://www.google.com/maps/embed?pb=1&amp;hl=&quot;es&quot;"',
    ),
  })
})

const directory = {
  frames: {
    twitter: 'https://t.example/{id}?{theme}',
    facebook: 'https://f.example/?u={url}',
    instagram: 'https://i.example/p/{id}',
    tiktok: 'https://k.example/{id}',
  },
  scripts: {},
  hosts: ['graficos.example'],
}

it.each<[SocialNetwork, string, string | undefined]>([
  ['twitter', 'https://x.com/ana/status/12?s=20', 'https://t.example/12?dark'],
  ['twitter', 'https://x.com/ana/status/12"><script>', undefined],
  ['twitter', 'https://x.com/', undefined],
  ['twitter', 'https://x.com/ana', undefined],
  ['instagram', 'https://www.instagram.com/ana/reel/Ab_1/', 'https://i.example/p/Ab_1'],
  ['instagram', 'https://www.instagram.com/share/reel/Ab_1', undefined],
  // What the share button of a phone gives.
  ['tiktok', 'https://vm.tiktok.com/ZMa1/', undefined],
  ['tiktok', 'https://www.tiktok.com/@ana/video/1', 'https://k.example/1'],
  [
    'facebook',
    'https://facebook.com/permalink.php?story_fbid=1&id=2',
    'https://f.example/?u=https%3A%2F%2Ffacebook.com%2Fpermalink.php%3Fstory_fbid%3D1%26id%3D2',
  ],
  ['spotify', 'https://open.spotify.com/episode/1', undefined],
])('the frame of a %s post: %s', (network, post, address) => {
  expect(postFrameAddress(network, post, directory, true)).toBe(address)
})

it('knows services by their whole name', () => {
  expect(isKnownService('https://cdn.graficos.example/a.js', directory)).toBe(true)
  expect(isKnownService('https://misgraficos.example/a.js', directory)).toBe(false)
})

it.each([
  [{ type: 'embed-size', height: 412 }, 412],
  [{ 'datawrapper-height': { a1: 300 } }, 300],
  ['{"type":"MEASURE","details":{"height":640}}', 640],
  ['[iFrameSizer]f:210.5:300:init', 210.5],
  [{ 'twttr.embed': { method: 'twttr.private.resize', params: [{ height: 520 }] } }, 520],
  [{ type: 'embed-size', height: 'x' }, 0],
  ['{', 0],
  [null, 0],
])('the height in %j', (message, height) => {
  expect(heightInFrameMessage(message)).toBe(height)
})

it('tells election pages by which names to call', () => {
  expect(JSON.parse(JSON.stringify(bridgeJson(articleBridge)))).toMatchObject({
    deptoMenuHandlerName: null,
    heightMode: 'standard',
    enableDeptoMenuState: false,
    enableForceScrollable: true,
    forceScrollableSelector:
      '.contain-curules,.tabla-contenido,.contenedor-camara-left,.contenedor-camara-right,#lista-partidos-senado-global,#lista-partidos-camara-global,[id*="contenedor-camara"],.articulo_automatico .resto-candidatos,.articulo_automatico .inicial-candidatos,.lista-candidatos-nacional .resto-candidatos,.lista-candidatos-nacional .inicial-candidatos',
  })
  expect(bridgeJson(homeBridge)).toMatchObject({ enableDeptoMenuState: true, enableForceScrollable: false })
  expect(bridgeJson({ ...articleBridge, forceScrollableSelector: '  ' }).enableForceScrollable).toBe(false)
})
