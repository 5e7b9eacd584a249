import { afterAll, beforeAll, expect, test } from 'vitest'
import { World } from './world'

let world: World
beforeAll(async () => {
  world = await World.create()
})
afterAll(() => world.close())

const secret = 'S3CRETO'
const embedded = encodeURIComponent(`https://club.example/entrar?clave=${secret}`)

test.each([
  ['an address with a token', `/home?access_token=${secret}&correo=${secret}@correo.example`],
  ['a page inside the app', `/render-web-view/${embedded}?token=${secret}`],
  ['an address that leads nowhere', `/nada/${embedded}?password=${secret}`],
])('%s leaves none of it in the diagnostics or the console', async (_name, address) => {
  const page = await world.open('about:blank')
  const said: string[] = []
  page.on('console', (message) => said.push(message.text()))
  page.on('pageerror', (error) => said.push(String(error)))
  // Answers that tell a password, one of them cut off in the middle.
  const body = `{"user":"ana","password":"${secret}","data":{"refreshToken":"${secret}`
  await world.fault({ path: '/servicios/feeds/home', body })
  await world.fault({ path: '/files/feeds/indicadores.json', status: 500, body: `${body}"}}` })

  await page.goto(`${address}&diagnostics`)
  await page.waitForFunction('globalThis.kovarelo?.diagnostics.keys.startup_first_route_path')
  await page.waitForFunction("JSON.stringify(kovarelo.diagnostics).includes('api_failure')")
  await page.waitForLoadState('networkidle')
  const noted = await page.evaluate<string>('JSON.stringify([kovarelo.diagnostics, kovarelo.requests.all()])')
  await world.heal()

  expect(noted).toContain('api_failure')
  expect(said.length).toBeGreaterThan(20)
  expect([noted, ...said].filter((text) => text.includes(secret))).toEqual([])
})
