import type { Frame, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Outcome, testLinks } from '../src/features/web/rules/testLinks'
import { locationOf } from '../src/navigation/location'
import { restingPlace } from './restingPlace'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const pageOf = (path: string) => locationOf('render-web-view', { url: world.origin + path })
const open = (path: string) => world.open(pageOf(path))
const back = (page: Page) => page.getByRole('button', { name: 'Volver' }).click()

/** The page of the site that the reader sees. */
async function siteOf(page: Page, path: string): Promise<Frame> {
  for (;;) {
    const frame = page.frames().find((each) => each.url().startsWith(world.origin + path))
    if (frame && (await page.locator('iframe').last().isVisible())) return frame
    await page.waitForTimeout(50)
  }
}

/** A new page is held at its top until the reader moves it, and hears nobody in its first moments. */
async function readOn(page: Page, site: Frame) {
  await page.mouse.move(195, 500)
  while ((await site.evaluate(() => scrollY)) === 0) {
    await page.mouse.wheel(0, 200)
    await page.waitForTimeout(100)
  }
}

/** Where something in a page of the site stands on the screen, in each picture that the browser draws for a second. */
function placesInPictures(element: Element): Promise<number[]> {
  const places = new Set<number>()
  const end = performance.now() + 1000
  return new Promise((resolve) => {
    const look = () => {
      const { top } = element.getBoundingClientRect()
      places.add(Math.round(top + frameElement!.getBoundingClientRect().top))
      if (performance.now() < end) requestAnimationFrame(look)
      else resolve([...places])
    }
    look()
  })
}

test('from the menu to the specials, to an article in them, and back to the same place', async () => {
  const page = await world.open('/home')
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.getByRole('link', { name: 'Especiales' }).click()
  const specials = await siteOf(page, '/especiales')
  const card = specials.locator('.c-especial').nth(9)
  await readOn(page, specials)
  while (((await card.boundingBox())?.y ?? 0) > 700) await page.mouse.wheel(0, 500)
  const title = await card.getByRole('heading').innerText()
  // The whole card is a link, its picture too.
  const picture = card.locator('img')
  await picture.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const seen = await card.boundingBox()
  const places = await card.evaluate(placesInPictures)
  const place = await restingPlace(card)
  // The advertisement above has left meanwhile: nothing moved under the reader's eyes, not even for a moment.
  expect(place?.y).toBe(seen?.y)
  expect(places).toHaveLength(1)
  await picture.click()
  const headline = page.getByRole('heading', { name: title, level: 1 })
  await headline.waitFor()
  expect(page.url()).toContain('/article-detail/')

  await back(page)
  await page.waitForURL('**/render-web-view/**')
  expect(await card.boundingBox()).toEqual(place)

  // Everything is loaded anew, first with the page on top, then while it lies under the article.
  const top = await specials.evaluate(() => scrollY)
  const isBackAtPlace = async () => {
    const again = await siteOf(page, '/especiales')
    await expect.poll(() => again.evaluate(() => scrollY)).toBe(top)
  }
  await page.reload()
  await isBackAtPlace()
  await page.goForward()
  await headline.waitFor()
  await page.reload()
  await headline.waitFor()
  await back(page)
  await isBackAtPlace()
  await back(page)
  await page.getByRole('list', { name: 'Secciones' }).waitFor()
})

test('also on a small phone a page has its advertisement, which gives it its room when the phone is turned', async () => {
  const page = await world.open('/home', { viewport: { width: 360, height: 640 } })
  await page.getByRole('button', { name: 'Abrir menú' }).click()
  await page.getByRole('link', { name: 'Especiales' }).click()
  await siteOf(page, '/especiales')
  const height = async () => (await page.locator('iframe').last().boundingBox())?.height ?? 0
  expect(await height()).toBeLessThan(400)
  await page.setViewportSize({ width: 844, height: 390 })
  await expect.poll(height).toBeGreaterThan(250)
})

test('a page that came while a dialog lay over it can be scrolled afterwards', async () => {
  const page = await world.open('/home')
  // An app that only begins has an address of its own in mind.
  await page.getByRole('region', { name: 'Portada' }).getByRole('link').first().waitFor()
  await page.evaluate(() => document.body.appendChild(document.createElement('dialog')).showModal())
  await page.evaluate((address) => {
    history.pushState(null, '', address)
    dispatchEvent(new PopStateEvent('popstate'))
  }, pageOf('/especiales'))
  const specials = await siteOf(page, '/especiales')
  await specials.getByRole('heading', { name: 'Especiales' }).waitFor()
  // A page that isn't at rest yet would be laid out once more.
  await page.waitForTimeout(4000)
  await page.keyboard.press('Escape')
  await readOn(page, specials)
})

