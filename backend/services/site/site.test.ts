import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

const app = mkdtempSync(join(tmpdir(), 'app-'))
const script = '/_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js'
let newsroom: RunningNewsroom

const browser = { accept: 'text/html,application/xhtml+xml,*/*;q=0.8' }
const ask = (path: string, headers: Record<string, string> = browser) =>
  fetch(`${newsroom.origin}${path}`, { headers })

beforeAll(async () => {
  mkdirSync(join(app, '_expo/static/js/web'), { recursive: true })
  writeFileSync(join(app, 'index.html'), '<title>the app</title>')
  writeFileSync(join(app, script), `let text = "${'compressible '.repeat(500)}"`)
  newsroom = await startNewsroom({ port: 0, app })
})
afterAll(async () => {
  await newsroom.close()
  rmSync(app, { recursive: true })
})

describe('who answers an address', () => {
  const story = '/economia/el-titular-de-ayer-3500101'

  test.each([
    '/',
    '/home',
    '/tour',
    '/section/economia',
    '/home/article-detail/3500101',
    '/opinion',
    '/especiales',
    story,
  ])('%s is the app to a reader', async (path) => {
    const answer = await ask(path)
    expect(answer.status).toBe(200)
    expect(answer.headers.get('cache-control')).toBe('no-cache')
    expect(await answer.text()).toContain('the app')
  })

  test.each([
    [`${story}?webview`, 'id === 3500101 ?'],
    ['/?webview', 'Noticias de hoy'],
    ['/especiales?webview', 'c-especial__social__text'],
    ['/opinion/editorial?webview', 'c-secciones-opinion'],
    ['/opinion/columnistas/leonor-santacoloma?webview', 'Leonor'],
    ['/buscar?buscar=agua&webview', 'c-article--lateral'],
    ['/juegos-mentales?webview', 'Sudoku'],
    ['/elecciones-colombia-2026/afinidad-electoral?webview', 'Comenzar'],
    ['/zona-usuario/version-impresa?webview', 'edicion-de-hoy.pdf'],
    ['/terminos-y-condiciones', 'Términos'],
    ['/files/especiales/embalses.html', 'data-kv-scroll-region'],
    ['/plain.html', '<article>'],
  ])('%s is a page of the site', async (path, part) => {
    const answer = await ask(path)
    expect(answer.status).toBe(200)
    expect(await answer.text()).toContain(part)
  })

  test('a script that reads an article gets the site’s page', async () => {
    expect(await (await ask(story, { accept: '*/*' })).text()).toContain("shortname: 'kovarelo'")
  })

  test('every address on the front page and in the menu has a page', async () => {
    const feeds = await Promise.all(
      ['home', 'menu-secciones/v2'].map((feed) => ask(`/servicios/feeds/${feed}`)),
    )
    const [home = '', menu = ''] = await Promise.all(feeds.map((answer) => answer.text()))
    const named = [...home.matchAll(/"(?:url|href)":"http:\/\/[^/]+(\/[^"]*)"/g)].map(([, path = '']) => path)
    const sections = [...menu.matchAll(/"alias":"(?:http:\/\/[^/]+)?\/?([^"]+)"/g)].map(
      ([, alias]) => `/${alias}`,
    )
    const pages = new Set([...named, ...sections].filter((path) => !path.startsWith('/files/image_')))
    expect(pages.size).toBeGreaterThan(150)
    const answers = await Promise.all(
      [...pages].map(async (path) => [path, (await ask(`${path}?webview`)).status]),
    )
    expect(answers.filter(([, status]) => status !== 200)).toEqual([])
  })

  test('a page that nobody wrote is not found inside the app', async () => {
    expect((await ask('/no/such-page?webview')).status).toBe(404)
  })

  test('what a reader searches for is shown as text', async () => {
    const answer = await ask(`/buscar?webview&buscar=${encodeURIComponent('"><script>alert(1)</script>')}`)
    expect(await answer.text()).not.toContain('<script>alert')
  })
})

test('built files are compressed and kept for good', async () => {
  const answer = await ask(script, { 'accept-encoding': 'br' })
  expect(answer.headers.get('cache-control')).toContain('immutable')
  expect(answer.headers.get('content-encoding')).toBe('br')
  expect(Number(answer.headers.get('content-length'))).toBeLessThan(500)
  expect(await answer.text()).toContain('compressible')
})

test('documents are true PDFs', async () => {
  const answer = await ask('/files/documentos/edicion-de-hoy.pdf')
  const bytes = Buffer.from(await answer.arrayBuffer())
  expect(answer.headers.get('content-type')).toBe('application/pdf')
  expect(Number(answer.headers.get('content-length'))).toBe(bytes.length)
  expect(bytes.subarray(0, 5).toString()).toBe('%PDF-')
})
