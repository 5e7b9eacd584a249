import type { Page } from 'playwright-core'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { locationOf } from '@/navigation/location'
import type { Route } from '@/navigation/routes'

export async function signIn(page: Page) {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await page.goto('/login')
  await page.getByRole('textbox', { name: 'Email', exact: true }).fill('carmen@example.test')
  await press('Continuar con email')
  await page.getByRole('textbox', { name: 'Contraseña', exact: true }).fill('sancocho trifasico')
  await press('Continuar')
  await page.waitForURL((url) => !/login|set-password/.test(url.pathname))
}

/** With something of the newspaper's in its address, where it has a place for that. */
function addressOf({ name, needsExtra }: Route, origin: string): string {
  const query = typeof needsExtra === 'string' ? { [needsExtra]: 'economia' } : {}
  const ids = { idArticle: 3599998, idBenefit: 101, challengeId: 1, url: `${origin}/especiales` }
  return locationOf(name, ids, query)
}

/** Screens that go on with what was written, or touched, on the one before. */
async function comeWithExtra(page: Page, { path, isAccount }: Route, origin: string) {
  await page.goto(isAccount ? '/login?diagnostics' : '/menu-sections?diagnostics')
  await page.waitForFunction('window.kovarelo')
  const extra = isAccount ? 'ana@example.test' : { videos: await films(origin), startIndex: 1 }
  await page.evaluate(`kovarelo.router.push('${path}', ${JSON.stringify(extra)})`)
}

async function films(origin: string) {
  const feed = await (await fetch(`${origin}/servicios/feeds/videos-verticales`)).json()
  return feed.data.items.map(articleFromJson)
}

/** Any screen of the app, as a reader would find it. */
export async function openRoute(page: Page, route: Route, origin: string) {
  if (route.needsExtra === true) await comeWithExtra(page, route, origin)
  else await page.goto(addressOf(route, origin))
}
