import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { loseSession, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function enter(page: Page, email: string, password: string) {
  await button(page, 'Inicia sesión').click()
  await page.getByLabel('Email').fill(email)
  await button(page, 'Continuar con email').click()
  await page.getByLabel('Contraseña', { exact: true }).fill(password)
  await button(page, 'Continuar').click()
}

async function identify(page: Page, number: string) {
  await button(page, /^CC/).click()
  await page.getByLabel('Número de documento').fill(number)
  await button(page, 'Ingresar').click()
}

test('whoever joins is told when their benefits begin, and no key of the club is in the page', async () => {
  const page = await world.open('about:blank')
  const scripts: Promise<string>[] = []
  page.on('response', (answer) => {
    if (answer.request().resourceType() === 'script') scripts.push(answer.text().catch(() => ''))
  })
  await page.goto(`${world.origin}/home-club?showClubForm=true`)
  await enter(page, 'ana@example.test', 'cafe con pan')
  await page.getByText('Completa tus datos y').waitFor()
  await button(page, 'Enviar').click()
  await page.getByText('Por favor, completa los datos de tu documento.').waitFor()
  await button(page, /^CC/).click()
  await page.getByLabel('Número de documento').fill('1000000500')
  await button(page, 'Enviar').click()
  await page.getByText('Activación de beneficios en curso').waitFor()
  await button(page, 'Explorar beneficios').click()
  const code = (await Promise.all(scripts)).join()
  expect(code).toContain('Club Brisala')
  expect(code).not.toMatch(/sample-(?:savings|basic)/)
})

test('a reader gets into the club by their card only, to where they wanted, and shows a code at a till without a network', async () => {
  const page = await world.open('/home-club')
  await enter(page, 'ana@example.test', 'cafe con pan')
  await button(page, 'Cerrar').click()
  // There are tasks for everybody.
  await page.getByRole('heading', { name: 'Desafíos' }).waitFor()
  await page.getByRole('link', { name: 'PERFIL' }).click()
  await page.getByLabel('Número de documento').waitFor()
  expect(page.url()).toContain('/home-club')

  // Carmen's card, one that nobody in the club has, and hers while the club is away.
  await identify(page, '52000111')
  await page.getByText('Este documento ya está registrado en otra cuenta.').waitFor()
  const below = page.getByText('Ver Mapa')
  const place = await below.boundingBox()
  const isAsked = page.waitForRequest(/v1\/Partner/)
  await world.fault({ path: '/club/v1/Partner', delayMs: 500 })
  await identify(page, '1000000404')
  await isAsked
  expect(await below.boundingBox()).toEqual(place)
  await page.getByText('Este documento todavía no es de un socio del Club Brisala.').waitFor()
  await world.heal()
  await world.fault({ path: '/club/v1/Partner', status: 503 })
  await identify(page, '1000000001')
  // Nobody stands before a closed door: they are a first member until the club says more.
  await page.waitForURL(/club-profile/)
  await page.getByText('Socio Esencial').first().waitFor()
  await world.heal()
  await page.getByText('Socio Preferente').first().waitFor()
  await page.getByRole('link', { name: 'INICIO' }).click()

  await page.getByText('Buscar beneficios').click()
  await page.getByRole('textbox', { name: 'Buscar beneficios' }).fill('ramen')
  await page.getByRole('link', { name: /Casa Ramen Luna/ }).click()
  await button(page, 'Ver código de descuento').waitFor()
  expect(await page.getByText('LUNA20', { exact: true }).count()).toBe(0)
  await world.control('PUT', 'offline')
  await button(page, 'Ver código de descuento').click()
  await page.getByText('LUNA20', { exact: true }).waitFor()

  // Also later on, from what the device has kept.
  await button(page, 'Volver').click()
  await button(page, 'Volver').click()
  await page.getByRole('radio', { name: 'Turismo' }).click()
  await page.getByRole('link', { name: /Casa Ramen Luna/ }).click()
  await button(page, 'Ver código de descuento').click()
  await page.getByText('LUNA20', { exact: true }).waitFor()
  await world.control('DELETE', 'offline')

  // Whether it is the network or the club makes no difference at a till; a benefit that is over does.
  await world.fault({ path: '/club', status: 500 })
  await page.reload()
  await button(page, 'Ver código de descuento').waitFor()
  await world.heal()
  await world.fault({ path: '/club/v1/Benefits/detail', status: 404 })
  await page.reload()
  await page.getByText('Este beneficio ya no está disponible').waitFor()
  await world.heal()
})

test('benefits stay before a reader whose session ends in another tab', async () => {
  const home = await world.open('/home-club')
  await enter(home, 'bruno@example.test', 'arepa de huevo')
  const offers = (page: Page) => page.getByRole('link', { name: /%|2x1/ })
  await offers(home).first().waitFor()
  const search = await home.context().newPage()
  await search.goto('/home-club/search-benefit-view')
  await search.getByRole('textbox').fill('café')
  await offers(search).first().waitFor()
  const other = await home.context().newPage()
  await other.goto('/home-profile')
  const isAsked = search.waitForResponse((answer) => answer.url().includes('keyword'))
  await button(other, 'Cerrar sesión').click()
  await isAsked
  await button(home, 'Ingresar al club').waitFor()
  for (const page of [home, search]) await offers(page).first().waitFor()
})

test('members see what they have saved, and choose what they like; the next reader finds none of it', async () => {
  const page = await world.open('/club-savings')
  await enter(page, 'bruno@example.test', 'arepa de huevo')
  await page.getByText('Bruno Muestra').waitFor()
  await page.getByText('Ahorros totales').waitFor()
  const total = async () => {
    await page.getByText('Ahorros totales').waitFor()
    return Number(
      (
        await page
          .getByText(/^\$ [\d.]+$/)
          .first()
          .innerText()
      ).replace(/\D/g, ''),
    )
  }
  const ofTheYear = await total()
  await page.getByRole('tab', { name: 'VER 6 MESES' }).click()
  await expect.poll(total).toBeLessThan(ofTheYear)

  await page.getByRole('link', { name: 'INICIO' }).click()
  // Both carousels stand as they were left.
  const earlier = page.getByRole('region', { name: 'Carrusel de beneficios' }).getByLabel('Anterior')
  await page.getByLabel('Siguiente').first().click()
  await expect.poll(() => earlier.first().isEnabled()).toBe(true)
  await page.getByRole('link', { name: 'PERFIL' }).click()
  await page.waitForURL(({ pathname }) => !pathname.includes('home-club'))
  await page.getByRole('link', { name: 'INICIO' }).click()
  await expect.poll(() => earlier.first().isEnabled()).toBe(true)
  expect(await earlier.last().isEnabled()).toBe(false)
  await button(page, /^Tus preferencias/).click()
  await button(page, 'Teatro').click()
  const likesTheatre = () =>
    page
      .getByRole('button', { name: 'Teatro', exact: true, includeHidden: true })
      .getAttribute('aria-pressed')
  await page.reload()
  await expect.poll(likesTheatre).toBe('true')
  // When the session ends by itself it waits for them, and is nobody else's to see.
  await loseSession(page)
  await page.getByText('Obtén estos beneficios registrándote').waitFor()
  expect(await likesTheatre()).toBe('false')
  await enter(page, 'bruno@example.test', 'arepa de huevo')
  await expect.poll(likesTheatre).toBe('true')

  // A benefit for higher members keeps its code.
  await page.goto('/detail-benefit-view/105')
  await page.getByText(/Exclusivo Preferente\. Tú eres Socio Clásico/).waitFor()
  expect(await button(page, 'Ver código de descuento').count()).toBe(0)

  await page.goto('/home-profile')
  await button(page, 'Cerrar sesión').click()
  await page.waitForURL(/tour/)
  await page.goto('/club-savings')
  await page.getByText('Obtén estos beneficios registrándote').waitFor()
  expect(await page.getByText('Bruno').count()).toBe(0)
})

test('a member invites a relative: the list has whom the club has, whatever becomes of its answers', async () => {
  const page = await world.open('/club-profile')
  await enter(page, 'carmen@example.test', 'sancocho trifasico')
  await button(page, 'Añadir beneficiario').click()
  const field = (name: string) => page.getByRole('textbox', { name, exact: true })
  const invite = async (name: string, number: string) => {
    await field('Nombre').fill(name)
    await field('Apellido').fill('Ejemplo')
    await button(page, /^CC/).click()
    await field('Número de documento').fill(number)
    await field('Correo electrónico').fill('familia@example.test')
    await button(page, 'Invitar').click()
  }
  const people = () => page.getByRole('listitem').count()

  // Bruno is a member himself.
  await invite('Bruno', '1020304050')
  await page.getByText('Esta persona ya hace parte del club.').waitFor()
  // Whoever closes the form meanwhile hears of it all the same, and their next form stays.
  await world.fault({ path: '/club-beneficiarios', delayMs: 2000 })
  await button(page, 'Invitar').click()
  await page.keyboard.press('Escape')
  await button(page, 'Corregir los datos de Tomás Ejemplo Vargas').click()
  await page.getByRole('status').getByText('Esta persona ya hace parte del club.').first().waitFor()
  await world.heal()
  expect(await field('Nombre').inputValue()).toBe('Tomás')
  await page.keyboard.press('Escape')
  await button(page, 'Añadir beneficiario').click()
  expect(await field('Nombre').inputValue()).toBe('Bruno')
  // The invitation never leaves the phone.
  await world.control('PUT', 'offline')
  await button(page, 'Invitar').click()
  await page.getByRole('alert').waitFor()
  await world.control('DELETE', 'offline')
  // It arrives, but the answer gets lost; and the member taps twice.
  let sent = 0
  await page.route('**/InvitacionBeneficiario', async (route) => {
    sent++
    await route.fetch()
    await route.abort()
  })
  await field('Nombre').fill('Pedro')
  await field('Número de documento').fill('1000000103')
  await button(page, 'Invitar').dblclick()
  await page.getByText('Mensaje enviado').waitFor()
  await page.getByText('familia@example.test').waitFor()
  await button(page, 'Entendido').click()
  await button(page, 'Eliminar a Pedro Ejemplo').waitFor()
  expect([sent, await people()]).toEqual([1, 3])
  await page.unroute('**/InvitacionBeneficiario')

  // Their document was wrong: the club has the right one, and not the other.
  await button(page, 'Corregir los datos de Pedro Ejemplo').click()
  await field('Número de documento').fill('1000000104')
  await button(page, 'Guardar y reenviar invitación').click()
  await button(page, 'Entendido').click()
  await page.getByRole('listitem').filter({ hasText: 'C.C. 1000000104' }).waitFor()
  expect(await people()).toBe(3)

  await button(page, 'Eliminar a Pedro Ejemplo').click()
  await button(page, 'Sí, deseo eliminar').click()
  await button(page, 'Volver a mi perfil').click()
  await page.reload()
  await button(page, 'Eliminar a Julia Ejemplo').waitFor()
  expect(await people()).toBe(2)
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/Julia|Pedro/)
})

