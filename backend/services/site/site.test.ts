import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import * as content from '../../content'
import { Edition } from '../../edition/Edition'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'
import { Documents } from './documents/documents'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 60_000 })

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

test('the file of the app is the front page under another name', async () => {
  const answer = await fetch(`${newsroom.origin}/index.html?webview`, {
    headers: browser,
    redirect: 'manual',
  })
  expect([answer.status, answer.headers.get('location')]).toEqual([302, '/?webview'])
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
    expect(answer.headers.get('cache-control')).toContain('no-cache')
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
    ['/v-ozadi', 'Ahora al aire'],
    ['/terminos-y-condiciones', 'Términos'],
    ['/files/especiales/embalses-uno-a-uno.html', 'data-kv-scroll-region'],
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

  test('the filters of a search unfold only for whoever uses them', async () => {
    const filters = async (form: string) => (await ask(`/buscar?webview&buscar=agua&${form}`)).text()
    const untouched = 'orden=relevancia&seccion=&tipo=&dateSearch='
    expect(await filters(untouched)).not.toContain('<details open')
    expect(await filters('orden=fecha')).toContain('<details open')
  })

  test('what a reader searches for is shown as text', async () => {
    const answer = await ask(`/buscar?webview&buscar=${encodeURIComponent('"><script>alert(1)</script>')}`)
    expect(await answer.text()).not.toContain('<script>alert')
  })
})

describe('a signed-in reader', () => {
  const bearer = (token: string) => ({ authorization: `Bearer ${token}` })
  const account = '/auth/v2/zizidedavivevevivorur'

  test('is greeted on the site’s pages, may change what is theirs there, and is unknown after leaving', async () => {
    const login = await fetch(
      `${newsroom.origin}/auth/v2/server/login/zizidedavivevevivorur/password/basic/jwt`,
      {
        method: 'POST',
        headers: { authorization: 'Basic sample-basic' },
        body: new URLSearchParams({ email: 'ana@example.test', password: 'cafe con pan' }),
      },
    )
    const { data } = (await login.json()) as { data: { accessToken: string; refreshToken: string } }
    const { accessToken, refreshToken } = data
    const site = await ask('/auth/loginjwt/zizidedavivevevivorur', bearer(refreshToken))
    const cookie = `sso_session=${((await site.json()) as { sso_session: string }).sso_session}`
    const open = async (path: string) => (await ask(`${path}?webview`, { ...browser, cookie })).text()
    const send = (path: string, fields: Record<string, string>, headers = {}) =>
      fetch(`${newsroom.origin}${path}?webview`, {
        method: 'POST',
        headers: { cookie, ...headers },
        body: new URLSearchParams(fields),
        redirect: 'manual',
      })

    expect(await open('/horoscopo')).toContain('Hola, Ana')
    expect(await open('/zona-usuario/boletines')).not.toContain('aria-pressed="true"')
    await send('/zona-usuario/boletines', { newsletter: 'primer-tinto' })
    expect(await open('/boletines')).toContain('value="primer-tinto" aria-pressed="true"')

    // Whoever has somebody's identity card has their savings and their family.
    const names = { firstName: 'Ana', lastName: 'Ejemplo', phone: '' }
    const claim = async (document: string, documentType = '1') =>
      (await send('/zona-usuario/mis-datos', { ...names, document, documentType })).headers.get('location')
    expect(await claim('52000111')).toBe('/zona-usuario/mis-datos?webview&documento')
    expect(await claim('700800', '2')).toBe('/zona-usuario/mis-datos?webview&documento')
    expect(await open('/zona-usuario/mis-datos')).not.toContain('700800')
    expect(await claim('1000000001')).toBe('/zona-usuario/mis-datos?webview&guardado')
    const guesses = []
    for (let tries = 0; tries < 10; tries++) guesses.push(await claim(`10000002${tries}`))
    expect(guesses.at(-1)).toBe('/zona-usuario/mis-datos?webview&espera')

    const activated = await send('/zona-usuario/activar', { code: 'papel-2026' })
    expect(activated.headers.get('location')).toBe('/zona-usuario/recarga?webview')
    const info = await ask(`${account}/sso/user-info`, bearer(accessToken))
    expect(await info.json()).toMatchObject({ data: { plan: { tier: 'premium' } } })

    const elsewhere = { origin: 'https://elsewhere.example' }
    expect((await send('/zona-usuario/activar', { code: 'adios-2026' }, elsewhere)).status).toBe(403)
    await fetch(`${newsroom.origin}${account}/sso/logout`, { method: 'POST', headers: bearer(accessToken) })
    expect(await open('/horoscopo')).not.toContain('Ana')
    expect((await send('/zona-usuario/activar', { code: 'adios-2026' })).status).toBe(401)
  })
})