test('a search, a result, and the results are still there', async () => {
  const page = await world.open('/home')
  await page.getByRole('button', { name: 'Buscar' }).click()
  await (await siteOf(page, '/buscar')).getByRole('searchbox').waitFor()
  await page.keyboard.type('agua')
  await page.keyboard.press('Enter')
  const results = await siteOf(page, '/buscar?buscar=agua')
  const result = results.locator('.c-article--lateral').nth(5)
  const title = await result.getByRole('heading').innerText()
  await readOn(page, results)
  await result.click()
  await page.getByRole('heading', { name: title, level: 1 }).waitFor()
  await back(page)
  await result.waitFor()
  // The browser knows each search too: its back button, and a reload.
  await page.goBack()
  await page.waitForURL('**/search-home-view')
  await page.goForward()
  await page.waitForURL('**/search-home-view?buscar=agua')
  await page.reload()
  await (await siteOf(page, '/buscar?buscar=agua')).getByRole('heading', { name: title }).waitFor()
  await back(page)
  await page.waitForURL('**/search-home-view')
  await back(page)
  await page.waitForURL('**/home')
})

test('a search for one day outlasts a reload', async () => {
  const page = await world.open('/home/search-home-view?buscar=agua')
  const results = await siteOf(page, '/buscar?buscar=agua')
  await results.getByText('Filtrar por').click()
  const day = results.getByRole('textbox', { name: 'Fecha' })
  // Nobody can see the browser's own calendar from here.
  await results.evaluate(() => {
    HTMLInputElement.prototype.showPicker = function () {
      this.valueAsDate = new Date('2026-12-30')
      this.dispatchEvent(new Event('change'))
    }
  })
  await day.click()
  expect(await day.inputValue()).toBe('30/12/2026')
  await results.getByRole('button', { name: 'Filtrar' }).click()
  await page.waitForURL('**/search-home-view?buscar=agua&**dateSearch=2026-12-30')
  await page.reload()
  const found = await siteOf(page, '/buscar?buscar=agua')
  await expect.poll(() => found.getByRole('textbox', { name: 'Fecha' }).inputValue()).toBe('30/12/2026')
  // The site has a button that empties the field.
  await found.getByRole('textbox', { name: 'Fecha' }).evaluate((field: HTMLInputElement) => {
    field.value = ''
  })
  await found.getByRole('button', { name: 'Filtrar' }).click()
  await page.waitForURL((url) => !url.href.includes('dateSearch'))
})

test('where each link in a page leads', async () => {
  const seen: [string, Outcome][] = []
  let page = await open('/ayuda')
  // Nobody here has a network beyond the newsroom.
  await page.context().route(/^https:\/\/(?!.*localhost[:/])/, (route) => route.fulfill({ body: '' }))
  const start = page.url()
  for (const [written] of testLinks) {
    const address = written.replaceAll('{site}', world.origin).replaceAll('{host}', 'localhost')
    const help = await siteOf(page, '/ayuda')
    await help.evaluate((href) => {
      const link = document.createElement('a')
      link.textContent = 'Seguir'
      link.href = href
      document.querySelector('main')!.replaceChildren(link)
    }, address)
    const outcome = await outcomeOf(page, () => help.getByRole('link', { name: 'Seguir' }).click())
    seen.push([written, outcome])

    for (const other of page.context().pages()) if (other !== page) await other.close()
    if (outcome === 'refused') await page.getByText(refusal).click()
    else if (page.url() !== start) await page.goBack()
    else if (outcome === 'outside' && !address.startsWith('http')) {
      // An address for another app leaves this window waiting for one.
      const next = await page.context().newPage()
      await page.close()
      await next.goto(start)
      page = next
    }
  }
  const expected = testLinks.map(([written, outcome]) =>
    // Browsers tell the app nothing of the links in such a page.
    written.startsWith('https://blogs.') ? [written, 'outside'] : [written, outcome],
  )
  expect(seen).toEqual(expected)
}, 240_000)

