import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { loseSession, World } from './world'

// Long ways, with passwords and whole memories on them: a busy machine needs minutes.
vi.setConfig({ testTimeout: 240_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const write = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)

async function signIn(page: Page, email: string, password: string) {
  await write(page, 'Email', email)
  await press(page, 'Continuar con email')
  await write(page, 'Contraseña', password)
  await press(page, 'Continuar')
}

test('an account from its first day to a new password', async () => {
  // A second attempt must not find the account of the first.
  const email = `luz.mora-${Date.now()}@correo.example`
  const page = await world.open('/home')
  await page.getByRole('tab', { name: 'Iniciar Sesión' }).click()
  await press(page, 'Regístrate gratis')
  await write(page, 'Email', email)
  await world.fault({ path: '/auth/v2/getCountries', delayMs: 1500 })
  await press(page, 'Continuar con email')

  // Nobody has this address yet. Where the number stands it stays, whenever the countries come.
  await page.getByRole('heading', { name: 'Registro' }).waitFor()
  const number = page.getByRole('textbox', { name: 'Teléfono' })
  const before = await number.boundingBox()
  await page.getByRole('button', { name: /^Indicativo/ }).waitFor()
  expect(await number.boundingBox()).toEqual(before)
  await write(page, 'Contraseña', 'una arepa con queso')
  await write(page, 'Teléfono', '3001234567')
  for (const consent of await page.getByRole('checkbox').all()) await consent.click()
  await press(page, 'Crear una cuenta')
  await write(page, 'Nombre *', 'Luz')
  await write(page, 'Apellido *', 'Mora')
  await press(page, 'Guardar')
  // First of all, what they want to read.
  await page.getByRole('heading', { name: 'Personaliza tus noticias' }).waitFor()
  await press(page, 'Omitir')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home-profile')
  await page.getByText('Luz Mora').waitFor()
  await page.reload()
  await page.getByText('Luz Mora').waitFor()

  await press(page, 'Cerrar sesión')
  await press(page, 'Ingresar')
  await write(page, 'Email', email)
  await press(page, 'Continuar con email')
  await press(page, 'Restablecer contraseña')
  await press(page, 'Enviar')
  await page.getByText('Hemos enviado un correo a').waitFor()

  const mail = await page.context().newPage()
  await mail.goto('/_newsroom/outbox')
  await mail.getByRole('link', { name: 'Elegir una contraseña' }).first().click()
  await mail.getByLabel('Contraseña nueva').fill('dos arepas con queso')
  await mail.getByRole('button', { name: 'Guardar' }).click()
  await mail.getByRole('heading', { name: 'Tu contraseña cambió' }).waitFor()

  await press(page, 'Volver a iniciar sesión')
  await write(page, 'Contraseña', 'una arepa con queso')
  await press(page, 'Continuar')
  await page.getByText('Error en autenticación: El correo o la contraseña no coinciden.').waitFor()
  await write(page, 'Contraseña', 'dos arepas con queso')
  await press(page, 'Continuar')
  await page.waitForURL('**/home')
})

test.each(['/tour', '/anonymous-user', '/login'])(
  '%s is dark from the start, not only once its code is there',
  async (path) => {
    const page = await world.open('/plain.html')
    let send = () => {}
    const isWanted = new Promise<void>((resume) => {
      send = resume
    })
    await page.route(/\/web\/(?!index)[^/]+\.js$/, async (route) => {
      await isWanted
      await route.continue()
    })
    await page.goto(path)
    await page.getByRole('progressbar', { name: 'Cargando' }).waitFor()
    const ground = () =>
      page.evaluate(() =>
        document
          .elementsFromPoint(8, innerHeight * 0.8)
          .map((element) => getComputedStyle(element).backgroundColor)
          .find((colour) => colour !== 'rgba(0, 0, 0, 0)'),
      )
    const before = await ground()
    send()
    await page.getByRole('button', { name: /^(Ingresar|Continuar con email)$/ }).waitFor()
    expect(before).toBe(await ground())
  },
)

test('the identity server opens the same account, and has its own page for a lost password', async () => {
  await world.control('PUT', 'remote-config', { auth_keycloak_enabled: true })
  const page = await world.open('/home-profile')
  await press(page, 'Ingresar')
  await signIn(page, 'ana@example.test', 'no me acuerdo')
  await page.getByText('El correo o la contraseña no coinciden.').waitFor()
  await world.fault({ path: '/realms/kovarelo/login-actions', delayMs: 1500, times: 1 })
  await press(page, 'Restablecer contraseña')
  await page.getByRole('progressbar', { name: 'Cargando' }).waitFor()
  const theirs = page.frameLocator('iframe')
  await theirs.getByRole('textbox').fill('ana@example.test')
  await theirs.getByRole('button', { name: 'Enviar enlace' }).click()
  await theirs.getByRole('link', { name: 'Volver a ingresar' }).click()

  await write(page, 'Contraseña', 'cafe con pan')
  await press(page, 'Continuar')
  await page.getByText('ana@example.test').waitFor()
  await page.goto('/chatbot')
  await press(page, 'Aceptar')
  await press(page, '¿Cómo va el precio del dólar?')
  await page.getByText(/^El dólar se negoció/).waitFor()
  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  expect(await readerCookies(page)).toEqual([])
})

test('a window that a sign-in has come back to gives its address to the page that waits, and is the app where none does', async () => {
  const page = await world.open('/home/article-detail/3500001')
  await press(page, 'Guardar artículo')
  await page.waitForURL('**/login')
  const address = `${world.origin}/oauth2redirect?code=1&state=2`
  const comeBack = () => {
    const isOpened = page.context().waitForEvent('page')
    return Promise.all([isOpened, page.evaluate((there) => void open(there, '', 'popup'), address)])
  }
  const isTold = page.evaluate(
    () =>
      new Promise((resolve) => {
        const take = (event: Event) => {
          event.preventDefault()
          resolve((event as CustomEvent).detail)
        }
        addEventListener('kovarelo-sign-in', take, { once: true })
      }),
  )
  const [first] = await comeBack()
  expect(await isTold).toBe(address)
  expect(await first.getByRole('textbox', { name: 'Email' }).count()).toBe(0)

  await page.evaluate(() =>
    sessionStorage.setItem('kovarelo.sign-in', JSON.stringify({ ...history.state, behind: [] })),
  )
  const [second] = await comeBack()
  await press(second, 'Volver')
  await second.waitForURL('**/article-detail/3500001')
})

test('what the profile leads to only after a moment is seen to be on its way', async () => {
  const page = await world.open('/login')
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home-profile')
  const data = page.getByRole('link', { name: 'Configurar datos' })
  await data.waitFor()
  await world.fault({ path: '/auth/loginjwt', delayMs: 1500 })
  await data.click()
  await data.getByRole('progressbar', { name: 'Cargando' }).waitFor()
  await page.waitForURL(/mis-datos/)
})

test('who signs out leaves nothing behind, in no corner of the browser', async () => {
  const page = await world.open('/home/article-detail/3500001')
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.goto('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home/article-detail/3500001')
  await press(page, 'Guardar artículo')
  await page.getByText('Agregado a').waitFor()
  await page.goto('/home-profile')
  await page.getByRole('switch', { name: 'Modo oscuro' }).click()
  const before = await everythingKept(page)
  expect(before).toContain('ana@example.test')
  expect(before).toMatch(savedCopy)
  const secrets = [...before.matchAll(/kept-[\w-]{43}/g)].map(([name]) => name)
  expect(secrets.length).toBeGreaterThan(2)
  expect(await isInMemory(page, 'ana@example.test')).toBe(true)

  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  const after = await everythingKept(page)
  for (const trace of ['ana@example.test', '3001234567', ...secrets]) expect(after).not.toContain(trace)
  expect(after).not.toMatch(savedCopy)
  expect(await readerCookies(page)).toEqual([])
  expect(after).toContain('"kovarelo.theme_mode":"dark"')
  // What was under way at the goodbye ends a moment later. One look takes a busy machine more than half a minute.
  await expect.poll(() => isInMemory(page, 'ana@example.test'), { timeout: 120_000 }).toBe(false)
})

test('who signs out without a network leaves nothing to the next person, by day or after a restart', async () => {
  const page = await world.open('/login')
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.waitForURL('**/walkthrough')
  const ownData = (asked: Page) =>
    asked.evaluate(async () => {
      const answer = await fetch('/zona-usuario/mis-datos?webview', { headers: { accept: 'text/html' } })
      return answer.text()
    })
  await expect.poll(() => ownData(page)).toContain('1020304050')
  await page.goto('/home-profile')
  await page.getByText('bruno@example.test').waitFor()
  await page.waitForLoadState('networkidle')
  await world.control('PUT', 'offline')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  // The network is back before the app has noticed, or the app is closed before.
  const next = await page.context().newPage()
  await page.close()
  await world.control('DELETE', 'offline')
  await next.goto('/film.html')
  expect(await ownData(next)).not.toContain('1020304050')
  await next.goto('/home')
  await expect.poll(() => readerCookies(next), { timeout: 30_000 }).toEqual([])
})

test('who signs out in one tab leaves no conversation in another', async () => {
  const page = await world.open('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  await page.goto('/chatbot')
  await press(page, 'Aceptar')
  await press(page, '¿Cómo va el precio del dólar?')
  await page.getByText(/^El dólar se negoció/).waitFor()
  const other = await page.context().newPage()
  await other.goto('/home-profile')
  await press(other, 'Cerrar sesión')
  await other.waitForURL('**/tour')
  await expect.poll(() => page.getByText(/^El dólar se negoció/).count()).toBe(0)
})

test('who has to sign in again goes on with what they heard, and who comes instead finds nothing of it', async () => {
  const page = await world.open('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home')
  await page.getByRole('button', { name: 'Reproducir audio' }).filter({ visible: true }).first().click()
  await page.waitForURL('**/audio-player-article')
  await press(page, 'Pausar')
  await page.goto('/saved-articles')
  const player = page.getByRole('region', { name: 'Reproductor', exact: true })
  await player.waitFor()
  await loseSession(page)
  await page.getByText('Tu sesión terminó', { exact: true }).waitFor()
  await player.waitFor()
  await press(page, 'Ingresar')
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.waitForURL('**/saved-articles')
  await player.waitFor({ state: 'detached' })
  await page.reload()
  await page.getByRole('heading', { name: 'Artículos Guardados' }).waitFor()
  expect(await player.count()).toBe(0)
})

test('the way back to a page that the browser has kept shows nobody who has signed out since', async () => {
  const page = await world.open('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home-profile')
  await page.getByText('ana@example.test').waitFor()
  await page.goto('/plain.html')
  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  // Over the screen of the sign-out and the plain page, to the first profile.
  await page.evaluate('void setTimeout(() => history.go(-3))')
  await page.getByText('Eres suscriptor o usuario registrado?').waitFor()
  expect(await page.getByText('ana@example.test').count()).toBe(0)
})

test('an article that a guest wants to keep is kept after the sign-in, and opens without a connection', async () => {
  const page = await world.open('/home/article-detail/3500001')
  const title = (await page.getByRole('heading', { level: 1 }).textContent()) ?? ''
  await press(page, 'Guardar artículo')
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.getByText('Agregado a').waitFor()
  expect(new URL(page.url()).pathname).toBe('/home/article-detail/3500001')
  await page.getByRole('button', { name: 'Artículo guardado' }).waitFor()

  await page.goto('/saved-articles')
  await page.getByRole('link', { name: title }).waitFor()
  // Its text comes after the list.
  await expect.poll(() => everythingKept(page)).toContain('"article-3500001"')
  await world.control('PUT', 'offline')
  await page.getByRole('link', { name: title }).click()
  await page.getByRole('heading', { level: 1, name: title }).waitFor()
  await page.getByText('THE TRUST PROJECT').waitFor()
  await world.control('DELETE', 'offline')

  // Another window of the same browser follows.
  const other = await page.context().newPage()
  await other.goto('/home-profile')
  await press(other, 'Cerrar sesión')
  await other.waitForURL('**/tour')
  await page.getByRole('button', { name: 'Guardar artículo' }).waitFor()
})

test('a sign-in leads to what its reader came for, and no way back leads to its pages again', async () => {
  const page = await world.open('/home')
  await page.goto('/saved-articles')
  await press(page, 'Ingresar')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/saved-articles')
  await page.goBack()
  await page.waitForURL('**/home')

  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  await page.goto('/home/article-detail/3500001')
  await press(page, 'Guardar artículo')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.getByText('Agregado a').waitFor()
  expect(page.url()).toMatch(/3500001$/)
  // The welcome is for guests. In a page that the browser has kept its reader comes in like everybody at a first sign-in.
  await page.goBack()
  await page.waitForURL(/\/(home|walkthrough)$/)
})

test('a link signs nobody out, and after the sign-out no way back shows who was here', async () => {
  const page = await world.open('/login')
  await signIn(page, 'bruno@example.test', 'arepa de huevo')
  await page.waitForURL('**/walkthrough')
  // The site knows the reader a moment after the app does.
  await expect.poll(async () => (await readerCookies(page)).map(({ name }) => name)).toContain('sso_session')
  // As a message could bring it: the viewer asks for the document.
  const address = `${world.origin}/session/auth/x/sso/logout`
  const isAsked = page.waitForResponse(address)
  await page.goto(`/pdf-viewer-view/${encodeURIComponent(address)}`)
  await isAsked

  const other = await page.context().newPage()
  const debate = async (role: 'textbox' | 'link', name: string) => {
    await other.locator('#debate').scrollIntoViewIfNeeded()
    await other.frameLocator('#debate').getByRole(role, { name }).waitFor()
  }
  await other.goto('/zona-usuario/mis-datos?webview')
  expect(await other.getByLabel('Número de documento').inputValue()).toBe('1020304050')
  await other.goto('/articulo/3500012')
  await debate('textbox', 'Tu comentario')
  await other.goto('/ayuda')

  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  await other.goBack()
  await debate('link', 'Ingresa para comentar')
  expect(await other.getByText('Bruno').count()).toBe(0)
  await other.goBack()
  await other.getByText('Ingresa a tu cuenta para ver').waitFor()
})

/** All cookies but those that are the browser's: its answers to the question about cookies, and that the app was opened. */
const readerCookies = async (page: Page) =>
  (await page.context().cookies()).filter(
    ({ name }) => !['cookies-info', 'kovarelo-gdpr', 'kovarelo_known'].includes(name),
  )

/** The first text in a table of kept articles. */
const savedCopy = /\ntexts\n\[\["/

/** All that pages of this origin can keep, as one text. */
const everythingKept = (page: Page) =>
  page.evaluate(async () => {
    const texts = [
      JSON.stringify(localStorage),
      JSON.stringify(sessionStorage),
      JSON.stringify(history.state),
    ]
    for (const name of await caches.keys()) {
      const cache = await caches.open(name)
      for (const request of await cache.keys())
        texts.push(request.url, (await (await cache.match(request))?.text()) ?? '')
    }
    const outcome = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result)
        request.onerror = () => reject(request.error)
      })
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await outcome(indexedDB.open(name))
      for (const table of database.objectStoreNames) {
        const rows = database.transaction(table).objectStore(table)
        texts.push(
          name,
          table,
          JSON.stringify([await outcome(rows.getAllKeys()), await outcome(rows.getAll())]),
        )
      }
      database.close()
    }
    return texts.join('\n')
  })

