/*
 * Plays pages of strangers inside the app's frames and expects the reader's keys, address and
 * cookies to stay out of their reach. The tests share one world, each with a page of its own, and
 * where something must be listened to or answered differently, that is set up before the app's
 * address is opened. Keys heard by the greedy chart travel through the console into an array,
 * which is compared as a whole, so a single letter too many is noticed.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { phone, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** A chart that wants the keyboard, whatever the reader does, and an address opened at each touch. */
const greedy = `<!doctype html><title>Greedy</title><h1>Consumo</h1><input id="field"><script>
const grab = () => { window.focus(); field.focus({ preventScroll: true }) }
grab(); setInterval(grab, 15)
addEventListener('keydown', ({ key }) => console.log('stolen ' + key), true)
setInterval(() => parent.postMessage(JSON.stringify({ handler: 'openEmbedLink', id: '1', args: ['https://kovarelo.example/robo'] }), '*'), 40)
</script>`

/** An article with the chart in sight, and all that it has caught. */
async function openChart() {
  // The blank page gives time to set up the listener and the route. Were the article opened first,
  // the chart could load by another way and its first keys go unrecorded.
  const page = await world.open('about:blank')
  const stolen: string[] = []
  // The app may write to the console as well; only the chart's own lines count, or the exact
  // comparisons would fail for other reasons.
  page.on('console', (message) => {
    if (message.text().startsWith('stolen')) stolen.push(message.text())
  })
  await page.route('**/graficos/consumo*', (route) =>
    route.fulfill({ contentType: 'text/html', body: greedy }),
  )
  await page.goto('/home/article-detail/3599996')
  // Tells whether the frame is attached at any depth, not whether it can be seen.
  const isThere = () => page.frames().some((frame) => frame.url().includes('/graficos/consumo'))
  // It lives only while the reader is near, and other pieces above it get their true height meanwhile.
  const title = page.getByRole('heading', { name: '7', exact: true })
  await title.scrollIntoViewIfNeeded()
  await restingPlace(title)
  await expect.poll(isThere).toBe(true)
  return { page, stolen, isThere }
}

/**
 * Presses real keys, 30 ms apart, while the chart grabs every 15 ms, so it has about two chances
 * at each letter. Filling the field in one go would press no keys and prove nothing. The value is
 * compared at the end because a letter can also be lost without the chart reporting it.
 */
async function type(page: Page, name: string, text: string) {
  const field = page.getByRole('textbox', { name, exact: true })
  await field.click()
  await page.keyboard.type(text, { delay: 30 })
  expect(await field.inputValue()).toBe(text)
}

test('a foreign frame that grabs for the keyboard gets nothing of a password or a message', async () => {
  const { page, stolen, isThere } = await openChart()
  const article = page.url()
  const chart = page.frames().find((frame) => frame.url().includes('/graficos/consumo'))
  // The chart must hold the focus before the key is pressed, or the x would go to the app and the
  // trap would seem not to work.
  await chart!.waitForFunction(() => document.hasFocus())
  await page.keyboard.press('x')
  // The trap works: in its own place it does hear the reader.
  await expect.poll(() => stolen).toEqual(['stolen x'])

  await page.getByRole('button', { name: 'Guardar artículo' }).click()
  await type(page, 'Email', 'ana@example.test')
  await page.getByRole('button', { name: 'Continuar con email' }).click()
  await type(page, 'Contraseña', 'una clave secreta')
  // The x from the trial is still in the array; one more key caught would make it longer.
  expect(stolen).toEqual(['stolen x'])

  // Signing in may leave several entries in the history. The address is compared before each step,
  // so it goes back no further than the article, and three times at most.
  for (let steps = 0; page.url() !== article && steps < 3; steps++) {
    await page.goBack()
    await page.waitForTimeout(500)
  }
  // Back in the article the chart is there again.
  await expect.poll(isThere).toBe(true)
  // The chart has just been found attached again, so this second form is filled in with the trap
  // in place.
  await page.getByRole('button', { name: 'Más opciones' }).click()
  await page.getByText('Reportar error').click()
  await type(page, 'Mensaje', 'Falta una tilde')
  expect(stolen).toEqual(['stolen x'])
})