const refusal = 'Este enlace no se puede abrir'
const screens: Record<string, Outcome> = {
  '/render-web-view/': 'page',
  '/home/search-home-view': 'page',
  '/home/article-detail/': 'article',
  '/pdf-viewer-view/': 'document',
  '/login': 'signIn',
}

async function outcomeOf(page: Page, tap: () => Promise<void>): Promise<Outcome> {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Page.enable')
  const start = page.url()
  // A busy machine takes its time, and one link alone leads nowhere.
  const limit = { timeout: 20_000 }
  const never = new Promise<Outcome>(() => {})
  const outcomes = [
    page
      .context()
      .waitForEvent('page', limit)
      .then(
        (): Outcome => 'outside',
        () => never,
      ),
    new Promise<Outcome>((resolve) =>
      devtools.once('Page.frameRequestedNavigation', ({ url }) => {
        if (!url.startsWith('http')) resolve('outside')
      }),
    ),
    page
      .waitForURL((url) => url.href !== start, limit)
      .then(
        () => {
          const path = page.url().slice(world.origin.length)
          return Object.entries(screens).find(([screen]) => path.startsWith(screen))?.[1] ?? 'nothing'
        },
        () => never,
      ),
    page
      .getByText(refusal)
      .waitFor(limit)
      .then(
        (): Outcome => 'refused',
        () => never,
      ),
    tap()
      .then(() => page.waitForTimeout(limit.timeout))
      .then((): Outcome => 'nothing'),
  ]
  return Promise.race(outcomes)
}

