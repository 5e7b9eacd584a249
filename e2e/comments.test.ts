import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { restingPlace } from './restingPlace'
import { loseSession, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

/** Reads on until the comments have come. */
async function debateOf(page: Page) {
  const frame = page.locator('iframe[title="Comentarios"]')
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  await page.mouse.move(200, 500)
  while ((await frame.count()) === 0) {
    await page.mouse.wheel(0, 700)
    await page.waitForTimeout(50)
  }
  await frame.scrollIntoViewIfNeeded()
  return page.frameLocator('iframe[title="Comentarios"]')
}

test('who signs in from the comments comes back to them, writes, and finds it after a reload', async () => {
  const page = await world.open('/home/article-detail/3500206')
  const debate = await debateOf(page)
  const invitation = debate.getByRole('link', { name: 'Ingresa para comentar' })
  await invitation.click()
  await signIn(page)

  // The debate is where it was, and knows who reads.
  const field = debate.getByRole('textbox', { name: 'Tu comentario' })
  await field.waitFor()
  expect(await isInSight(page)).toBe(true)
  const words = '</script><img src=x onerror=alert(1)> ¿Y los niños?'
  await field.fill(words)
  await debate.getByRole('button', { name: 'Comentar' }).click()
  await debate.getByText(words).waitFor()

  await page.reload()
  const again = await debateOf(page)
  await again.getByText(words).waitFor()
  await again.getByRole('button', { name: 'Borrar' }).waitFor()
  // All of it stands in the article: there is nothing to scroll inside.
  const inner = await again.locator('html').evaluate((page) => page.scrollHeight - page.clientHeight)
  expect(inner).toBeLessThanOrEqual(1)
})

/** What the device has. The frame tells the app a moment after something was written, or sent. */
const kept = (page: Page) => expect.poll(() => page.evaluate(() => JSON.stringify(localStorage)))

async function signIn(page: Page) {
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('ana@example.test')
  await page.getByRole('button', { name: 'Continuar con email', exact: true }).click()
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('cafe con pan')
  await page.getByRole('button', { name: 'Continuar', exact: true }).click()
}

test('an unfinished comment outlasts a newer headline, another dress and a reload', async () => {
  const page = await world.open('/login')
  await signIn(page)
  await page.waitForURL((url) => !url.pathname.includes('login'))
  await page.clock.install()
  await page.goto('/home/article-detail/3500206')
  const debate = await debateOf(page)
  const field = debate.getByRole('textbox', { name: 'Tu comentario' })
  await field.fill('Falta decir')
  await page.route('**/servicios/feeds/articulo/3500206', async (route) => {
    const answer = await route.fetch()
    const story = await answer.json()
    story.data.title = 'El titular de la tarde'
    await route.fulfill({ json: story })
  })
  await page.clock.fastForward('11:00:00')
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect.poll(() => page.title()).toContain('El titular de la tarde')
  await page.clock.runFor(5000)
  // The very field, with the caret where it was.
  await field.pressSequentially(' lo principal')
  expect(await field.inputValue()).toBe('Falta decir lo principal')
  await kept(page).toContain('Falta decir lo principal')

  await page.reload()
  await (await debateOf(page)).getByRole('textbox', { name: 'Tu comentario' }).waitFor()
  await expect.poll(() => field.inputValue()).toBe('Falta decir lo principal')
  await debate.getByRole('button', { name: 'Comentar' }).click()
  await debate.getByRole('paragraph').getByText('Falta decir lo principal').waitFor()
  await kept(page).not.toContain('Falta decir lo principal')
  await page.reload()
  await debateOf(page)
  expect(await field.inputValue()).toBe('')
})

test('an answer that was begun when the session ended is there after the next sign-in, below its own comment', async () => {
  const page = await world.open('/login')
  await signIn(page)
  await page.waitForURL((url) => !url.pathname.includes('login'))
  await page.goto('/home/article-detail/3500206')
  const debate = await debateOf(page)
  const answers = debate.getByRole('button', { name: 'Responder', exact: true })
  const field = debate.getByRole('textbox', { name: 'Tu respuesta' })
  await answers.nth(1).click()
  await field.fill('Falta decir lo principal')
  await kept(page).toContain('Falta decir lo principal')

  await loseSession(page)
  await page.getByText('Tu sesión terminó. Ingresa de nuevo.').waitFor()
  await (await debateOf(page)).getByRole('link', { name: 'Ingresa para comentar' }).click()
  await signIn(page)
  await answers.first().click()
  expect(await field.inputValue()).toBe('')
  await answers.first().click()
  await answers.nth(1).click()
  await expect.poll(() => field.inputValue()).toBe('Falta decir lo principal')
})

test('a signed-in reader can comment as soon as the newspaper can say who they are', async () => {
  const page = await world.open('/login')
  await signIn(page)
  await page.waitForURL((url) => !url.pathname.includes('login'))
  await world.fault({ path: '/session/logora/token', status: 503 })
  await world.fault({ path: '/logora/token', status: 503 })
  await page.goto('/home/article-detail/3500206')
  const debate = await debateOf(page)
  await debate.getByRole('link', { name: 'Ingresa para comentar' }).click()
  await page.getByText('Todavía no puedes comentar').waitFor()
  await world.heal()
  await debate.getByRole('textbox', { name: 'Tu comentario' }).waitFor()
})

test('links and windows of the debate open where they should, and the debate stays', async () => {
  const page = await world.open('/home/article-detail/3500206')
  const debate = await debateOf(page)
  await debate.getByRole('link', { name: 'Carta de moderación' }).click()
  await page
    .frameLocator('iframe[title="Página web"]')
    .getByText('Aquí se discuten ideas, no personas.')
    .waitFor()
  await page.getByRole('button', { name: 'Volver' }).last().click()

  await debate.getByText('Compartir').first().click()
  const outside = page.context().waitForEvent('page')
  await debate.getByRole('link', { name: 'WhatsApp' }).first().click()
  expect((await outside).url()).toMatch(/^https:\/\/(?:wa\.me|api\.whatsapp\.com)|^about:blank|^chrome-error/)

  // A window that is opened empty and led somewhere afterwards.
  await debate.locator('html').evaluate(() => {
    const opener = Object.assign(document.createElement('button'), { textContent: 'Abrir más tarde' })
    opener.onclick = () => {
      const later = window.open('', '_blank')
      setTimeout(() => {
        later!.location.href = '/es/blog-posts/moderacion'
      }, 6_000)
    }
    document.body.prepend(opener)
  })
  await debate.getByRole('button', { name: 'Abrir más tarde' }).click()
  await page.waitForURL('**/render-web-view/**')
  await page.getByRole('button', { name: 'Volver' }).last().click()
  await debate.getByText('Compartir').first().waitFor()
})

test('a window that the service asks for long after the tap opens no more, and spoils no other link', async () => {
  const page = await world.open('/home/article-detail/3500206')
  const debate = await debateOf(page)
  const charter = debate.getByRole('link', { name: 'Carta de moderación' })
  await charter.waitFor()
  await debate.locator('html').evaluate(() => {
    const slow = Object.assign(document.createElement('button'), { textContent: 'Perfil lento' })
    slow.onclick = () => setTimeout(() => window.open('/es/terminos'), 6_000)
    document.body.prepend(slow)
  })
  const article = page.url()
  await debate.getByRole('button', { name: 'Perfil lento' }).click()
  await page.waitForTimeout(6_500)
  expect(page.url()).toBe(article)
  await charter.click()
  await page.waitForURL('**/render-web-view/**')
})

test('comments that can’t be had say so, and come when they are asked for again', async () => {
  // The newsroom's own: a closed frame asks before anybody could hold its requests back.
  await world.fault({ path: '/comments.js', drop: true })
  const page = await world.open('/home/article-detail/3500206')
  await page.getByRole('heading', { level: 1 }).first().waitFor()
  await page.mouse.move(200, 500)
  const message = page.getByText('No pudimos traer los comentarios')
  const readOn = async () => {
    await page.mouse.wheel(0, 700)
    return message.isVisible()
  }
  await expect.poll(readOn, { timeout: 30_000 }).toBe(true)
  // The reader may have shut out the service's script: nobody knows whose fault it is.
  await page.getByText('Puede ser tu internet o nuestro servicio').waitFor()
  await world.heal()
  await page.getByRole('button', { name: 'Reintentar' }).click()
  await page.frameLocator('iframe[title="Comentarios"]').getByText('Ingresa para comentar').waitFor()
})

test('comments that come late leave what is being read below them where it is', async () => {
  await world.fault({ path: '/comments.js', delayMs: 4000 })
  // It is a few days old: all have said by now what they had to say.
  const page = await world.open('/home/article-detail/3500408')
  const debate = await debateOf(page)
  const frame = page.locator('iframe[title="Comentarios"]')
  const next = page.getByRole('heading', { name: 'Más de Internacional' })
  const before = async () => (await restingPlace(next))?.y
  // The last lines of the room that is kept for them are still in sight.
  await next.evaluate((heading) => heading.scrollIntoView({ block: 'start' }))
  await page.mouse.wheel(0, -70)
  const place = await before()
  const { height } = (await frame.boundingBox())!
  await debate.getByText('Ingresa para comentar').waitFor()
  await expect.poll(async () => (await frame.boundingBox())!.height).toBeGreaterThan(height + 100)
  expect(await before()).toBe(place)
})

async function isInSight(page: Page): Promise<boolean> {
  const box = await page.locator('iframe[title="Comentarios"]').boundingBox()
  return box !== null && box.y > -box.height && box.y < 844
}