describe('links', () => {
  const lead = async (path: string) =>
    (await fetch(`${newsroom.origin}${path}`, { redirect: 'manual' })).headers.get('location')

  test('in short form lead to the story, with what the campaign added', async () => {
    expect(await lead('/s/agua')).toMatch(
      /^http:\/\/localhost:\d+\/vida\/medio-ambiente\/.*-3599999\?utm_source=/,
    )
    expect(await lead('/s/3500101')).toMatch(/-3500101$/)
    expect((await ask('/s/nada')).status).toBe(404)
  })

  test('are vouched for to the phones’ systems', async () => {
    expect(await (await ask('/.well-known/assetlinks.json')).json()).toMatchObject([
      { target: { package_name: 'com.kovarelo.app' } },
    ])
    const apple = await ask('/.well-known/apple-app-site-association')
    expect(apple.headers.get('content-type')).toContain('application/json')
    expect(JSON.stringify(await apple.json())).toContain('.com.kovarelo.app"')
  })
})

test('nobody answers an unknown address, and the log says so', async () => {
  const log: string[] = []
  const other = await startNewsroom({ port: 0, app, log: (line) => log.push(line) })
  const json = { accept: 'application/json' }
  for (const [method, path] of [
    ['POST', '/api/still-to-be-built'],
    ['GET', '/servicios/feeds/no-such-feed'],
    ['GET', '/club/v1/Partner'],
  ]) {
    expect((await fetch(`${other.origin}${path}`, { method, headers: json })).status).toBe(404)
    expect(log.at(-1)).toBe(`404 ${method} ${path}: nobody answers here`)
  }
  await other.close()
})

test('built files are compressed and kept for good', async () => {
  const answer = await ask(script, { 'accept-encoding': 'br' })
  expect(answer.headers.get('cache-control')).toContain('immutable')
  expect(answer.headers.get('content-encoding')).toBe('br')
  expect(Number(answer.headers.get('content-length'))).toBeLessThan(500)
  expect(await answer.text()).toContain('compressible')
})

describe('documents', () => {
  const folder = '/files/documentos'

  test.each([
    ['edicion-de-hoy.pdf', 16],
    ['edicion-dominical.pdf', 80],
  ])('%s is a true PDF of %i pages', async (name, pages) => {
    const answer = await ask(`${folder}/${name}`)
    const bytes = Buffer.from(await answer.arrayBuffer())
    expect(answer.headers.get('content-type')).toBe('application/pdf')
    expect(Number(answer.headers.get('content-length'))).toBe(bytes.length)
    expect(bytes.toString('latin1')).toMatch(/^%PDF-/)
    expect(bytes.toString('latin1').match(/\/Type\/Page\//g)).toHaveLength(pages)
  })

  test('the papers of the days before are in the archive', async () => {
    const page = await (await ask('/zona-usuario/version-impresa?webview')).text()
    const days = [...page.matchAll(/href="([^"]*edicion-\d{4}-\d\d-\d\d\.pdf)"/g)].map(([, path]) => path!)
    expect(days).toHaveLength(6)
    const edition = new Edition(content, new Date())
    const documents = new Documents(async () => undefined)
    for (const path of days) expect(documents.find(path, edition), path).toBeDefined()
    expect(documents.find(`${folder}/edicion-1999-01-01.pdf`, edition)).toBeUndefined()
  })

  test('one never ends', async () => {
    const answer = await ask(`${folder}/sin-fin.pdf`)
    const reader = answer.body?.getReader()
    expect(Buffer.from((await reader?.read())?.value ?? '').toString()).toMatch(/^%PDF-/)
    expect((await reader?.read())?.done).toBe(false)
    await reader?.cancel()
  })
})
