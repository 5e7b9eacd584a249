import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { locationOf } from '../src/navigation/location'
import { type RouteName, routes } from '../src/navigation/routes'
import { phone, World } from './world'

interface Story {
  id: number
  title: string
}

let world: World
let stories: Story[]
beforeAll(async () => {
  world = await World.create()
  const news = await (await fetch(`${world.origin}/servicios/feeds/home`)).json()
  stories = news.data.find(({ board }: { board: string }) => board === 'opening1').content
})
afterAll(() => world.close())

const addressOf = (page: Page) => page.url().slice(world.origin.length)
const isAt = (page: Page, address: string) => page.waitForURL(world.origin + address)

test('every address, typed into the browser, opens its page or leads to one that can be shown', async () => {
  const leadsTo: Partial<Record<RouteName, string>> = {
    splash: '/tour',
    'home-profile': '/anonymous-user',
    playlist: '/playlist-onboarding',
    'saved-articles': '/anonymous-user?next=%2Fsaved-articles',
    'complete-register': '/anonymous-user',
    // Nothing is being heard.
    'express-media-player': '/home',
    'audio-player-article': '/home',
  }
  const page = await world.open('about:blank')
  const failures: string[] = []
  page.on('pageerror', (error) => failures.push(`${addressOf(page)}: ${error}`))
  for (const { name, needsExtra } of routes) {
    const url = `${world.origin}/especiales`
    const params = { idArticle: stories[0]!.id, idBenefit: 1, challengeId: 1, url }
    const query = typeof needsExtra === 'string' ? { [needsExtra]: 'economia' } : {}
    const address = locationOf(name, params, query)
    await page.goto(address)
    await isAt(page, leadsTo[name] ?? (needsExtra === true ? '/home' : address))
    await page
      .getByRole('heading')
      .or(page.getByRole('list', { name: 'Secciones' }))
      // A page of the site has its own heading inside.
      .or(page.locator('iframe'))
      .first()
      .waitFor()
  }
  expect(failures).toEqual([])
}, 180_000)

test('an address from outside shows no script, file or foreign page', async () => {
  const page = await world.open('about:blank')
  for (const url of ['javascript:document.title="taken"', 'file:///etc/passwd', 'https://other.example/']) {
    await page.goto(locationOf('render-web-view', { url }))
    await isAt(page, '/home')
  }
  expect(await page.title()).not.toBe('taken')
})

test('reload, the browser and the back button of the app agree on where the reader is', async () => {
  const page = await world.open(locationOf('article-detail', { idArticle: stories[0]!.id }))
  const isReading = async ({ id, title }: Story) => {
    await page.waitForURL(`**/article-detail/${id}*`)
    await page.getByRole('heading', { name: title, level: 1 }).waitFor()
  }
  const leaveArticle = async () => {
    await page.getByRole('button', { name: 'Volver' }).click()
    await isAt(page, '/home')
  }
  const [first, second] = stories as [Story, Story]
  await isReading(first)
  await page.reload()
  await isReading(first)
  await leaveArticle()

  await page.getByRole('link', { name: second.title }).first().click()
  await isReading(second)
  await page.goBack()
  await page.getByRole('region', { name: 'Portada', exact: true }).waitFor()
  await page.goForward()
  await isReading(second)
  await page.reload()
  await leaveArticle()

  await page.getByRole('tab', { name: 'Economía' }).click()
  await isAt(page, '/home?section=economia')
  await page.reload()
  await page.getByRole('tab', { name: 'Economía', selected: true }).waitFor()
})

test('whoever reloads a section finds the menu behind it where they had scrolled to', async () => {
  const page = await world.open('/menu-sections')
  const last = page.getByRole('list', { name: 'Secciones' }).getByRole('link').last()
  await last.waitFor()
  await page.mouse.move(195, 400)
  await page.mouse.wheel(0, 2000)
  await expect.poll(async () => (await last.boundingBox())!.y).toBeLessThan(phone.height)
  const place = (await last.boundingBox())!.y
  await last.click()
  await page.waitForURL((address) => !address.pathname.startsWith('/menu-sections'))
  await page.reload()
  await page.goBack()
  await expect.poll(async () => (await last.boundingBox())?.y).toBe(place)
})