test('readers are signed in on the site’s pages with the app, and signed out with it', async () => {
  const page = await world.open('/login')
  await page.getByRole('textbox', { name: 'Email' }).fill('ana@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await page.getByRole('textbox', { name: 'Contraseña' }).fill('cafe con pan')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
  await page.waitForURL((url) => url.pathname !== '/login')
  await page.goto(pageOf('/boletines'))
  const newsletters = await siteOf(page, '/boletines')
  await newsletters.getByText('Hola, Ana').waitFor()

  await page.goto('/home-profile')
  await page.getByRole('button', { name: 'Cerrar sesión' }).click()
  await page.waitForURL('**/tour')
  await page.goto(pageOf('/boletines'))
  const forGuests = await siteOf(page, '/boletines')
  await forGuests.getByText('Ingresa para suscribirte').click()
  await page.waitForURL('**/login')
})

test('a page that fails says why, and comes when it can', async () => {
  const page = await open('/no/existe')
  await page.getByRole('heading', { name: 'Esta página ya no existe' }).waitFor()
  await page.getByRole('button', { name: 'Buscar', exact: true }).click()
  await (await siteOf(page, '/buscar')).getByRole('searchbox').waitFor()

  // Whoever may not see a page, or has sent a form with a mistake, reads that on the page itself.
  await world.fault({ path: '/horoscopo', status: 403 })
  await page.goto(pageOf('/horoscopo'))
  await (await siteOf(page, '/horoscopo')).getByRole('heading', { name: 'Acuario' }).waitFor()
  await page.getByRole('progressbar').waitFor({ state: 'hidden' })
  await world.heal()

  await world.fault({ path: '/horoscopo', status: 503 })
  await page.goto(pageOf('/horoscopo'))
  await page.getByRole('heading', { name: 'El sitio no pudo responder' }).waitFor()
  // Nobody need press "Reintentar".
  await world.heal()
  await (await siteOf(page, '/horoscopo')).getByRole('heading', { name: 'Acuario' }).waitFor()
})

test('a page that is out of reach says so at once, also when a link leads to it', async () => {
  const page = await open('/ayuda')
  const help = await siteOf(page, '/ayuda')
  await world.fault({ path: '/boletines', drop: true })
  await help.evaluate(() => {
    document.querySelector('main')!.innerHTML = '<a href="/boletines">Boletines</a>'
  })
  const failure = page.getByRole('heading', { name: 'No pudimos abrir esta página' })
  await help.getByRole('link', { name: 'Boletines' }).click()
  await failure.waitFor({ timeout: 15_000 })
  await back(page)
  await help.getByRole('link', { name: 'Boletines' }).waitFor()
  await page.goto(pageOf('/boletines'))
  await failure.waitFor({ timeout: 15_000 })
  // Another page that covers it takes nothing from it.
  await page.getByRole('button', { name: 'Pregúntale a Kovarelo' }).click()
  await page.waitForURL('**/chatbot')
  await page.goBack()
  await failure.waitFor()
  await back(page)
  await page.waitForURL('**/tour')
})

test('a page that lets readers wait says so, and is shown when it comes after all', async () => {
  const page = await world.open('/home')
  await page.clock.install()
  let letThrough = () => {}
  const isTold = new Promise<void>((resolve) => {
    letThrough = resolve
  })
  await page.route('**/horoscopo*', (asked) => isTold.then(() => asked.continue()))
  await page.goto(pageOf('/horoscopo'))
  await page.getByRole('progressbar').waitFor()
  await page.clock.runFor(21_000)
  const excuse = page.getByRole('heading', { name: 'La página tarda en responder' })
  await excuse.waitFor()
  letThrough()
  await (await siteOf(page, '/horoscopo')).getByRole('heading', { name: 'Acuario' }).waitFor()
  await excuse.waitFor({ state: 'detached' })
})

test('pages that lead in circles come to an end', async () => {
  const page = await open('/ayuda')
  const words = page.getByRole('heading', { name: 'Este enlace no llega a ninguna página' })
  await world.fault({ path: '/vueltas', status: 302, location: '/vueltas?webview' })
  await page.goto(pageOf('/vueltas'))
  await words.waitFor()
  // Each page of the site tells the app that it begins.
  const greeting = "frameElement.dispatchEvent(new Event('pagestart'))"
  await page.route(/\/(ida|vuelta)\?/, (route) => {
    const next = route.request().url().includes('/ida') ? 'vuelta' : 'ida'
    const body = `<p>Un momento<script>${greeting};location.href='/${next}'</script>`
    return route.fulfill({ contentType: 'text/html', body })
  })
  await page.goto(pageOf('/ida'))
  await words.waitFor()
})

test('ten links in a row: the last one opens, and the page with them lies below', async () => {
  const page = await open('/ayuda')
  const start = page.url()
  const help = await siteOf(page, '/ayuda')
  const ids = Array.from({ length: 10 }, (_, index) => 3500101 + index)
  await help.evaluate((numbers) => {
    const links = numbers.map((id) => `<p><a href="/economia/una-nota-${id}">Nota ${id}</a>`)
    document.querySelector('main')!.innerHTML = links.join('')
  }, ids)
  await world.fault({ path: '/servicios/feeds/articulo', delayMs: 3_000 })
  for (const id of ids) await help.getByText(`Nota ${id}`).click()
  await page.waitForURL(`**/article-detail/${ids.at(-1)}`)
  await back(page)
  await page.waitForURL(start)
})

test('a page that wants windows, downloads or the reader’s place', async () => {
  const page = await open('/ayuda')
  const help = await siteOf(page, '/ayuda')
  await help.evaluate((origin) => {
    document.querySelector('main')!.innerHTML = `<button onclick="window.open('/horoscopo')">Ventana</button>
      <button onclick="let it = window.open(''); setTimeout(() => { it.location = '/ayuda?tema=cuenta' })">Más tarde</button>
      <a target="_blank" href="/boletines">Otra ventana</a> <a download="nota.txt" href="/robots.txt">Bajar</a>
      <a href="/files/pruebas/exportar">Exportar</a>
      <button onclick="top.location='${origin}/plain.html'">Irse</button>`
  }, world.origin)
  const download = page.waitForEvent('download')
  await help.getByRole('link', { name: 'Bajar' }).click()
  expect((await download).suggestedFilename()).toBe('nota.txt')
  // Nobody can know this one for a file before it comes.
  const start = page.url()
  const exported = page.waitForEvent('download')
  await help.getByText('Exportar').click()
  await exported
  await page.getByText('El archivo se está descargando').waitFor()
  await page.waitForURL(start)
  for (const [name, path] of [
    ['Ventana', '/horoscopo'],
    ['Otra ventana', '/boletines'],
    ['Más tarde', '/ayuda?tema=cuenta'],
  ] as const) {
    await help.getByText(name, { exact: true }).click()
    await siteOf(page, path)
    expect(page.context().pages()).toHaveLength(1)
    await back(page)
    await help.getByText(name, { exact: true }).waitFor()
  }
})
