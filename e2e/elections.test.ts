import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, tablet, tabletSideways, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const files = '/elecciones/resultados/'
const lastStep = 16
/** From one look at the results to the next. */
const pause = 45_000

/** Another bulletin, which stays the last one until the next order. */
const publish = (step: number) => world.control('POST', 'elections', { step, seconds: 3600 })

interface Country {
  nb: number
  tvv: string
  cdts: { nca: string; tv: string; pv: string }[]
}
const file = async <Content>(name: string): Promise<Content> =>
  (await fetch(`${world.origin}${files}${name}.json`)).json() as Promise<Content>
const figure = (text: string) => Number(text.replaceAll('.', ''))
const thousands = (number: number) => String(number).replace(/\B(?=(\d{3})+$)/g, '.')

/** The number of the last bulletin and all of its votes, also while the files of the night fail. */
async function lastBulletin() {
  const { BOLETIN } = await (await fetch(`${world.origin}/elecciones/plan-b/presidencia.json`)).json()
  return { number: BOLETIN.nb as number, votes: thousands(Number(BOLETIN.vt)) }
}

const results = (page: Page) => page.getByRole('link', { name: /^Resultados Presidenciales/ })
const bulletin = (page: Page, number: number) =>
  page.getByRole('heading', { name: `BOLETÍN NACIONAL #${number}`, exact: true })

/** The front page with the results on the screen. */
async function openNight(step: number): Promise<Page> {
  await publish(step)
  const page = await world.open('about:blank')
  await page.clock.install()
  await page.goto('/home')
  await results(page).scrollIntoViewIfNeeded()
  await bulletin(page, (await file<Country>('colombiaglobal')).nb).waitFor()
  return page
}