test('by keyboard alone: a story opens, says its name, and the way back leads to its card', async () => {
  const page = await world.open('/home')
  const { title } = stories[0]!
  const card = page.getByRole('main', { name: 'Portada' }).getByRole('link', { name: title }).first()
  await card.focus()
  await page.keyboard.press('Enter')
  await page
    .locator('main:focus')
    .and(page.getByRole('main', { name: title }))
    .waitFor()
  expect(await page.title()).toContain(title)
  await page.keyboard.press('Tab')
  await page.getByRole('button', { name: 'Volver' }).and(page.locator(':focus')).waitFor()
  await page.keyboard.press('Enter')
  await card.and(page.locator(':focus')).waitFor()
  expect(await page.title()).toContain('Portada')
})

test('by keyboard alone: sections, their menu and a sheet, and the focus is where it was', async () => {
  const page = await world.open('/home')
  const { keyboard } = page
  const focused = page.locator(':focus')
  const tabTo = async (name: string) => {
    const goal = page.getByRole('button', { name }).or(page.getByRole('tab', { name })).first()
    await goal.waitFor()
    for (let press = 0; press < 30; press++) {
      if (await goal.evaluate((element) => element === document.activeElement)) return
      await keyboard.press('Tab')
    }
    throw new Error(`The keyboard does not reach "${name}"`)
  }
  const isOn = (name: string) => page.locator(`[aria-label="${name}"]:focus`).waitFor()

  await page.getByRole('tab', { name: 'Economía' }).waitFor()
  await tabTo('Hoy')
  await keyboard.press('End')
  await keyboard.press('Home')
  while ((await focused.getAttribute('aria-label')) !== 'Economía') await keyboard.press('ArrowRight')
  await keyboard.press('Enter')
  await page.getByRole('tab', { name: 'Economía', selected: true }).waitFor()
  await isAt(page, '/home?section=economia')
  await page.getByRole('region', { name: 'Economía', exact: true }).waitFor()

  await keyboard.press('Shift+Tab')
  await isOn('Personalizar secciones')
  while ((await focused.getAttribute('aria-label')) !== 'Abrir menú') await keyboard.press('Shift+Tab')
  await keyboard.press('Enter')
  await page.getByRole('list', { name: 'Secciones' }).waitFor()
  await keyboard.press('Escape')
  await isOn('Abrir menú')
  await isAt(page, '/home')

  await page.goto(locationOf('article-detail', { idArticle: stories[0]!.id }))
  await tabTo('Ajustar tamaño de letra')
  await keyboard.press('Enter')
  await page.getByRole('dialog').waitFor()
  await keyboard.press('Escape')
  await isOn('Ajustar tamaño de letra')
})

test('who wants less motion has the page before in one piece, at once', async () => {
  const page = await world.open('/home', { reducedMotion: 'reduce' })
  const story = page
    .getByRole('region', { name: 'Portada' })
    .getByRole('link', { name: /Autor:/ })
    .first()
  const headline = await story.elementHandle()
  await story.click()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.waitForTimeout(500)
  const hidden = await page.evaluate(async (element) => {
    history.back()
    let frames = 0
    for (let frame = 0; frame < 20; frame++) {
      await new Promise(requestAnimationFrame)
      if (!element!.checkVisibility({ visibilityProperty: true })) frames++
    }
    return frames
  }, headline)
  expect(hidden).toBeLessThan(4)
})

test('whoever goes back has the page before whole with its first frame', async () => {
  const page = await world.open('/opinion')
  const columns = page.getByRole('region', { name: /^Opinión, / }).getByRole('link')
  // The touched one has the focus, and is drawn for that alone.
  const first = await columns.first().elementHandle()
  await columns.nth(1).click()
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.waitForTimeout(500)
  const blank = await page.evaluate(async (element) => {
    history.back()
    let frames = 0
    for (let frame = 0; frame < 20; frame++) {
      await new Promise(requestAnimationFrame)
      const isCovered = element!.closest('[aria-hidden="true"]')
      if (!isCovered && !element!.checkVisibility({ contentVisibilityAuto: true })) frames++
    }
    return frames
  }, first)
  expect(blank).toBe(0)
})