/** Whether the page's scripts still hold a text. */
async function isInMemory(page: Page, text: string): Promise<boolean> {
  const session = await page.context().newCDPSession(page)
  const parts: string[] = []
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => parts.push(chunk))
  await session.send('HeapProfiler.collectGarbage')
  await session.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false })
  return parts.join('').includes(text)
}

test('a browser that has forgotten what scripts kept still knows its reader, unless they have left', async () => {
  const page = await world.open('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  const forget = async () => {
    await page.goto('about:blank')
    await page.goto('/_newsroom/outbox')
    await page.evaluate(() => localStorage.clear())
    await page.goto('/home')
  }
  await forget()
  await page.getByRole('tab', { name: 'Preferencias' }).waitFor()

  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  const isAsked = page.waitForResponse('**/session/kept')
  await forget()
  await isAsked
  await page.waitForTimeout(1000)
  expect(await page.getByRole('tab', { name: 'Iniciar Sesión' }).count()).toBe(1)
})

test('a browser whose storage has become full keeps its reader, and forgets them when they leave', async () => {
  const page = await world.open('/home')
  // It has asked for a reader already, and there was none.
  await page.waitForFunction(() => localStorage.getItem('kovarelo.session_asked_for') === 'true')
  await page.addInitScript(() => {
    Object.defineProperty(window, 'indexedDB', { value: undefined })
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError')
    }
  })
  const failures: Error[] = []
  page.on('pageerror', (failure) => failures.push(failure))
  await page.goto('/login')
  await signIn(page, 'ana@example.test', 'cafe con pan')
  await page.waitForURL('**/walkthrough')
  await page.goto('/home-profile')
  await press(page, 'Cerrar sesión')
  await page.waitForURL('**/tour')
  expect(failures).toEqual([])
})
