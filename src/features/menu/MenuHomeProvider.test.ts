import { beforeEach, expect, test, vi } from 'vitest'
import { Happenings } from '@/core/happenings/Happenings'
import { KeptMenu } from './data/KeptMenu'
import { StripMemory } from './data/StripMemory'
import { MenuHomeProvider } from './MenuHomeProvider'
import { buildDefaultMenu } from './model/defaultMenu'
import { createMenuItem, electionsAlias, expressItem, type MenuItem } from './model/MenuItem'
import { menuFromJson } from './model/menuFromJson'
import { stripOf } from './model/strip'

const settings = { blogsUrl: 'https://blogs.example', magazine: { name: 'Revista', alias: 'revista' } }
const feedOf = (...names: string[]) =>
  menuFromJson({ data: names.map((name) => ({ name, alias: name.toLowerCase() })) })
const titles = (items: readonly MenuItem[]) => items.map(({ title }) => title)

let stored: Map<string, string>
let keptMenu: string | undefined
let published: MenuItem[] | undefined
let flags: { express: boolean; map: boolean; version: number }
let viewed: string[]
const askFeed = vi.fn(
  async (_: { forceRefresh?: boolean } = {}) => published ?? Promise.reject(new Error('503')),
)
const router = { goNamed: vi.fn(), pushNamed: vi.fn() }

const preferences = {
  isReady: true,
  getBool: (key: string) => (stored.has(key) ? stored.get(key) === 'true' : undefined),
  getText: (key: string) => stored.get(key),
  setBool: async (key: string, value: boolean) => Boolean(stored.set(key, `${value}`)),
  setText: async (key: string, value: string) => Boolean(stored.set(key, value)),
  remove: async (key: string) => void stored.delete(key),
}

function openMenu(lifetime = 0) {
  const happenings = new Happenings()
  happenings.listen({ sectionOpened: ({ title }) => viewed.push(title) })
  return new MenuHomeProvider({
    feed: { menu: askFeed, lifetime },
    memory: new StripMemory(preferences, () => 0),
    kept: new KeptMenu({
      read: () => keptMenu,
      write: (text) => {
        keptMenu = text
      },
    }),
    config: {
      getInt: () => flags.version,
      get isHomeExpressVideoEnabled() {
        return flags.express
      },
      get isElectionsMapBottomNavEnabled() {
        return flags.map
      },
    },
    router,
    defaultMenu: () => buildDefaultMenu(settings),
    happenings,
  })
}

beforeEach(() => {
  stored = new Map()
  keptMenu = undefined
  published = feedOf('Economía', 'Bogotá', 'Salud')
  flags = { express: false, map: true, version: 0 }
  viewed = []
  vi.clearAllMocks()
})

test("the newsroom's menu stands behind our own first entries", async () => {
  const menu = openMenu()
  await menu.ensureLoaded()
  expect(titles(menu.menuItems)).toEqual(['Hoy', 'Mis Noticias', 'Economía', 'Bogotá', 'Salud'])
  expect(titles(menu.excludeFixedHomeSections)).toEqual(['Economía', 'Bogotá', 'Salud'])
})

test('without the newsroom the built-in menu stands in; a menu that is there already stays', async () => {
  published = undefined
  const menu = openMenu()
  await menu.loadMenu()
  expect(menu.sourceMenu).toHaveLength(25)
  expect(new Set(menu.sourceMenu.map(({ id }) => id)).size).toBe(25)
  expect(titles(menu.menuItems).slice(0, 4)).toEqual(['Hoy', 'Mis Noticias', 'Economía', 'Política'])
  published = feedOf('Salud')
  await menu.loadMenu()
  published = undefined
  await menu.loadMenu({ forceRefresh: true })
  expect(titles(menu.menuItems)).toEqual(['Hoy', 'Mis Noticias', 'Salud'])
})

test.each([
  ['the last menu', () => openMenu().loadMenu(), ['Hoy', 'Mis Noticias', 'Economía']],
  [
    'the built-in one',
    () => {
      keptMenu = '[{"title":"Roto"}]'
    },
    ['Hoy', 'Mis Noticias', 'Economía'],
  ],
])('%s is there at once while the newsroom is silent', async (name, prepare, expected) => {
  await prepare()
  const menu = openMenu()
  void menu.loadMenu()
  expect([menu.isLoading, titles(menu.menuItems).slice(0, 3)]).toEqual([true, expected])
  expect(menu.sourceMenu).toHaveLength(name === 'the last menu' ? 5 : 25)
})

test('a newer version of the menu is asked for until it has arrived', async () => {
  flags.version = 3
  published = undefined
  const menu = openMenu(60_000)
  await menu.loadMenu()
  published = feedOf('Salud')
  await menu.loadMenu()
  await menu.loadMenu()
  flags.version = 4
  await menu.loadMenu()
  expect(askFeed.mock.calls.map(([options]) => options?.forceRefresh)).toEqual([true, true, true])
})

test.each([
  ['Últimas Noticias', {}],
  ['KV PLAY', {}],
  ['Otra', { isExternal: true }],
  ['Etiqueta', { isSection: false }],
  ['Grupo', { alias: '', subMenu: [createMenuItem({ title: 'a', alias: 'a', id: 1, orderIndex: 1 })] }],
])('the strip leaves out "%s" with %o', (title, given) => {
  expect(stripOf([createMenuItem({ title, alias: 'x', id: 9, orderIndex: 9, ...given })])).toEqual([])
})