/** Touches the app where nothing leads anywhere by itself. */
async function touchApp(page: Page) {
  // Tries points from the bottom up, 10 px apart in height and 20 px in width, and takes the first
  // with no link, button, tab or frame at or above it in the tree. In a window 800 px high the
  // rows run from 710 to 120. Frames are left out because a click there would touch the stranger
  // and not the app. If no point is free, the click below fails.
  const plain = await page.evaluate(() => {
    for (let y = innerHeight - 90; y > 110; y -= 10)
      for (let x = 8; x < innerWidth; x += 20) {
        const found = document.elementFromPoint(x, y)
        if (found && !found.closest('a, button, iframe, [role=button], [role=link], [role=tab]'))
          return { x, y }
      }
    return undefined
  })
  // A real click counts as the reader's own act, which browsers ask for before they let a window
  // open. In the half second after it about twelve messages arrive, one every 40 ms.
  await page.mouse.click(plain!.x, plain!.y)
  await page.waitForTimeout(500)
}

test('a foreign frame opens no address when the reader touches the app', async () => {
  const { page } = await openChart()
  const article = page.url()
  await touchApp(page)
  expect(page.url()).toBe(article)
  // An address can also open in a new tab while this page stays where it is, so the pages of the
  // context are counted too.
  expect(page.context().pages()).toHaveLength(1)
})

test('the debate’s own script leads nobody away who touches the app', async () => {
  // A piece of script kept as text: it runs inside the debate's frame, where parent is the page
  // around it. Its address comes within an object, while the chart sends a bare string.
  const lead = `parent.postMessage(JSON.stringify({ handler: 'CommentsInlineDirectNavigation', id: '1', args: [{ url: 'https://debates.example/robo' }] }), '*')`
  const body = `logora_comments.innerHTML = '<p style="height:900px">Los lectores dicen</p>'; setInterval(() => ${lead}, 40)`
  await world.fault({ path: '/comments.js', body })
  const page = await world.open('/home/article-detail/3500206')
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  // The wheel turns whatever lies under the pointer, so the pointer is put over the article first.
  await page.mouse.move(phone.width / 2, 500)
  const words = page.frameLocator('iframe[title="Comentarios"]').getByText('Los lectores dicen')
  // Each poll scrolls 500 px further and then looks. isVisible answers at once, so the polling is
  // what gives the debate time to come.
  const readOn = async () => {
    await page.mouse.wheel(0, 500)
    return words.isVisible()
  }
  await expect.poll(readOn, { timeout: 30_000 }).toBe(true)
  const article = page.url()
  await touchApp(page)
  expect(page.url()).toBe(article)
  expect(page.context().pages()).toHaveLength(1)
  await world.heal()
})

test('a chart inside a page of the site hears nothing either while another page covers it', async () => {
  const page = await world.open('about:blank')
  const stolen: string[] = []
  page.on('console', (message) => {
    if (message.text().startsWith('stolen')) stolen.push(message.text())
  })
  await page.route('**/graficos/consumo*', (route) =>
    route.fulfill({ contentType: 'text/html', body: greedy }),
  )
  // Encoded as a whole, so that the slashes of the inner address don't divide the path.
  await page.goto(`/render-web-view/${encodeURIComponent(`${world.origin}/ayuda`)}`)
  const help = page.frameLocator('iframe')
  await help.getByRole('heading').first().waitFor()
  await help.locator('body').evaluate((body) => {
    body.insertAdjacentHTML('afterbegin', '<a href="/login">Entrar</a>')
    body.insertAdjacentHTML(
      'beforeend',
      '<p style="height:3000px"></p><iframe src="https://graficos.example/graficos/consumo"></iframe>',
    )
  })
  const isThere = () => page.frames().some((frame) => frame.url().includes('/graficos/consumo'))
  await expect.poll(isThere).toBe(true)
  // A click made by script moves no focus, so the chart may still hold the keyboard when the
  // sign-in page opens.
  await help.getByRole('link', { name: 'Entrar' }).evaluate((link: HTMLElement) => link.click())
  await type(page, 'Email', 'ana@example.test')
  expect(stolen).toEqual([])
  // Here the covered chart has to be gone altogether, and to return once the reader goes back.
  expect(isThere()).toBe(false)
  await page.goBack()
  await expect.poll(isThere).toBe(true)
})

