import type { Locator, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

interface Setting {
  published: unknown
  /** In sight as long as the newsroom says nothing else. */
  usual: (page: Page) => Locator
  /** What takes its place. */
  instead?: (page: Page) => Locator
}

const button = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true })
const tab = (name: RegExp) => (page: Page) => page.getByRole('tablist').last().getByText(name)

const ofTheFrontPage: Record<string, Setting> = {
  home_notification_center_enabled: { published: false, usual: button('Notificaciones') },
  home_express_video_enabled: { published: false, usual: tab(/En Vídeo/), instead: tab(/3 minutos/) },
  elections_map_bottom_nav_enabled: { published: false, usual: tab(/Mapa/) },
  chatbot_enabled: { published: false, usual: button('Pregúntale a Kovarelo') },
}

const text = (words: string | RegExp) => (page: Page) => page.getByText(words)
const image = (name: RegExp) => (page: Page) => page.getByRole('img', { name })
const title = (words: string) => ({ prefix: words, highlight: '', suffix: '' })

const ofTheElections: Record<string, Setting> = {
  elecciones_2026_countdown_title_parts: {
    published: JSON.stringify({ mobile: title('Ya casi votamos'), tablet: title('Ya casi votamos') }),
    usual: image(/^Cuenta regresiva/),
    instead: image(/^Ya casi votamos/),
  },
  elecciones_2026_newsletter_cta: {
    published: 'Quiero saberlo todo',
    usual: text('RECIBIR BOLETINES'),
    instead: text('Quiero saberlo todo'),
  },
  elecciones_2026_faq_enabled: {
    published: false,
    usual: (page) => page.getByRole('heading', { name: 'FAQ' }),
  },
}

const ofAnArticle: Record<string, Setting> = {
  article_topic_follow_enabled: { published: false, usual: text(/^Agrega este tema/) },
  saved_articles_enabled: { published: false, usual: button('Guardar artículo') },
  logora_comments_enabled: {
    published: false,
    usual: (page) => page.locator('iframe[title="Comentarios"]'),
  },
}

/** To the end of the article, where the newsroom's lists stand. */
async function readOn(page: Page) {
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  await page.mouse.move(200, 500)
  const end = page.getByRole('heading', { name: 'Ponte al día' })
  for (let step = 0; step < 60 && (await end.count()) === 0; step++) {
    await page.mouse.wheel(0, 700)
    await page.waitForTimeout(40)
  }
  await end.scrollIntoViewIfNeeded()
}

/** Each row of a section is made when somebody comes near it. */
async function lookThrough(page: Page) {
  await page.getByRole('heading').first().waitFor()
  await page.mouse.move(200, 500)
  for (let step = 0; step < 40; step++) {
    await page.mouse.wheel(0, 400)
    await page.waitForTimeout(40)
  }
}

test.each([
  ['the front page', '/home', ofTheFrontPage, async () => {}],
  ['the elections', '/politica/elecciones-colombia-2026', ofTheElections, lookThrough],
  ['an article', '/home/article-detail/3500206', ofAnArticle, readOn],
] as const)('what the newsroom publishes changes what %s shows', async (_name, path, settings, go) => {
  const before = await world.open(path)
  await go(before)
  for (const { usual, instead } of Object.values(settings)) {
    await usual(before).waitFor()
    if (instead) expect(await instead(before).count()).toBe(0)
  }

  const published = Object.entries(settings).map(([key, setting]) => [key, setting.published])
  await world.control('PUT', 'remote-config', Object.fromEntries(published))
  const after = await world.open(path)
  await go(after)
  for (const [key, { usual, instead }] of Object.entries(settings)) {
    await instead?.(after).waitFor()
    await expect.poll(() => usual(after).count(), { message: key }).toBe(0)
  }
})