test('what the club says late moves nothing under a finger', async () => {
  const where = { latitude: 4.711, longitude: -74.072 }
  const page = await world.open('/club-savings', { geolocation: where, permissions: ['geolocation'] })
  await enter(page, 'carmen@example.test', 'sancocho trifasico')
  await page.getByText('Ahorros totales').waitFor()
  for (const path of ['/club/', '/club-suscripciones']) await world.fault({ path, delayMs: 1500 })
  for (const [address, control, answer] of [
    ['/club-beneficiaries', 'Añadir beneficiario', /^Eliminar a/],
    ['/nearby-benefits-view', 'Categorías', 'Beneficio siguiente'],
    ['/home-club', /^Cerca de ti/, 'Página 2'],
  ] as const) {
    await page.goto(address)
    const place = await button(page, control).boundingBox()
    await button(page, answer).first().waitFor()
    expect(await button(page, control).boundingBox()).toEqual(place)
  }
  await world.heal()
})

test('a member corrects their document: the club takes the whole of it, or they stay who they were', async () => {
  const page = await world.open('/club-profile')
  await enter(page, 'bruno@example.test', 'arepa de huevo')
  await page.getByText('Por ser socio').waitFor()
  await button(page, /^CE/).click()
  await button(page, 'Guardar').click()
  await page.getByText('Este documento todavía no es de un socio del Club Brisala.').waitFor()
  await page.reload()
  await expect.poll(() => page.getByLabel('Número de documento').inputValue()).toBe('1020304050')
  expect(await button(page, /^CC/).getAttribute('aria-pressed')).toBe('true')

  await page.getByLabel('Nombre', { exact: true }).fill('Bruno Andrés')
  await page.getByLabel('Número de documento').fill('1000000003')
  await button(page, 'Guardar').click()
  await page.getByText('Datos actualizados correctamente').waitFor()
  await page.getByText('Bruno Andrés Muestra').waitFor()
  // Another kind of member: no family here.
  await page.getByText('Socio Esencial').first().waitFor()
  expect(await page.getByText('BENEFICIARIOS').count()).toBe(0)
})

