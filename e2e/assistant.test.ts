import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { tabletSideways, World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function enter(page: Page, email = 'ana@example.test', password = 'cafe con pan') {
  await button(page, 'Regístrate o inicia sesión').click()
  await page.getByLabel('Email').fill(email)
  await button(page, 'Continuar con email').click()
  await page.getByLabel('Contraseña', { exact: true }).fill(password)
  await button(page, 'Continuar').click()
}

async function ask(page: Page, question: string) {
  await page.getByRole('textbox', { name: 'Tu pregunta' }).fill(question)
  await button(page, 'Enviar pregunta').click()
}

test('a reader asks three questions that follow from each other, reads a source and finds all of it again', async () => {
  const page = await world.open('/chatbot')
  const talks = new Set<string>()
  page.on('request', (request) => {
    if (request.url().includes('/api/chat')) talks.add(request.postDataJSON().UserSession)
  })
  await enter(page)
  await page.getByText(/^Con el envío de tus consultas/).waitFor()
  await button(page, 'Aceptar').click()
  await button(page, '¿Cómo va el precio del dólar?').click()
  await page.getByText(/^El dólar se negoció/).waitFor()
  await ask(page, '¿Y qué pasa con las remesas?')
  await page.getByText(/^Los colombianos en el exterior enviaron/).waitFor()
  await ask(page, 'Cuéntame más')
  const sources = page.getByRole('link', { name: /^El dólar baja de 3.900 pesos/ })
  await expect.poll(() => sources.count()).toBe(3)
  expect(talks.size).toBe(1)

  // Over the conversation, and back to the same line of it.
  await sources.nth(1).scrollIntoViewIfNeeded()
  const place = () => sources.nth(1).evaluate((card) => Math.round(card.getBoundingClientRect().top))
  const before = await place()
  await sources.nth(1).click()
  await page.waitForURL(/article-detail\/\d+$/)
  await page.getByRole('heading', { name: 'El dólar baja de 3.900 pesos' }).first().waitFor()
  await page.goBack()
  await page.waitForURL(/chatbot\/response$/)
  await expect.poll(place).toBe(before)

  await button(page, 'Historial de consultas').click()
  await page.getByRole('link', { name: /^¿Y qué pasa con las remesas\?/ }).waitFor()
  await button(page, 'Eliminar consulta: Cuéntame más').click()
  await expect.poll(() => page.getByText('Cuéntame más').filter({ visible: true }).count()).toBe(0)
  await page.reload()
  await page.getByRole('link', { name: /^¿Y qué pasa con las remesas\?/ }).waitFor()
  expect(await page.getByText('Cuéntame más').filter({ visible: true }).count()).toBe(0)

  // Whoever comes back is in their conversation at once: before the last question's place nothing else is seen.
  await page.goto(`${world.origin}/chatbot`)
  await page.waitForURL(/chatbot\/response$/)
  await page.getByText(/^Los colombianos en el exterior enviaron/).waitFor()
  await button(page, 'Volver').click()
  const entrance = button(page, 'Pregúntale a Kovarelo')
  await entrance.waitFor()
  const seen = page.evaluate(placesOfLastQuestion)
  await entrance.click()
  expect(await seen).toHaveLength(1)
})

/** Wherever the reader sees it in the pictures that the browser draws, until it has been there for a while. */
function placesOfLastQuestion(): Promise<number[]> {
  const places: number[] = []
  let count = 0
  return new Promise((resolve) => {
    const look = () => {
      const asked = [...document.querySelectorAll('[role=heading],h1,h2,h3')].findLast(
        (each) => each.textContent === '¿Y qué pasa con las remesas?',
      )
      if (asked?.checkVisibility({ opacityProperty: true })) {
        const place = Math.round(asked.getBoundingClientRect().top)
        if (!places.includes(place)) places.push(place)
        count++
      }
      if (count < 40) requestAnimationFrame(look)
      else resolve(places)
    }
    look()
  })
}

test('of what it does not know the newspaper says so, and nothing of it is kept', async () => {
  const page = await world.open('/chatbot')
  await enter(page)
  await button(page, 'Aceptar').click()
  await ask(page, 'receta de lasaña')
  await page.getByText('¡Ups!').waitFor()
  await button(page, 'Cerrar').click()
  await page.getByText(/^No encontramos información sobre esto/).waitFor()
  await button(page, 'Historial de consultas').click()
  await page.getByText('No tienes consultas en tu historial').waitFor()
})

test('a question without a network can be asked again; an answer that takes long is there when the reader returns', async () => {
  const page = await world.open('/chatbot')
  await enter(page)
  await button(page, 'Aceptar').click()
  await world.control('PUT', 'offline')
  await ask(page, '¿Cómo va el precio del dólar?')
  await page.getByText('Error técnico').waitFor()
  await world.control('DELETE', 'offline')
  await world.fault({ path: '/api/chat', delayMs: 40_000, times: 1 })
  await button(page, 'Reintentar').click()
  await page.getByText(/^Seguimos buscando. Puedes salir/).waitFor()
  await button(page, 'Volver').click()
  await page.waitForURL(/home$/)
  await button(page, 'Pregúntale a Kovarelo').click()
  await page.waitForURL(/chatbot\/response$/)
  await page.getByText(/^Seguimos buscando. Puedes salir/).waitFor()
  // Another question waits in the field until there is an answer to the first.
  await page.goBack()
  await button(page, '¿Cuánta agua hay en los embalses?').click()
  const field = page.getByRole('textbox', { name: 'Tu pregunta' })
  await expect.poll(() => field.inputValue()).toBe('¿Cuánta agua hay en los embalses?')
  await page.getByText(/^El dólar se negoció/).waitFor()
  await button(page, 'Enviar pregunta').click()
  await page.getByText(/^Tres semanas de lluvia/).waitFor()
  await world.heal()
})

test('whoever reads a source stays there when their conversation ends elsewhere', async () => {
  const page = await world.open('/home')
  await button(page, 'Pregúntale a Kovarelo').click()
  await enter(page)
  await button(page, 'Aceptar').click()
  await ask(page, '¿Cómo va el precio del dólar?')
  await button(page, 'Historial de consultas').click()
  await page.getByRole('link', { name: /^¿Cómo va el precio del dólar/ }).click()
  // The arrow leads out of the assistant, whatever was looked at in it.
  await page.waitForURL(/chatbot\/response$/)
  await button(page, 'Volver').click()
  await page.waitForURL(/home$/)

  await button(page, 'Pregúntale a Kovarelo').click()
  await page.getByRole('link', { name: /^El dólar baja de 3.900 pesos/ }).click()
  await page.getByRole('heading', { name: 'El dólar baja de 3.900 pesos' }).first().waitFor()
  const other = await page.context().newPage()
  await other.goto('/home-profile')
  await button(other, 'Cerrar sesión').click()
  await button(other, 'Ingresar').waitFor()
  await page.waitForTimeout(1_000)
  expect(page.url()).toMatch(/article-detail\/\d+$/)
  await page.goBack()
  await page.waitForURL(/chatbot$/)
  await page.getByText('Sugerencias:').waitFor()
})

test('two readers of one device never see what the other has asked', async () => {
  const page = await world.open('/chatbot')
  await enter(page)
  await button(page, 'Aceptar').click()
  await ask(page, '¿Cuánta agua hay en los embalses?')
  await page.getByText(/^Tres semanas de lluvia/).waitFor()
  await page.goto(`${world.origin}/home-profile`)
  await button(page, 'Cerrar sesión').click()
  await button(page, 'Ingresar').waitFor()
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).join()))
    .not.toContain('chatbot_history')

  await page.goto(`${world.origin}/chatbot`)
  await enter(page, 'bruno@example.test', 'arepa de huevo')
  await button(page, 'Aceptar').click()
  await ask(page, 'Cuéntame más')
  // Without the first reader's questions there is nothing to tell more of.
  await page.getByText('¡Ups!').waitFor()
  await button(page, 'Cerrar').click()
  expect(
    await page
      .getByText(/embalses/)
      .filter({ visible: true })
      .count(),
  ).toBe(0)
})