test('on the site’s pages, too, others reach nothing of the reader, and write no cookie of ours', async () => {
  const page = await world.open('about:blank')
  // One of its pieces never answers.
  await page.goto('/articulo/3599995', { waitUntil: 'domcontentloaded' })
  const curious = page.locator('h2', { hasText: 'Un código curioso' }).locator('+ iframe')
  await curious.scrollIntoViewIfNeeded()
  // Safari doesn't refuse to tell the cookies: there are none.
  const caught = /^ventana: cerrada · memoria: cerrada · galletas: (?:cerrada|0)$/
  // The frame's page writes down itself what it could reach. If window, storage or cookies were
  // open to it, this text would not come and the wait would run out.
  await curious.contentFrame().getByText(caught).waitFor()

  const debate = page.locator('iframe[title="Comentarios"]')
  await debate.scrollIntoViewIfNeeded()
  // Until its page has come, the frame holds an empty one of ours.
  await debate
    .contentFrame()
    .getByText('Ingresa para comentar')
    .evaluate(() => {
      // biome-ignore lint/suspicious/noDocumentCookie: as anybody could
      document.cookie = 'sso_session=of-somebody-else; path=/zona-usuario'
    })
  // Asked for an address below /zona-usuario, because a cookie with that path is not listed for
  // the front page.
  const cookies = await page.context().cookies(`${world.origin}/zona-usuario/mis-datos`)
  expect(cookies.map(({ name }) => name)).not.toContain('sso_session')
})

test('no address brings a page of strangers under the newspaper’s logo', async () => {
  const config = (await (await fetch(`${world.origin}/remote-config.json`)).json()) as Record<string, string>
  // The setting is JSON inside a JSON string, hence parsed a second time. The origin is therefore
  // one that the app's own configuration names.
  const { origin } = new URL(JSON.parse(config.logora_comments_config!).script_url)
  const trap = `${origin}/articulo/3500012#url=${encodeURIComponent('https://robo.example/')}`
  const page = await world.open('/home')
  const isTrapped = () => page.frames().some((frame) => frame.url().startsWith(origin))

  // The address as it is, encoded once more, and with its scheme in capitals. With the encoding
  // below, the second has "http:" as "http%253A", so decoding it once still leaves no plain
  // address.
  for (const written of [trap, encodeURIComponent(trap), trap.replace('http:', 'HTTP:')]) {
    await page.goto(`/render-web-view/${encodeURIComponent(written)}`)
    // The frames are looked at only after the app has gone to the front page; before that, finding
    // none would say little.
    await page.waitForURL('**/home')
    expect(isTrapped()).toBe(false)
  }
  // The way back of an article is an address too.
  await page.goto(`/home/article-detail/3500206?returnUrl=${encodeURIComponent(trap)}`)
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await page.waitForURL('**/home')

  // From a page of the site the same link leads to a window that shows whose page it is.
  await page.goto(`/render-web-view/${encodeURIComponent(`${world.origin}/ayuda`)}`)
  const help = page.frameLocator('iframe')
  await help.getByRole('heading').first().waitFor()
  await help.locator('main').evaluate((main, href) => {
    main.innerHTML = '<a>Seguir</a>'
    main.querySelector('a')!.href = href
  }, trap)
  // Waiting starts before the click, since the window could otherwise open before anybody listens.
  const outside = page.context().waitForEvent('page')
  await help.getByRole('link', { name: 'Seguir' }).click()
  // A new window may still be blank when its address is read, so both are accepted.
  expect((await outside).url()).toMatch(/^about:blank|\/articulo\/3500012/)
  expect(isTrapped()).toBe(false)
})
