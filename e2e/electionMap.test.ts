import type { BrowserContextOptions, Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { loadDepartmentShapes } from '@/features/elections/map/shapes/loadDepartmentShapes'
import { toWorld } from '@/ui/map/camera'
import { restingPlace } from './restingPlace'
import { phone, tablet, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())
/** Nothing changes unless a journey says so. */
const count = (step: number) => world.control('POST', 'elections', { step, seconds: 3600 })
beforeEach(() => count(8))

async function openMap(device: BrowserContextOptions = {}) {
  const page = await world.open('/home-interactive-map', device)
  await page.getByRole('button', { name: 'Mapa nacional' }).waitFor()
  const map = page.getByRole('region', { name: /^Mapa de Colombia/ })
  await map.waitFor()
  // Without what is explained below it the country takes more room.
  const explained = page.getByRole('button', { name: 'Cerrar', exact: true })
  if (await explained.isVisible()) await explained.click()
  await page.waitForTimeout(700)
  return { page, map }
}

const boxOf = async (place: Locator) => (await place.boundingBox())!
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** With a finger, where it is drawn. */
async function touch(page: Page, map: Locator, name: string, times = 1) {
  const shapes = await loadDepartmentShapes()
  const outlines = shapes
    .flatMap(({ polygons }) => polygons.flatMap(({ outerRing }) => outerRing))
    .map(toWorld)
  const [left, right] = edges(outlines.map(({ x }) => x))
  const [top, bottom] = edges(outlines.map(({ y }) => y))
  const { x, y, width, height } = await boxOf(map.locator('svg > g').first())
  const anchor = toWorld(shapes.find((shape) => shape.name === name)!.anchor)
  const place = [
    x + ((anchor.x - left) / (right - left)) * width,
    y + ((anchor.y - top) / (bottom - top)) * height,
  ] as const
  await tap(page, place, times)
}
/** A finger doesn't wait until a busy machine has dealt with its first tap. */
async function tap(page: Page, place: readonly [number, number], times: number) {
  const taps = Array.from({ length: times }, async (_, count) => {
    await page.waitForTimeout(100 * count)
    await page.touchscreen.tap(...place)
  })
  await Promise.all(taps)
}
const edges = (all: readonly number[]) => [Math.min(...all), Math.max(...all)] as const

/** Its lines are sharp: the picture of the country is not stretched. */
const rests = (map: Locator) =>
  expect
    .poll(() =>
      map
        .locator('svg')
        .first()
        .evaluate(({ style }) => style.transform),
    )
    .not.toContain('scale')
/** How large the country is drawn. */
const scaleOf = (map: Locator) =>
  map
    .locator('svg > g')
    .first()
    .evaluate((stage) => Number(/[\d.]+/.exec(stage.getAttribute('transform')!)))

test.each([
  ['a phone', phone],
  ['a small phone', { width: 360, height: 640 }],
  ['a phone on its side', { width: 844, height: 390 }],
  ['a tablet', tablet],
])('on %s every department can be touched, and its card is whole', async (_, viewport) => {
  const { page, map } = await openMap({ viewport })
  for (const name of ['Quindío', 'San Andrés', 'La Guajira', 'Amazonas', 'Bogotá']) {
    await rests(map)
    await touch(page, map, name)
    const card = page.getByRole('dialog', { name: `Resultados en ${name}` })
    await card.waitFor()
    const room = await boxOf(map)
    await expect
      .poll(async () => {
        const { x, y, width, height } = await boxOf(card)
        const isWhole = y >= room.y && y + height < room.y + room.height && x >= room.x
        const aside = Math.round(x + width / 2 - room.x - room.width / 2)
        return { name, isWhole, aside: Math.abs(aside) < 3 ? 0 : aside }
      })
      .toEqual({ name, isWhole: true, aside: 0 })
    await card.getByRole('button', { name: 'Cerrar' }).click()
    await card.waitFor({ state: 'detached' })
    await page.waitForTimeout(700)
  }
})

test('a reader goes from the map to all results, a new bulletin comes, and the way back leads to the map', async () => {
  const { page, map } = await openMap()
  await touch(page, map, 'Tolima')
  await button(page, 'Ver todos').click()
  const panel = page.getByRole('list').filter({ hasText: 'VP:' })
  await panel.waitFor()
  const before = await panel.textContent()
  await count(12)
  // Whoever comes back to the app is told the newest at once.
  await page.evaluate("document.dispatchEvent(new Event('visibilitychange'))")
  await page.getByText('Último boletín actualizado').waitFor({ timeout: 90_000 })
  expect(await panel.textContent()).not.toBe(before)
  await page.getByRole('heading', { name: 'BOLETÍN TOLIMA' }).waitFor()
  await page.goBack()
  await page.getByRole('dialog', { name: 'Resultados en Tolima' }).waitFor()
  const chip = async () => (await boxOf(button(page, 'Tolima'))).x
  await expect.poll(chip).toBeGreaterThan(0)
  await expect.poll(chip).toBeLessThan(phone.width / 2)
  await button(page, 'Mapa nacional').click()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}, 150_000)

test('with a filter only those departments can be chosen where its candidate leads', async () => {
  const { page } = await openMap()
  await button(page, 'Opciones del mapa').click()
  const chips = page.getByRole('group', { name: 'Departamentos' }).getByRole('button')
  const open = () => chips.and(page.locator(':enabled')).count()
  expect(await open()).toBe(34)
  await button(page, 'Celio Guarnizo Amado').click()
  await page.getByText('no lidera ningún departamento').waitFor()
  expect(await open()).toBe(1)
  await button(page, 'Opciones del mapa').click()
  expect(await open()).toBe(34)
})

test('double taps, keys and the wheel bring the map closer, and its lines are sharp when it rests', async () => {
  const { page, map } = await openMap()
  await rests(map)
  const start = await scaleOf(map)
  const { x, y, width, height } = await boxOf(map)
  // Beside the country, where there is nothing to choose.
  const sea = [x + 30, y + height - 60] as const
  await tap(page, sea, 2)
  await expect.poll(() => scaleOf(map), { timeout: 20_000 }).toBeCloseTo(2 * start, 2)
  await rests(map)
  await map.focus()
  await page.keyboard.press('-')
  await expect.poll(() => scaleOf(map), { timeout: 20_000 }).toBeCloseTo(start, 2)
  await page.keyboard.down('ArrowRight')
  await page.waitForTimeout(200)
  await page.keyboard.up('ArrowRight')
  await page.mouse.move(x + width / 2, y + height / 2)
  await page.mouse.wheel(0, -210)
  await expect.poll(() => scaleOf(map), { timeout: 20_000 }).toBeCloseTo(2 * start, 2)
})

test('in a low window the wheel scrolls the card of a department, and leaves the map alone', async () => {
  const { page, map } = await openMap({ viewport: { width: 360, height: 420 } })
  await button(page, 'Antioquia').click()
  const card = page.getByRole('dialog', { name: 'Resultados en Antioquia' })
  await card.waitFor()
  await page.waitForTimeout(700)
  await rests(map)
  const scale = await scaleOf(map)
  const { x, y, width, height } = await boxOf(card)
  const isSeen = async () => (await boxOf(button(page, 'Ver todos'))).y < y + height
  expect(await isSeen()).toBe(false)
  await page.mouse.move(x + width / 2, y + height / 2)
  await page.mouse.wheel(0, 600)
  await expect.poll(isSeen).toBe(true)
  expect(await scaleOf(map)).toBe(scale)
})

test('a double tap on land brings it closer and opens nothing, and nobody goes farther away than the country', async () => {
  const { page, map } = await openMap()
  await rests(map)
  const start = await scaleOf(map)
  await touch(page, map, 'Meta', 2)
  await expect.poll(() => scaleOf(map)).toBeCloseTo(2 * start, 2)
  await rests(map)
  expect(await page.getByRole('dialog').count()).toBe(0)
  for (let press = 0; press < 3; press++) await button(page, 'Alejar mapa').click()
  await rests(map)
  await expect.poll(() => scaleOf(map)).toBeCloseTo(start, 2)
})

test('at a keyboard the card of a department has the focus, and Escape leads back to its name', async () => {
  const { page } = await openMap()
  const focused = () => page.evaluate('document.activeElement.ariaLabel ?? document.activeElement.innerText')
  await button(page, 'Antioquia').focus()
  await page.keyboard.press('Enter')
  await expect.poll(focused).toBe('Resultados en Antioquia')
  await button(page, 'Ver todos').focus()
  await page.keyboard.press('Enter')
  await page.getByRole('heading', { name: 'BOLETÍN ANTIOQUIA' }).waitFor()
  await expect.poll(focused).toBe('Resultados en Antioquia')
  await page.keyboard.press('Escape')
  await page.getByRole('dialog', { name: 'Resultados en Antioquia' }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  // Safari ends what it reads there with a new line.
  expect(await page.evaluate('document.activeElement.innerText.trim()')).toBe('Antioquia')
  expect(await page.title()).toContain('Mapa interactivo')
})

test('a mouse reaches every candidate of the filter', async () => {
  const { page } = await openMap({ hasTouch: false })
  await button(page, 'Opciones del mapa').click()
  const next = button(page, 'Siguientes candidatos')
  await next.waitFor()
  await expect
    .poll(async () => {
      // At the end it goes, maybe while the mouse is on its way to it.
      await next.click({ timeout: 1_000 }).catch(() => {})
      return next.count()
    })
    .toBe(0)
  const last = page.getByRole('button', { name: 'Celio Guarnizo Amado' })
  await button(page, 'Candidatos anteriores').waitFor()
  const { x, width } = await boxOf(last)
  expect(x + width).toBeLessThan(phone.width)
})

test('back from a department the chosen candidate is in sight', async () => {
  const small = { width: 320, height: 700 }
  const { page } = await openMap({ viewport: small })
  await button(page, 'Opciones del mapa').click()
  const chosen = button(page, 'Baltasar Montes Lugo')
  await chosen.click()
  await button(page, 'Antioquia').click()
  await button(page, 'Cerrar').click()
  const isSeen = async () => {
    const { x, width } = await boxOf(chosen)
    return x >= 0 && x + width <= small.width
  }
  await expect.poll(isSeen).toBe(true)
})

test.each([
  ['a phone', phone],
  ['a phone on its side', { width: 844, height: 390 }],
])(
  'on %s the live film covers no button and no result, also when a bulletin comes',
  async (_, viewport) => {
    const page = await world.open('about:blank', { viewport })
    await page.addInitScript('delete window.documentPictureInPicture')
    await page.goto('/home-interactive-map')
    await button(page, 'Reproducir').click()
    const film = page.getByRole('button', { name: 'Cerrar el video' })
    await film.waitFor()
    /** What of all that can be pressed or read lies under the film. */
    const covered = () =>
      page.evaluate(() => {
        const film = document.querySelector('[aria-label="Cerrar el video"]')!.parentElement!.parentElement!
        const { left, right, top, bottom } = film.getBoundingClientRect()
        const isUnder = (element: Element) => {
          const { x, y, width, height } = element.getBoundingClientRect()
          const [middleX, middleY] = [x + width / 2, y + height / 2]
          return width > 1 && middleX > left && middleX < right && middleY > top && middleY < bottom
        }
        // The list for readers who listen is seen by nobody.
        const all = [...document.querySelectorAll('[role=button], [role=tab], [role=listitem]')].filter(
          (each) => !film.contains(each) && !each.closest('[aria-label="Resultados por departamento"]'),
        )
        return all.filter(isUnder).map((each) => each.getAttribute('aria-label') ?? each.textContent)
      })
    await expect.poll(covered).toEqual([])
    await button(page, 'Opciones del mapa').click()
    await expect.poll(covered).toEqual([])
    // Only who has seen results is told that there are newer ones.
    const told = page.getByRole('list', { name: 'Resultados por departamento' }).getByText(/votos$/)
    await told.first().waitFor({ state: 'attached' })
    await count(12)
    await page.evaluate("document.dispatchEvent(new Event('visibilitychange'))")
    await page.getByText('Último boletín actualizado').waitFor({ timeout: 90_000 })
    await expect.poll(covered).toEqual([])
    await button(page, 'Opciones del mapa').click()
    await button(page, 'Antioquia').click()
    await button(page, 'Ver todos').click()
    await page.getByRole('heading', { name: 'BOLETÍN ANTIOQUIA' }).waitFor()
    await expect.poll(covered).toEqual([])
  },
  150_000,
)

test('"Mi ubicacion" explains itself, takes a no for an answer, and finds a reader on the islands', async () => {
  const { page } = await openMap({ geolocation: { latitude: 12.5836, longitude: -81.7112 } })
  await button(page, 'Mi ubicacion').click()
  await button(page, 'Configurar más tarde').click()
  await page.getByText('Personaliza tu experiencia electoral').waitFor({ state: 'detached' })
  expect(await page.getByRole('dialog').count()).toBe(0)
  await button(page, 'Mi ubicacion').click()
  await page.context().grantPermissions(['geolocation'])
  await button(page, 'Activar ubicación').click()
  await page.getByRole('dialog', { name: 'Resultados en San Andrés' }).waitFor()
  await page.getByRole('button', { name: 'San Andrés, tu ubicación' }).waitFor()
})

test('figures that come late leave the country where it is, and a reader found late the strip above it', async () => {
  const page = await world.open('about:blank', {
    geolocation: { latitude: 12.5836, longitude: -81.7112 },
    permissions: ['geolocation'],
  })
  let answer = () => {}
  const answered = new Promise<void>((resolve) => {
    answer = resolve
  })
  await page.route('**/elecciones/resultados/**', async (route) => {
    await answered
    await route.continue()
  })
  await page.addInitScript(() => {
    const { geolocation } = navigator
    const find = geolocation.getCurrentPosition
    geolocation.getCurrentPosition = (...wish) =>
      void Object.assign(window, { findReader: () => find.apply(geolocation, wish) })
  })
  await page.goto('/home-interactive-map')
  const country = page
    .getByRole('region', { name: /^Mapa de Colombia/ })
    .locator('svg > g')
    .first()
  await country.waitFor()
  const place = await restingPlace(country)
  answer()
  const led = page.getByRole('list', { name: 'Departamentos que lidera cada candidato' })
  await led.getByRole('listitem').first().waitFor()
  expect(await restingPlace(country)).toEqual(place)

  const strip = page.getByRole('group', { name: 'Departamentos' })
  await strip.evaluate((element) => {
    element.scrollLeft = 600
  })
  await page.evaluate('findReader()')
  await page.getByRole('button', { name: 'San Andrés, tu ubicación' }).waitFor({ state: 'attached' })
  await page.waitForTimeout(700)
  expect(await strip.evaluate(({ scrollLeft }) => scrollLeft)).toBe(600)
})

test('who is abroad sees the capital', async () => {
  const { page } = await openMap({
    geolocation: { latitude: 40.4168, longitude: -3.7038 },
    permissions: ['geolocation'],
  })
  await page.getByRole('button', { name: 'Bogotá, tu ubicación' }).waitFor()
  await button(page, 'Mi ubicacion').click()
  await page.getByRole('dialog', { name: 'Resultados en Bogotá' }).waitFor()
})

test('the live film goes along small, and other films play afterwards', async () => {
  const page = await world.open('/home')
  // Browsers on phones have no small windows of their own.
  await page.addInitScript('delete window.documentPictureInPicture')
  await page.goto('/home-interactive-map')
  await button(page, 'Reproducir').click()
  const playing = async () => {
    const frames = page.frames().filter((frame) => frame.url().includes('/embed/'))
    const states = frames.map((frame) => frame.evaluate('movie_player.getPlayerState()').catch(() => 0))
    return (await Promise.all(states)).filter((state) => state === 1).length
  }
  const patience = { timeout: 30_000, interval: 100 }
  await expect.poll(playing, patience).toBe(1)
  // The map goes on working below it.
  await button(page, 'Antioquia').click()
  await page.getByRole('dialog', { name: 'Resultados en Antioquia' }).waitFor()
  await button(page, 'Video en vivo activo').click()
  await expect.poll(playing, patience).toBe(0)
  const feed = await (await fetch(`${world.origin}/servicios/feeds/videos-verticales`)).json()
  await page.evaluate(`history.pushState(null, '', '/home')`)
  await page.goto(`/home/article-detail/${feed.data.items[0].id}`)
  await page.getByRole('button', { name: /^Reproducir video/ }).click()
  await expect.poll(playing, patience).toBe(1)
})

test('readers who listen get the same results as a list', async () => {
  const { page } = await openMap()
  const list = page.getByRole('list', { name: 'Resultados por departamento' })
  expect(await list.getByRole('listitem').count()).toBe(33)
  await list.getByRole('button', { name: /^Vaupés: empate entre .+ y .+/ }).waitFor({ state: 'attached' })
  await list.getByRole('button', { name: /^Chocó/ }).dispatchEvent('click')
  await page.getByRole('heading', { name: 'BOLETÍN CHOCÓ' }).waitFor()
})
