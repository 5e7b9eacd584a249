import { expect, test } from 'vitest'
import { AnalyticsService, type EventParameters } from '@/core/analytics/AnalyticsService'
import { locationOfPage } from '@/navigation/arrival/locationOfPage'
import { placeOf } from '@/navigation/location'
import { tabAccessibilityText } from './frame/bottomTabs'
import { MenuAnalytics } from './MenuAnalytics'
import { buildDefaultMenu } from './model/defaultMenu'
import { createMenuItem, electionsAlias } from './model/MenuItem'
import { menuFromJson } from './model/menuFromJson'
import { stripOf, visibleItemsOf } from './model/strip'
import { applySnapshot } from './model/stripSnapshot'
import { selectedTabForLocation } from './model/tabs'
import { SectionLinks, sectionOfPage } from './SectionLinks'
import { followSwipe, rectAt, scrollToShow, tabRects } from './strip/stripGeometry'

test.each([
  ['/home', 0, true, true],
  ['/home-express', 1, false, true],
  ['/home-club', 2, false, true],
  ['/home-interactive-map', 3, false, true],
  ['/home-profile', 4, true, true],
  ['/anonymous-user', 4, false, true],
  ['/menu-sections', 5, true, true],
  ['/home/article-detail/5', 0, true, false],
])('%s belongs to tab %i, with header %s and bottom bar %s', (location, tab, hasHeader, hasFooter) => {
  expect(selectedTabForLocation(location, true)).toBe(tab)
  expect(placeOf(location)?.route).toMatchObject({ hasHeader, hasFooter })
})

test('the elections of the front page belong to the map, while there is one', () => {
  const location = `/home?section=${encodeURIComponent(electionsAlias)}`
  expect(selectedTabForLocation(location, true)).toBe(3)
  expect(selectedTabForLocation(location, false)).toBe(0)
})

test("pages that have only a title stay in the strip behind the reader's own order", () => {
  const strip = ['Horóscopo', 'Edictos', 'Salud'].map((title, id) =>
    createMenuItem({ title, alias: title === 'Salud' ? 'salud' : '', id, orderIndex: id }),
  )
  const items = [{ alias: 'salud', position: 1, selected: true }]
  const titles = applySnapshot(strip, { schema_version: 1, items }).map(({ title }) => title)
  expect(titles).toEqual(['Salud', 'Horóscopo', 'Edictos'])
})

test('a section that the newsroom names twice stands in the strip once', () => {
  const menu = menuFromJson({
    data: [
      { name: 'Salud', alias: 'salud' },
      { name: 'Vida', alias: 'vida' },
      { name: 'Vacunas', alias: 'Salud' },
      { name: 'Hoy', alias: 'hoy' },
    ],
  })
  expect(stripOf(menu).map(({ title }) => title)).toEqual(['Hoy', 'Mis Noticias', 'Salud', 'Vida'])
})

test('a tab reads as one line', () => {
  expect(tabAccessibilityText('Kovarelo\n  Brisala', false)).toBe('Doble toque para ir a Kovarelo Brisala')
  expect(tabAccessibilityText('Portada', true)).toBe('Actualmente en Portada')
})

const source = buildDefaultMenu({
  blogsUrl: 'https://blogs.example/blogs',
  magazine: { name: 'Revista', alias: 'revista' },
})
const site = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}

function openLinks() {
  const steps: string[] = []
  const policies: unknown[] = []
  const push = (place: string, extra?: unknown) => {
    steps.push(place)
    policies.push(Object(extra).backPolicy)
  }
  const links = new SectionLinks({
    menu: {
      menuItems: visibleItemsOf(stripOf(source), { isOrderCustomized: false, hasExpress: false }),
      sourceMenu: source,
      selectSection: ({ alias }) => void steps.push(`select ${alias}`),
    },
    router: { go: (place) => void steps.push(`go ${place}`), push },
    site,
    webPageOf: ({ title }) => (title === 'Caricaturas' ? `${site.origin}/opinion/caricaturas?webview` : ''),
    defaultMenu: () => source,
    locationOfPage: (url) =>
      locationOfPage(url, { site, isExpressSection: () => false, sectionLocation: () => undefined }),
    openOutside: (address) => void steps.push(`outside ${address}`),
  })
  return { links, steps, policies }
}

/** What happens in the app when a link to the site is followed. */
function follow(link: string) {
  const { links, steps } = openLinks()
  return { isKnown: links.openLink(link), steps, location: links.locationOfEntry(link) }
}

const page = (path: string) => `/render-web-view/${encodeURIComponent(site.origin + path)}`

test.each([
  ['https://www.kovarelo.example/Economia/', ['select economia', 'go /home?section=economia']],
  ['economia', ['select economia', 'go /home?section=economia']],
  ['/section/economia', ['select economia', 'go /home?section=economia']],
  ['/economia/empresas?x=1', ['/subsection-news?section=economia%2Fempresas']],
  ['/opinion/caricaturas', [page('/opinion/caricaturas?webview')]],
  ['/opinion/caricaturas?autor=gil#hoy', [page('/opinion/caricaturas?autor=gil&webview#hoy')]],
  ['/especiales', [page('/especiales')]],
  ['/especiales?tema=agua', [page('/especiales?tema=agua')]],
  ['/blogs', ['outside https://blogs.example/blogs']],
  ['https://other.example/economia', []],
  ['https://www.kovarelo.example/', []],
  ['', []],
])('the link "%s" leads where the entry of the menu leads', (link, steps) => {
  expect(follow(link)).toMatchObject({ isKnown: steps.length > 0, steps })
})

