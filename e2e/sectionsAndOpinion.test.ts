import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

test('a typed address opens a subsection; what could not be had is asked for again', async () => {
  await world.fault({ path: '/servicios/feeds/category/mundo/europa', status: 503 })
  const page = await world.open('/subsection-news?section=mundo/europa')
  await page.getByRole('heading', { name: 'Europa', exact: true }).waitFor()
  await page.getByText('No pudimos cargar esta sección').waitFor()

  await world.heal()
  await page.getByRole('button', { name: 'Reintentar' }).click()
  const list = page.getByRole('region', { name: 'Europa', exact: true })
  await list.getByRole('link').first().waitFor()
  const end = page.getByText('Llegaste al final de esta sección')
  while (!(await end.isVisible())) {
    await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
    await page.waitForTimeout(50)
  }
})

test('a section’s news doesn’t wait long for what belongs above it, and stays where it is when that comes', async () => {
  const boards = '/servicios/feeds/category/economia'
  await world.fault({ path: boards, delayMs: 8_000 })
  const page = await world.open('/subsection-news?section=economia')
  const answered = page.waitForResponse((answer) => new URL(answer.url()).pathname === boards)
  const list = page.getByRole('region', { name: 'Economía', exact: true })
  const story = list.getByRole('link').nth(2)
  const headline = (await story.getAttribute('aria-label'))!
  await story.evaluate((element) => element.scrollIntoView())
  const read = list.getByRole('link', { name: headline, exact: true }).last()
  const before = (await restingPlace(read))!
  await answered
  await list.getByRole('heading', { name: 'MÁS NOTICIAS' }).waitFor({ state: 'attached' })
  expect(Math.abs((await restingPlace(read))!.y - before.y)).toBeLessThan(3)
})

test('a section that is a page of the site shows it, as a tab and by its address', async () => {
  const page = await world.open('/home?section=economia')
  const signs = page.frameLocator('iframe[title^="Horóscopo"]').getByText('Aries').first()
  await page.getByRole('tab', { name: 'Horóscopo' }).click()
  await signs.waitFor()
  // Places within it are no other page.
  await page.frameLocator('iframe[title^="Horóscopo"]').getByRole('link', { name: 'Leo' }).click()
  await expect.poll(async () => (await signs.boundingBox())!.y).toBeLessThan(0)
  expect(page.url()).toContain('/home?section=horoscopo')
  await page.goto('/subsection-news?section=horoscopo')
  await page.waitForURL(/render-web-view/)
  await signs.waitFor()
  await page.goto('/personalization-menu')
  await page.getByRole('tab', { name: 'Horóscopo' }).click()
  await signs.waitFor()
})

test('opinion of a date: the last choice holds against slow answers, and is asked for again after a failure', async () => {
  const page = await world.open('/opinion')
  const dates = '/servicios/feeds/articles-by-date/opinion'
  const answerFor = (day: string) =>
    page.waitForResponse((response) => response.url().includes(`date=${day}`))
  /** The calendar stands on the day that is shown; this picks the one before it. */
  const goOneDayBack = async () => {
    await page.getByRole('button', { expanded: false }).first().click()
    await page.getByRole('button', { name: 'Otras Fechas' }).click()
    await page.getByRole('button', { name: 'Mes anterior' }).waitFor()
    await page.keyboard.press('ArrowLeft')
    await page.keyboard.press('Enter')
  }
  const [oneDayAgo, twoDaysAgo, threeDaysAgo] = [1, 2, 3].map((count) => {
    // It is five hours earlier where the newspaper is.
    const day = new Date(Date.now() - (24 * count + 5) * 3_600_000)
    const [year, month, date] = day.toISOString().slice(0, 10).split('-')
    return { iso: `${year}-${month}-${date}`, shown: `${date}/${month}/${year}` }
  }) as [Day, Day, Day]
  const piecesOf = (day: Day) => page.getByRole('region', { name: `Opinión, ${day.shown}` }).getByRole('link')

  await world.fault({ path: dates, delayMs: 4000, times: 1 })
  const slowAnswer = answerFor(oneDayAgo.iso)
  await goOneDayBack()
  await goOneDayBack()
  const chosen = await piecesOf(twoDaysAgo).first().getAttribute('aria-label')
  await slowAnswer
  expect(await piecesOf(twoDaysAgo).first().getAttribute('aria-label')).toBe(chosen)

  await world.fault({ path: dates, status: 500 })
  await goOneDayBack()
  await page.getByText('Error al cargar artículos de la fecha seleccionada').waitFor()
  await world.heal()
  const secondAnswer = answerFor(threeDaysAgo.iso)
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await secondAnswer
  await piecesOf(threeDaysAgo).first().waitFor()
})

test('whoever loads the opinion anew finds the piece that they had before them', async () => {
  const page = await world.open('/opinion')
  const list = page.getByRole('region', { name: /^Opinión, / })
  const piece = list.getByRole('link').nth(3)
  const before = await piece.boundingBox()
  await page.mouse.move(195, 500)
  await page.mouse.wheel(0, 250)
  const place = await restingPlace(piece)
  expect(place?.y).toBeLessThan(before!.y)
  await page.reload()
  await expect.poll(async () => (await piece.boundingBox())?.y).toBe(place?.y)
})

interface Day {
  iso: string
  shown: string
}