test('a member takes on a challenge, once; a link to one that is over says so', async () => {
  const page = await world.open('/detail-challenge-view/1')
  await enter(page, 'carmen@example.test', 'sancocho trifasico')
  await button(page, 'Participar').dblclick()
  await page.getByText('Todo listo').waitFor()
  await button(page, 'Entendido').click()
  await page.getByRole('link', { name: /Tres desayunos/ }).click()
  await button(page, 'Participar').click()
  await page.getByText('Ya participas en esta misión.').waitFor()
  await button(page, 'Entendido').click()
  await button(page, 'Participar').waitFor()
  await page.goto('/detail-challenge-view/99')
  await page.getByText('No se pudo encontrar la misión solicitada').waitFor()
})

test('sixty benefits in one street are all within reach, also for who hides where they are', async () => {
  const clubStreet = { latitude: 4.711, longitude: -74.072 }
  const page = await world.open('/home-club', { geolocation: clubStreet })
  await enter(page, 'carmen@example.test', 'sancocho trifasico')
  await button(page, /^Cerca de ti/).click()

  // Not now: there is a map all the same, and the question only comes again when it is wished for.
  await button(page, 'Configurar más tarde').click()
  await page.getByText('Activa tu ubicación para ver primero').waitFor()
  const map = page.getByRole('main', { name: 'Beneficios cerca de ti' })
  await map.getByText('© Kovarelo · ciudad inventada').waitFor()
  await page.context().grantPermissions(['geolocation'])
  // The question, which has the same button, is on its way out.
  await expect.poll(() => button(page, 'Activar ubicación').count()).toBe(1)
  await button(page, 'Activar ubicación').click()
  await page.getByRole('img', { name: 'Tu ubicación' }).waitFor()
  const counter = page.getByText(/^\d+ de \d+$/)
  await expect.poll(() => map.getByText('Calle del Club').count()).toBeGreaterThan(0)
  const total = Number((await counter.innerText()).split(' de ')[1])
  for (let seen = 1; seen < total; seen++) {
    await button(page, 'Beneficio siguiente').click()
    await page.getByText(`${seen + 1} de ${total}`).waitFor()
  }
  expect(total).toBeGreaterThanOrEqual(60)
  // By keyboard nobody has to pass all the marks to get on from the map.
  await page.getByRole('region', { name: 'Mapa de los beneficios cerca de ti' }).focus()
  await page.keyboard.press('Tab')
  await page.locator('[aria-label="Volver"]:focus').waitFor({ timeout: 5000 })

  // After a walk.
  await page.context().setGeolocation({ latitude: 4.65, longitude: -74.06 })
  await button(page, 'Volver').click()
  await button(page, /^Cerca de ti/).click()
  await page
    .getByText(/^\d+ m · Calle \d+/)
    .first()
    .waitFor()
  const opened = page.context().waitForEvent('page')
  await button(page, 'Google Maps').first().click()
  expect((await opened).url()).toMatch(/google|about:blank|chrome-error/)
})

test('what ends today is offered nowhere tomorrow, also while the club is down', async () => {
  const page = await world.open('about:blank')
  const today = new Date().toLocaleDateString('sv')
  await page.route('**/v1/Benefits/**', async (route) => {
    const response = await route.fetch()
    const body = (await response.text()).replaceAll(/"fechafinal":"[^T]*/g, `"fechafinal":"${today}`)
    await route.fulfill({ response, body })
  })
  await page.clock.install()
  await page.goto('/detail-benefit-view/101')
  await button(page, 'Ingresar').click()
  await enter(page, 'carmen@example.test', 'sancocho trifasico')
  await button(page, 'Ver código de descuento').click()
  await page.getByText('Código de descuento', { exact: true }).waitFor()

  await world.fault({ path: '/club', status: 503 })
  await page.clock.fastForward('24:00:00')
  await button(page, 'Ver otros beneficios').click()
  await page.getByText('No pudimos cargar los beneficios').waitFor()
  expect(await page.locator('a[href^="/detail-benefit-view"]').count()).toBe(0)
  await world.heal()
})