test('who comes back after their session has ended gets an answer at once; somebody else accepts the terms first', async () => {
  const page = await world.open('/chatbot')
  await enter(page)
  await button(page, 'Aceptar').click()
  for (const [email, password, next] of [
    ['ana@example.test', 'cafe con pan', /^Tres semanas de lluvia/],
    ['bruno@example.test', 'arepa de huevo', /^Con el envío de tus consultas/],
  ] as const) {
    // Not without its cookie: an answer under way could give it back. Nor for what else is still asked for: the reader
    // would be told before they ask.
    for (const path of ['/session/api/chat', '/session/auth/v2/verifyjwt'])
      await world.fault({ path, status: 401 })
    await ask(page, 'Cuéntame más')
    await page.getByText('Tu sesión terminó. Ingresa de nuevo.').waitFor()
    await world.heal()
    await button(page, '¿Cuánta agua hay en los embalses?').click()
    await enter(page, email, password)
    await page.getByText(next).waitFor()
  }
})

test('the button waits at the edge of the page, stays where the reader puts it, and leads to the assistant', async () => {
  const page = await world.open('/opinion')
  const entrance = button(page, 'Pregúntale a Kovarelo')
  const seen = async () => {
    const { x, y } = (await entrance.boundingBox())!
    return { left: Math.round(x), top: Math.round(y) }
  }
  await entrance.waitFor()
  const { width, height } = page.viewportSize()!
  // Little more than the margin of the page lies under it.
  for (const size of [tabletSideways, { width, height }]) {
    await page.setViewportSize(size)
    await expect.poll(async () => size.width - (await seen()).left).toBeLessThan(40)
  }
  const { left, top } = await seen()
  await page.mouse.move(left + 10, top + 20)
  await page.mouse.down()
  // Quicker than the browser tells of it.
  await page.mouse.move(80, height - 260)
  await page.mouse.up()
  await expect.poll(async () => (await seen()).left).toBeLessThan(20)
  expect(page.url()).toMatch(/opinion$/)
  const chosen = (await seen()).top
  await page.reload()
  await entrance.waitFor()
  await expect.poll(async () => (await seen()).top).toBe(chosen)
  await entrance.click()
  await page.waitForURL(/chatbot$/)
  await entrance.waitFor({ state: 'hidden' })
})