/** Holds answers back until it opens. */
function barrier() {
  let open = () => {}
  const opened = new Promise<void>((resolve) => {
    open = resolve
  })
  return { open, opened }
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

test('through the whole night leaders change places, and nothing on the page jumps', async () => {
  const page = await openNight(1)
  const below = page.getByRole('heading', { name: 'Panorama', exact: true })
  const placeBelow = async () =>
    Math.round((await below.boundingBox())!.y - (await results(page).boundingBox())!.y)
  const place = await placeBelow()
  const leaders = new Set<string>()
  for (let step = 2; step <= lastStep; step++) {
    await publish(step)
    await page.clock.fastForward(pause)
    const { nb, cdts } = await file<Country>('colombiaglobal')
    await bulletin(page, nb).waitFor()
    const order = [...cdts].sort((one, other) => figure(other.tv) - figure(one.tv))
    const shown = plain(await page.getByRole('region', { name: 'Portada', exact: true }).innerText())
    const places = order.slice(0, 6).map(({ tv }) => shown.indexOf(tv))
    expect(places, `step ${step}`).toEqual([...places].sort((one, other) => one - other))
    expect(places[0]).toBeGreaterThan(0)
    leaders.add(order[0]!.nca)
    expect(await placeBelow(), `step ${step}`).toBe(place)
  }
  expect(leaders.size).toBeGreaterThan(1)
})

test.each([
  ['a phone', phone],
  ['a small phone', { width: 320, height: 568 }],
  ['a small tablet', { width: 600, height: 960 }],
  ['a tablet', tablet],
  ['a tablet on its side', tabletSideways],
])(
  'on %s nothing moves when the code of the results arrives, nor when the figures do',
  async (_, viewport) => {
    await publish(9)
    const page = await world.open('about:blank', { viewport })
    const [code, figures] = [barrier(), barrier()]
    await page.route('**/ElectionPieceView-*.js', async (route) => {
      await code.opened
      await route.continue()
    })
    await page.route(`**${files}**`, async (route) => {
      await figures.opened
      await route.continue()
    })
    await page.goto('/home')
    const board = page.locator('[data-row^="free-html"]').first()
    await board.scrollIntoViewIfNeeded()
    const room = async () => Math.round((await board.boundingBox())!.height)
    await restingPlace(board)
    const kept = await room()
    code.open()
    await page.getByRole('status', { name: 'Cargando resultados' }).waitFor()
    expect(await room()).toBe(kept)
    figures.open()
    await page.getByRole('heading', { name: /^BOLETÍN NACIONAL #/ }).waitFor()
    expect(await room()).toBe(kept)
  },
)

test('the country on the screen is the sum of its 33 departments, to the last vote', async () => {
  const page = await openNight(lastStep)
  const { dpto } = await file<{ dpto: Country[] }>('departamentosglobal')
  expect(dpto).toHaveLength(33)
  const sumOf = (read: (department: Country) => string) =>
    dpto.reduce((sum, department) => sum + figure(read(department)), 0)
  await page.getByText(thousands(sumOf(({ tvv }) => tvv)), { exact: true }).waitFor()

  await page.getByRole('button', { name: 'Ver 7 candidatos más' }).click()
  const { cdts } = await file<Country>('colombiaglobal')
  const shown = await page.getByRole('region', { name: 'Portada', exact: true }).innerText()
  for (const { nca } of cdts) {
    const votes = thousands(sumOf((department) => department.cdts.find((row) => row.nca === nca)!.tv))
    expect(shown, nca).toContain(votes)
  }
})

test('no slip of the authority takes a figure back: what was shown stays, until a true bulletin comes', async () => {
  const page = await openNight(9)
  const { nb, cdts } = await file<Country>('colombiaglobal')
  for (const slip of ['older', 'withoutCandidate', 'zeros', 'words']) {
    await world.control('PUT', 'elections/slip', { slip })
    const answer = page.waitForResponse((response) => response.url().includes('boletin.json'))
    await page.clock.fastForward(pause)
    await answer
    await page.clock.runFor(1000)
    expect(await bulletin(page, nb).isVisible(), slip).toBe(true)
    for (const { tv } of cdts.slice(0, 3))
      expect(await page.getByText(tv).first().isVisible(), slip).toBe(true)
  }
  await publish(10)
  await page.clock.fastForward(pause)
  await bulletin(page, nb + 1).waitFor()
})

test('through slips, a silent feed and plan B, front page, section, article and map tell the same', async () => {
  await publish(1)
  let shown = await lastBulletin()
  const tells = ([name, page]: readonly [string, Page], step: number) =>
    expect
      .poll(() => page.getByText(shown.votes, { exact: true }).count(), {
        message: `${name} at ${step}`,
        timeout: 30_000,
      })
      .toBeGreaterThan(0)
  const addresses = {
    article: '/home/article-detail/3500004',
    front: '/home',
    section: '/subsection-news?section=politica/elecciones-colombia-2026',
    map: '/home-interactive-map',
  }
  const pages: [string, Page][] = []
  for (const [name, address] of Object.entries(addresses)) {
    const page = await world.open('about:blank')
    pages.push([name, page])
    await page.clock.install()
    // A closed frame may begin before its clock can be driven: the page in it looks for bulletins every moment instead.
    if (name === 'article')
      await page.route(
        '**/elecciones-envivo/articulo/**',
        async (route) => {
          const response = await route.fetch()
          const body = (await response.text()).replace(`"pause":${pause}`, '"pause":500')
          await route.fulfill({ response, body })
        },
        { times: 1 },
      )
    await page.goto(address)
    if (name === 'front') await results(page).scrollIntoViewIfNeeded()
    if (name === 'article')
      await page.getByRole('heading', { name: 'Así va el conteo' }).scrollIntoViewIfNeeded()
    await tells([name, page], 1)
  }
  const framed = pages[0]![1]
    .frameLocator('iframe[title="Contenido interactivo"]')
    .getByRole('heading', { name: /^Boletín nacional/ })
  const wait = (time: number) => Promise.all(pages.map(([, { clock }]) => clock.fastForward(time)))

  const wrong: Record<number, string> = {
    4: 'zeros',
    5: 'older',
    7: 'withoutCandidate',
    10: 'zeros',
    14: 'words',
  }
  try {
    for (const step of [3, 4, 5, 6, 7, 8, 9, 10, 13, 14, lastStep]) {
      await publish(step)
      if (wrong[step]) await world.control('PUT', 'elections/slip', { slip: wrong[step] })
      if (step === 8) {
        await world.fault({ path: files, status: 503 })
        await world.control('PUT', 'remote-config', { elecciones_2026_plan_b_section_enabled: 'true' })
        // Open pages hear of it while the feed is silent.
        await wait(300_000)
      }
      if (step === 13) await world.heal()
      if (!wrong[step]) shown = await lastBulletin()
      await wait(pause)
      for (const page of pages) await tells(page, step)
      await expect
        .poll(() => framed.textContent(), { message: `frame at ${step}` })
        .toBe(`Boletín nacional #${shown.number}`)
    }
  } finally {
    await world.heal()
    await world.control('DELETE', 'remote-config')
    for (const [, page] of pages) await page.context().close()
  }
}, 300_000)

test('asleep for an hour it asks nothing, and at once on return; so it does when the network is back', async () => {
  const page = await openNight(5)
  const asked: string[] = []
  page.on('request', (request) => {
    if (request.url().includes(files)) asked.push(request.url())
  })
  // Each file once in 45 seconds.
  await page.clock.fastForward(pause)
  await expect.poll(() => asked.length).toBe(4)
  expect(new Set(asked).size).toBe(4)
  await page.clock.runFor(pause / 2)
  expect(asked).toHaveLength(4)

  const goTo = (visibility: string) =>
    page.evaluate((state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, visibility)
  await goTo('hidden')
  await publish(8)
  await page.clock.fastForward(3_600_000)
  expect(asked).toHaveLength(4)
  await goTo('visible')
  const { nb } = await file<Country>('colombiaglobal')
  await bulletin(page, nb).waitFor()

  await page.context().setOffline(true)
  await publish(9)
  await page.clock.fastForward(pause)
  await page.getByText('Sin datos nuevos por ahora. Seguimos intentando.').waitFor()
  expect(await bulletin(page, nb).isVisible()).toBe(true)
  await page.context().setOffline(false)
  await page.clock.runFor(2000)
  await bulletin(page, nb + 1).waitFor()
  await expect.poll(() => page.getByText('Actualización de datos automática').isVisible()).toBe(true)
})

test('beside another tab or below another page the results rest', async () => {
  const page = await openNight(5)
  let asked = 0
  page.on('request', (request) => {
    if (request.url().includes(files)) asked++
  })
  const strip = page.getByRole('tablist', { name: 'Lista de secciones' })
  await strip.getByRole('tab').nth(1).click()
  await page.clock.runFor(2000)
  await page.clock.fastForward(3 * pause)
  expect(asked).toBe(0)
  await strip.getByRole('tab').first().click()
  await page.clock.runFor(2000)
  await expect.poll(() => asked).toBe(4)
})

test('the section of the election has its results, what to know before the vote and the answers to questions', async () => {
  await publish(12)
  const page = await world.open('/home')
  await results(page).click()
  await page.waitForURL('**/subsection-news?**')
  const section = page.getByRole('region', { name: 'Elecciones 2026', exact: true })
  await section.getByText('CANDIDATOS QUE LIDERAN LAS VOTACIONES').waitFor()
  await section.getByRole('link', { name: '¿Dónde me toca votar?' }).scrollIntoViewIfNeeded()
  const question = section.getByRole('button', { name: '¿Cuándo se posesionan los elegidos?' })
  await question.click()
  await section.getByText(/20 de julio de 2026/).waitFor()
  await section.getByRole('button', { name: 'Página siguiente' }).click()
  await expect.poll(() => question.count()).toBe(0)
})

test('when the files of the night fail readers are told, and plan B brings front page and map back', async () => {
  await publish(12)
  await world.fault({ path: files, status: 503 })
  try {
    const resultsOn = (page: Page) => page.locator('[data-row^="free-html resultados"]')
    const board = resultsOn(await world.open('/home'))
    await board.scrollIntoViewIfNeeded()
    await board.getByText('No pudimos cargar los resultados').waitFor()
    // No empty room for figures that don't come.
    expect((await board.boundingBox())!.height).toBeLessThan(phone.height)

    await world.control('PUT', 'remote-config', {
      elecciones_2026_plan_b_section_enabled: 'true',
      elecciones_2026_live_free_html_paths: '["/en-otra-parte"]',
      elecciones_2026_plan_b_free_html_paths: '["/elecciones-envivo/index.html"]',
    })
    const page = await world.open('/home')
    await resultsOn(page).scrollIntoViewIfNeeded()
    await bulletin(page, (await lastBulletin()).number).waitFor()
    await resultsOn(page).getByRole('link', { name: 'Tocar para ampliar y navegar' }).click()
    const led = page.getByRole('list', { name: 'Departamentos que lidera cada candidato' })
    await expect.poll(() => led.getByRole('listitem').count()).toBeGreaterThan(0)
  } finally {
    await world.heal()
    await world.control('DELETE', 'remote-config')
  }
})

test('an article of the night has the bulletin under its page of results', async () => {
  await publish(12)
  const page = await world.open('/home/article-detail/3500004')
  await page.getByRole('heading', { name: 'Así va el conteo' }).scrollIntoViewIfNeeded()
  await page.getByRole('button', { name: 'Comparta los resultados en vivo' }).waitFor()
  await bulletin(page, (await file<Country>('colombiaglobal')).nb).waitFor()

  await world.control('PUT', 'remote-config', { elecciones_2026_live_enabled: 'false' })
  try {
    const next = await world.open('/home/article-detail/3500004')
    await next.getByRole('heading', { name: 'Así va el conteo' }).scrollIntoViewIfNeeded()
    await next.getByRole('button', { name: 'IR A ELECCIONES 2026' }).click()
    await next.waitForURL('**/subsection-news?**')
  } finally {
    await world.control('DELETE', 'remote-config')
  }
})