test('a link in an article leaves the article below, and the way back leads there', () => {
  const { links, steps, policies } = openLinks()
  links.openLink('/economia', true)
  links.openLink('/opinion/caricaturas', true)
  links.openLink('/misnoticias', true)
  expect(steps).toEqual([
    '/subsection-news?section=economia',
    page('/opinion/caricaturas?webview'),
    'select misnoticias',
    'go /home?section=misnoticias',
  ])
  // From a card and from the menu it leads home.
  links.openLink('/opinion/caricaturas')
  expect(policies).toEqual([undefined, undefined, 'home'])
})

test.each([
  ['/economia', '/home?section=economia'],
  ['/economia/empresas', '/subsection-news?section=economia%2Fempresas'],
  ['/especiales', page('/especiales')],
])('the page %s of the site has its place in the app', (path, location) => {
  expect(follow(site.origin + path).location).toBe(location)
})

test.each([
  ['playlist', '/playlist'],
  ['chatbot', '/chatbot'],
  ['https://www.kovarelo.example/club-perfil', '/club-profile'],
  ['buscar', '/home/search-home-view'],
])('the entry "%s" of the menu opens what the same link opens elsewhere', (alias, location) => {
  const { links, steps } = openLinks()
  links.openEntry({ ...source[0]!, alias, isSection: false })
  expect(steps).toEqual([location])
})

test('an entry that is only a title leads to the page of the site that it names, a mere heading nowhere', () => {
  const { links, steps } = openLinks()
  const entry = (title: string) => ({ ...source[0]!, title, alias: '' })
  expect(links.addressOf(entry('Caricaturas'))).toBe(`${site.origin}/opinion/caricaturas?webview`)
  expect(links.addressOf(entry('Nuestros Portales'))).toBe('/')
  links.openEntry(entry('Caricaturas'))
  expect(steps).toEqual([page('/opinion/caricaturas?webview')])
})

test('a section page finds its section from its address after a reload', () => {
  const page = { query: { section: 'economia/empresas' } }
  expect(sectionOfPage(page, { sourceMenu: source })?.title).toBe('Empresas')
  expect(sectionOfPage({ query: { section: 'nada' } }, { sourceMenu: source })).toBeUndefined()
})

test.each([
  [[], 'invalid_menu_payload'],
  [{ data: 'x' }, 'invalid_menu_data'],
  [{ data: [] }, 'empty_menu_payload'],
  [{ data: ['x', 3] }, 'empty_menu_sections_after_mapping'],
])('the menu %o is of no use: %s', (json, reason) => {
  expect(() => menuFromJson(json)).toThrow(reason)
})

test('damaged entries are passed over, broken accents mended', () => {
  const [, , item] = menuFromJson({
    data: [
      'x',
      {
        name: 'EconomÃ\u00ada',
        alias: 'economia',
        type: ' Section ',
        options: [{ name: 'Grupo', alias: ' ' }],
      },
    ],
  })
  expect(item).toMatchObject({ title: 'Economía', id: 3, isSection: true, subMenu: [] })
})

test('the underline is as far between two tabs as the finger', () => {
  const rects = tabRects([64, 84, 104], 12)
  expect(rects).toEqual([
    { left: 12, width: 40 },
    { left: 76, width: 60 },
    { left: 160, width: 80 },
  ])
  expect(rectAt(1.4, rects)).toEqual({ left: 76 + 84 * 0.4, width: 68 })
  expect(rectAt(9, rects)).toEqual(rects[2])
  expect(rectAt(0, [])).toBeUndefined()
})

test.each([
  [{ left: 24, width: 100 }, 0, undefined],
  [{ left: 20, width: 100 }, 0, undefined],
  [{ left: 500, width: 100 }, 0, 400],
  [{ left: 960, width: 40 }, 0, 700],
  [{ left: 100, width: 40 }, 400, 0],
])('a tab at %o in a strip scrolled to %i scrolls it to %s', (rect, offset, target) => {
  expect(scrollToShow(rect, { offset, viewport: 300, content: 1_000 })).toBe(target)
})

test('the strip arrives with the finger, also past a tab, and never jumps', () => {
  const rects = tabRects(
    Array.from({ length: 10 }, () => 100),
    12,
  )
  const view = { viewport: 300, content: 1_000 }
  let rest = { index: 2, offset: 0 }
  let offset = 0
  for (let position = 2; position <= 5; position += 0.05) {
    const next = followSwipe(position, rects, rest, view)
    expect(Math.abs(next.offset - offset)).toBeLessThan(15)
    ;({ rest, offset } = next)
  }
  expect(offset).toBeGreaterThan(rects[5]!.left + rects[5]!.width - 300)
})

test('the strip going to "Hoy" by itself is no choice of the reader', () => {
  let now = 0
  const told: EventParameters[] = []
  const service = new AnalyticsService()
  service.connect((each) => void (each.kind === 'event' && told.push(each.parameters)))
  const analytics = new MenuAnalytics(service, () => now)
  const sent = () => told.map((values) => `${values.select_menu} ${values.ubication_menu}`)
  analytics.logFooterTap('Portada')
  for (let time = 0; time < 3; time++) analytics.logMenuEvent('Hoy', 'Cintillo APP')
  expect(sent()).toEqual(['Portada Principal APP', 'Hoy Cintillo APP'])
  analytics.logFooterTap('Portada')
  now += 1_001
  analytics.logMenuEvent('Hoy', 'Cintillo APP')
  expect(sent()).toHaveLength(4)
})
