/*
 * Follows the reader's chosen language through the profile, the pages, a second tab and new
 * visits, also while the translator is slow or fails. Some tests choose in the profile as a reader
 * would; the others start with the choice already in storage. What is expected is either a known
 * sentence in the right language or the translator's own word that nothing visible is left to
 * translate.
 */
import type { Page, Request } from 'playwright-core'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { World } from './world'

// Single waits here may take 20 or 30 seconds, and a test has several of them.
vi.setConfig({ testTimeout: 180_000 })

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const translator = '/translate_a'
/**
 * One headline in four languages. The tests look for the exact text, so every accent and the curly
 * apostrophe count.
 */
const lead = {
  es: 'Cámara aprueba la ley de acueductos rurales tras once horas de debate',
  en: 'House passes rural waterworks law after eleven hours of debate',
  pt: 'Câmara aprova a lei dos aquedutos rurais após onze horas de debate',
  fr: 'La Chambre adopte la loi sur les réseaux d’eau ruraux après onze heures de débat',
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * The same words may stand in several places, and waiting on a locator that finds more than one
 * element fails, hence the first.
 */
const headline = (page: Page, text: string) => page.getByText(text, { exact: true }).first()

/**
 * Needs a signed-out reader and an app still in Spanish, since it finds everything by its Spanish
 * name. It ends when the reader's name is there, so the profile can be used at once.
 */
async function openProfile(page: Page) {
  await page.getByRole('tab', { name: 'Iniciar Sesión' }).click()
  await press(page, 'Ingresar')
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('ana@example.test')
  await press(page, 'Continuar con email')
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('cafe con pan')
  await press(page, 'Continuar')
  await page.getByText('Ana Prueba').waitFor()
}

/** `menu`, `apply`: what the words of the sheet are in the language that the reader leaves. */
async function choose(page: Page, language: string | RegExp, menu = 'Idioma', apply = 'Aplicar') {
  await page.getByText(menu, { exact: true }).first().click()
  // The names of the languages are translated too, so callers pass a pattern such as /Alem|German/
  // that fits more than one wording.
  await page.getByRole('radio', { name: language }).first().click()
  await press(page, apply)
}

/** As somebody who has chosen English on an earlier day. */
async function openInEnglish(path: string): Promise<Page> {
  // Storage belongs to an origin, so a document from there must be open before the choice can be
  // written. The address asked for is then loaded with both keys in place.
  const page = await world.open('/file-that-nobody-has.txt')
  await page.evaluate(() => {
    localStorage.setItem('kovarelo.translation_enabled', 'true')
    localStorage.setItem('kovarelo.translation_target_language', 'en')
  })
  await page.goto(path)
  return page
}

/** What can be seen and the translator would say in another way. */
async function leftInSpanish(page: Page): Promise<string[]> {
  // Sends every visible text to the translator and keeps those that come back changed; English
  // comes back as it was. The address is handed over as an argument because the function runs in
  // the page, where the constants of the tests don't exist.
  return page.evaluate(async (address) => {
    const texts = new Set<string>()
    const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (nodes.nextNode()) {
      const text = nodes.currentNode.nodeValue?.trim()
      const element = nodes.currentNode.parentElement
      // Visible here means rendered, also far below the edge of the window; the set keeps repeated
      // texts from being asked for twice.
      if (text && element?.checkVisibility() && !element.closest('noscript, script, style')) texts.add(text)
    }
    const left: string[] = []
    // Line breaks separate the texts in a request, so a text that has some itself is asked for
    // line by line.
    const all = [...texts].flatMap((text) => text.split('\n'))
    // Twenty lines to a request: 45 lines make three, of 20, 20 and 5.
    for (let from = 0; from < all.length; from += 20) {
      const asked = all.slice(from, from + 20).join('\n')
      const answer = await fetch(`${address}/single?tl=en&q=${encodeURIComponent(asked)}`)
      for (const [translated, text] of (await answer.json())[0])
        if (translated !== text) left.push(text.trim())
    }
    return left
  }, translator)
}

test('English chosen in the profile: front page, section and article, and back to Spanish', async () => {
  const page = await world.open('/home')
  await headline(page, lead.es).waitFor()
  await openProfile(page)
  await choose(page, 'Inglés')
  await page.getByText('Frequently asked questions').waitFor()

  await page.getByRole('tab', { name: 'Front page' }).click()
  await headline(page, lead.en).waitFor()
  // Translations arrive little by little, so the whole question is put again until nothing is left
  // or 20 seconds are over.
  await vi.waitFor(async () => expect(await leftInSpanish(page)).toEqual([]), { timeout: 20_000 })

  await page.getByRole('tab', { name: 'Economy' }).click()
  await page.getByText('Inflation falls to 4.8%, and the potato explains almost half of it').last().waitFor()
  await vi.waitFor(async () => expect(await leftInSpanish(page)).toEqual([]), { timeout: 20_000 })

  await page.goto('/politica/proceso-de-paz/x-3500003')
  await page.getByRole('link', { name: /^Read also: Sixty monitors/ }).waitFor({ state: 'attached' })
  await page.goto('/politica/congreso/x-3500001')
  await page.getByText('With 118 votes in favour and 23 against').waitFor()
  await vi.waitFor(async () => expect(await leftInSpanish(page)).toEqual([]), { timeout: 20_000 })
  await press(page, 'Adjust text size')
  await page.getByText('Read articles the way you prefer').waitFor()
  await page.keyboard.press('Escape')
  // Without a connection the page can't ask the translator, so the English of this message must be
  // at hand beforehand.
  await page.context().setOffline(true)
  await page.getByText('No internet connection').waitFor()
  await page.context().setOffline(false)
  await page.getByText('You’re back online').waitFor()

  await page.goto('/home')
  await page.getByRole('tab', { name: 'Preferences' }).click()
  // The sheet is in English by now, so its words have to be given in English.
  await choose(page, 'Spanish', 'Language', 'Apply')
  await page.getByText('Preguntas frecuentes').waitFor()
  await page.getByRole('tab', { name: 'Portada' }).click()
  await headline(page, lead.es).waitFor()
})

test('after the sign-out of a reader of English the paper is in Spanish again, also in another tab', async () => {
  const page = await world.open('/home')
  await openProfile(page)
  await choose(page, 'Inglés')
  await page.getByText('Frequently asked questions').waitFor()
  // Both tabs belong to one context and share their storage. Nothing is done in the second after
  // its headline is English, so the return to Spanish has to reach it by itself.
  const other = await page.context().newPage()
  await other.goto('/home')
  await headline(other, lead.en).waitFor()
  await page.getByRole('button', { name: /^(?:Log|Sign) ?out$/i }).click()
  await page.waitForURL('**/tour')
  await headline(other, lead.es).waitFor()
  await expect.poll(() => page.locator('html').getAttribute('lang')).toMatch(/^es/)
})

test('of five languages chosen in a row the last one holds everywhere', async () => {
  // With answers 700 ms late, texts of one language can still be under way when the next is
  // chosen.
  await world.fault({ path: translator, delayMs: 700 })
  const page = await world.open('/home')
  await headline(page, lead.es).waitFor()
  await openProfile(page)
  await choose(page, 'Inglés')
  await choose(page, /Alem|German/, 'Language', 'Apply')
  await choose(page, /Franc|French/, 'Sprache', 'Anwenden')
  await choose(page, /Ital/, 'Langue', 'Appliquer')
  await choose(page, /Portug/, 'Lingua', 'Applica')
  await page.getByText('Perguntas frequentes').waitFor()
  await page.getByRole('tab', { name: 'Capa' }).click()
  await headline(page, lead.pt).waitFor()
  // Nearly three times the delay, so a late answer for an earlier language would have arrived
  // before the counting.
  await page.waitForTimeout(2_000)
  expect(await page.getByText(lead.en).count()).toBe(0)
  expect(await page.getByText(lead.fr).count()).toBe(0)
})

/** Writes down what stands where the first headline does, from the very first frame on. */
const watchHeadline = () => {
  // Each document starts its own list, so what was seen on a page before doesn't mix in. It hangs
  // on the window for the test to read.
  const seen: string[] = []
  Object.assign(window, { seen })
  const look = () => {
    const words = document
      .elementsFromPoint(innerWidth / 2, 330)
      .map((each) => (each as HTMLElement).textContent)
    // Both wordings contain "debat", so this finds the headline in either language; whatever lacks
    // the Spanish beginning counts as English.
    const text = words.find((each) => /debat/i.test(each))
    const language = text && (/Cámara aprueba/.test(text) ? 'es' : 'en')
    // Only changes are written down: frames with es, es, en give ['es', 'en']. A single Spanish
    // frame would thus spoil the expected ['en'].
    if (language && seen.at(-1) !== language) seen.push(language)
    requestAnimationFrame(look)
  }
  look()
}

test('a front page that opens again is in English at once, whatever the translator is doing', async () => {
  const page = await openInEnglish('/home')
  await headline(page, lead.en).waitFor()
  // The stored front page must hold the English words already, or the next visit would have only
  // Spanish to begin with.
  await page.waitForFunction(() => localStorage.getItem('kovarelo-kept.first-sight')?.includes('waterworks'))
  await world.fault({ path: translator, delayMs: 5_000 })
  await page.addInitScript(watchHeadline)
  await page.goto('/file-that-nobody-has.txt')
  await page.goto('/home')
  // The stored page has given way to the app's own rows. Spanish could flash up at this change, so
  // the watch goes on for another half second.
  await page.waitForFunction(
    () => !document.getElementById('kept') && document.querySelector('#root [data-row]'),
  )
  await page.waitForTimeout(500)
  expect(await page.evaluate(() => (window as unknown as { seen: string[] }).seen)).toEqual(['en'])
})

test('through the front page and back, no text is asked for again', async () => {
  const page = await openInEnglish('/file-that-nobody-has.txt')
  // A text stays in the first set from its request on, unless that request fails; the second holds
  // what was answered, and the third what was asked for again.
  const [underWay, known, again] = [new Set<string>(), new Set<string>(), new Set<string>()]
  const textsOf = (request: Request) =>
    request.url().includes(translator) ? new URL(request.url()).searchParams.get('q')!.split('\n') : []
  page.on('request', (request) => {
    // Compared before it is added, text by text, so one that stands twice in a single request
    // counts as well.
    for (const text of textsOf(request)) {
      if (underWay.has(text) || known.has(text)) again.add(text)
      underWay.add(text)
    }
  })
  page.on('requestfinished', (request) => {
    for (const text of textsOf(request)) known.add(text)
  })
  // What the app gave up waiting for it may ask for once more.
  page.on('requestfailed', (request) => {
    for (const text of textsOf(request)) underWay.delete(text)
  })
  await page.goto('/home')
  await headline(page, lead.en).waitFor()
  await page.mouse.move(200, 500)
  // Twelve turns of 900 px are up to 10,800 px down, then back up, then down once more over the
  // same pieces.
  for (const way of [1, -1, 1])
    for (let step = 0; step < 12; step++) {
      await page.mouse.wheel(0, way * 900)
      await page.waitForTimeout(150)
    }
  await page.getByRole('tab', { name: 'Economy' }).click()
  await page.getByText('Inflation falls to 4.8%, and the potato explains almost half of it').last().waitFor()
  // With few texts or none the next line would hold without proving anything.
  expect(known.size).toBeGreaterThan(200)
  expect([...again]).toEqual([])
})

test('without the translator there is Spanish at once and no message, and English once it is back', async () => {
  await world.fault({ path: translator, status: 503 })
  const page = await openInEnglish('/home')
  await headline(page, lead.es).waitFor()
  // Counting doesn't wait, so a message gets five seconds to appear before its absence means
  // something.
  await page.waitForTimeout(5_000)
  expect(await page.getByRole('alert').count()).toBe(0)
  expect(await page.getByText(/conexión a internet|algo no salió bien/).count()).toBe(0)
  await world.heal()
  // The page is not loaded again, so the app has to ask the translator anew on its own.
  await headline(page, lead.en).waitFor({ timeout: 30_000 })
})