test('a browser that understands speech writes what the reader says', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() => {
    class Recognition {
      onresult = (_: object) => {}
      onend = () => {}
      start() {
        setTimeout(() => {
          this.onresult({
            results: [[{ transcript: '¿Cuánta agua hay ' }], [{ transcript: 'en los embalses?' }]],
          })
          this.onend()
        }, 300)
      }
      stop() {}
      abort() {}
    }
    Object.assign(window, { SpeechRecognition: Recognition })
  })
  await page.goto(`${world.origin}/chatbot`)
  await enter(page)
  await button(page, 'Aceptar').click()
  await button(page, 'Preguntar con la voz').click()
  const field = page.getByRole('textbox', { name: 'Tu pregunta' })
  await expect.poll(() => field.inputValue()).toBe('¿Cuánta agua hay en los embalses?')
  await button(page, 'Enviar pregunta').click()
  await page.getByText(/^Tres semanas de lluvia/).waitFor()
})

test('a browser that understands none has no button for it', async () => {
  const page = await world.open('about:blank')
  await page.addInitScript(() => {
    Object.assign(window, { SpeechRecognition: undefined, webkitSpeechRecognition: undefined })
  })
  await page.goto(`${world.origin}/chatbot`)
  await button(page, 'Enviar pregunta').waitFor()
  expect(await button(page, 'Preguntar con la voz').count()).toBe(0)
})