test.each([
  [false, ['Hoy', 'Mis Noticias', 'Elecciones 2026', 'Economía', 'Salud']],
  [true, ['Hoy', 'En 3 minutos', 'Mis Noticias', 'Elecciones 2026', 'Economía', 'Salud']],
])('with the express entry %s the elections stand behind our own entries', async (express, expected) => {
  flags.express = express
  published = menuFromJson({
    data: [
      { name: 'Economía', alias: 'economia' },
      { name: 'Salud', alias: 'salud' },
      { name: '🇨🇴 ', alias: electionsAlias },
    ],
  })
  const menu = openMenu()
  await menu.loadMenu()
  expect(titles(menu.menuItems)).toEqual(expected)
  stored.set('cintillo_order_customized_v1', 'true')
  await menu.loadMenu()
  expect(titles(menu.menuItems).at(-1)).toBe('Elecciones 2026')
})

const snapshot = (items: [alias: string, position: number, selected: boolean][], schema_version = 1) =>
  JSON.stringify({
    schema_version,
    items: items.map(([alias, position, selected]) => ({ alias, position, selected })),
  })

test.each([
  [
    'an order of their own',
    snapshot([
      ['salud', 1, true],
      ['bogotá', 2, true],
      ['economía', 3, false],
    ]),
    ['Salud', 'Bogotá'],
  ],
  [
    'two at the same place',
    snapshot([
      ['salud', 1, true],
      ['bogotá', 1, true],
      ['economía', 2, true],
    ]),
    ['Salud', 'Bogotá', 'Economía'],
  ],
  [
    'a section that is new since',
    snapshot([
      ['salud', 1, true],
      ['economía', 2, false],
    ]),
    ['Salud', 'Bogotá'],
  ],
  ['a later version', snapshot([['salud', 1, true]], 2), ['Economía', 'Bogotá', 'Salud']],
  ['nothing chosen', snapshot([]), ['Economía', 'Bogotá', 'Salud']],
  ['damage', '{"items":', ['Economía', 'Bogotá', 'Salud']],
])('readers find their strip again: %s', async (_, text, expected) => {
  stored.set('cintillo_personalization_v1', text)
  const menu = openMenu()
  await menu.loadMenu()
  expect(titles(menu.menuItems)).toEqual(['Hoy', 'Mis Noticias', ...expected])
})

test("the reader's order is kept for the next visit, and forgotten once it is the newsroom's again", async () => {
  const menu = openMenu()
  await menu.loadMenu()
  const [today, mine, economy, bogota, health] = menu.items
  await menu.applyPersonalization([
    today!,
    mine!,
    health!,
    economy!,
    { ...bogota!, isSelectedForPersonalization: false },
  ])
  const next = openMenu()
  await next.loadMenu()
  expect(titles(next.menuItems)).toEqual(['Hoy', 'Mis Noticias', 'Salud', 'Economía'])
  expect(next.isOrderCustomized).toBe(true)
  // In a second tab of the browser; the first one hears of it.
  await next.applyPersonalization([today!, mine!, economy!, bogota!, health!])
  expect(stored.size).toBe(0)
  menu.recallOrder()
  expect(titles(menu.menuItems)).toEqual(['Hoy', 'Mis Noticias', 'Economía', 'Bogotá', 'Salud'])
})

test('a page that has only a title can be moved and switched off like any other', async () => {
  published = menuFromJson({
    data: [{ name: 'Horóscopo' }, { name: 'Edictos' }, { name: 'Salud', alias: 'salud' }],
  })
  const menu = openMenu()
  await menu.loadMenu()
  const [today, mine, horoscope, notices, health] = menu.items
  await menu.applyPersonalization([
    today!,
    mine!,
    health!,
    notices!,
    { ...horoscope!, isSelectedForPersonalization: false },
  ])
  const next = openMenu()
  await next.loadMenu()
  expect(titles(next.menuItems)).toEqual(['Hoy', 'Mis Noticias', 'Salud', 'Edictos'])
})

test('entries are told apart by id and alias, and the current one outlives a new menu', async () => {
  const menu = openMenu()
  await menu.loadMenu()
  const economy = menu.menuItems[2]!
  expect(economy.id).toBe(menu.menuItems[1]!.id)
  menu.selectSection(menu.menuItems[1]!)
  menu.selectSection(economy)
  menu.selectSection(economy)
  expect(viewed).toEqual(['Mis Noticias', 'Economía'])
  published = feedOf('Salud', 'Economía')
  await menu.loadMenu()
  expect(menu.selectedMenuItem).toBe(menu.items[3])
  menu.selectSection(expressItem)
  expect(menu.selectedMenuItem).toBe(expressItem)
  published = menuFromJson({ data: [{ name: 'En 3 minutos', alias: 'en-3-minutos' }] })
  await menu.loadMenu()
  expect(menu.selectedMenuItem).toEqual(menu.menuItems[2])
})

test('tabs lead to their places; the games lie on top of where the reader is', async () => {
  const menu = openMenu()
  await menu.loadMenu()
  menu.selectSection(menu.menuItems[3]!)
  menu.onNavigate(0)
  expect(menu.selectedMenuItem?.alias).toBe('hoy')
  menu.onNavigate(3)
  flags.map = false
  menu.onNavigate(3)
  menu.onNavigate(99)
  expect(router.goNamed.mock.calls.flat()).toEqual(['home', 'home-interactive-map', 'home'])
  expect(router.pushNamed.mock.calls.flat()).toEqual(['home-game-view'])
})
