import { observable, observableRef, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import {
  createMenuItem,
  electionsAlias,
  expressItem,
  type MenuItem,
  ownEntries,
} from '@/features/menu/model/MenuItem'
import { SectionLinks } from '@/features/menu/SectionLinks'
import { HomeLinks } from './HomeLinks'
import { HomeTabs } from './HomeTabs'
import { HomeVisits } from './HomeVisits'
import { homeTasks, isHome } from './homeTasks'

const sports = createMenuItem({ title: 'Deportes', alias: 'deportes', id: 2, orderIndex: 3 })
const fullMenu = [...ownEntries, sports]
/** In the newsroom's menu, but not in the reader's strip. */
const hidden = createMenuItem({ title: 'Economía', alias: 'economia', id: 3, orderIndex: 4 })

/** A reader on the front page, with everything that they cause written down in order. */
function home(location = '/home', menuItems: readonly MenuItem[] = fullMenu) {
  const heard: string[] = []
  const say = (text: string) => void heard.push(text)
  const menu = observable(
    {
      menuItems: [...menuItems],
      sourceMenu: [...menuItems, hidden],
      isLoading: menuItems.length === 0,
      selectedMenuItem: undefined as MenuItem | undefined,
      selectSection(item: MenuItem) {
        runInAction(() => {
          menu.selectedMenuItem = item
        })
      },
    },
    { menuItems: observableRef, selectedMenuItem: observableRef, selectSection: false },
  )
  const router = observable({
    location,
    get stack() {
      // The club has a stack of its own; an article lies over the home.
      return [{ route: { name: this.location === '/home-club' ? 'home-club' : 'home' } }]
    },
    go: (place: string) => {
      if (isHome(place)) router.location = place
      else say(`go ${place}`)
    },
    back: () => {
      router.location = '/home'
    },
    push: (place: string) => say(`push ${place}`),
    pushNamed: (name: string) => say(`push ${name}`),
    replace: (place: string) => {
      router.location = place
    },
  })
  const boards = {
    lastUpdate: undefined as number | undefined,
    isLoading: false,
    ensureLoaded: async () => say('load'),
    forceRefreshBoards: async () => say('refresh'),
  }
  const reader = { id: undefined as string | undefined }
  const run = homeTasks({
    reporter: { recordError: async () => {}, logDiagnosticEvent: () => {} },
    location: () => router.location,
  })
  const analytics = {
    logScreenView: (name: string) => say(`view ${name}`),
    logPageView: (url: string) => say(`page ${url}`),
  }
  const warmUpSection = ({ alias }: MenuItem) => say(`warm up ${alias}`)
  const menuAnalytics = { logMenuEvent: (title: string) => say(`menu ${title}`) }
  const tabs = new HomeTabs({ menu, menuAnalytics, warmUpSection, router })
  const sections = new SectionLinks({
    menu,
    router: router as never,
    site: {
      siteDomain: 'kovarelo.example',
      origin: 'https://kovarelo.example',
      tvSiteHost: '',
      clubDomain: '',
    },
    webPageOf: () => '',
    locationOfPage: () => undefined,
    defaultMenu: () => [],
    openOutside: (address) => say(`outside ${address}`),
  })
  const visits = new HomeVisits({
    boards,
    indicators: { value: undefined, ask: async () => say('indicators') },
    links: new HomeLinks(menu, router as never, sections),
    tabs,
    run,
    router: router as never,
    analytics,
    siteUrl: '/',
    happenings: { tell: async () => {} },
    reader: () => reader.id,
  })
  const end = visits.start()
  return {
    menu,
    reader,
    boards,
    tabs,
    end,
    location: () => router.location,
    renew: visits.renew,
    started: heard.splice(0),
    heard: () => heard.splice(0),
    move: (to: string) =>
      runInAction(() => {
        router.location = to
      }),
    bringMenu: (items: readonly MenuItem[] = fullMenu) =>
      runInAction(() => {
        menu.menuItems = [...items]
        menu.isLoading = false
      }),
  }
}

test('the front page starts with the news', () => {
  expect(home().started).toEqual(['load', 'indicators', 'menu Hoy', 'view Home', 'page /'])
})

test('who comes for one article has not seen the front page before they go there, and each reader sees it once', () => {
  const { started, reader, tabs, move, heard } = home('/home/article-detail/7')
  expect(started).not.toContain('view Home')
  const visit = () => {
    move('/home')
    move('/home/article-detail/7')
    return heard()
  }
  expect([visit(), visit()]).toEqual([['view Home', 'page /'], []])
  reader.id = 'ana'
  expect([visit(), visit()]).toEqual([['view Home', 'page /'], []])
  // From another page to the front page, after a section was the last to be seen.
  move('/home?section=deportes')
  move('/login')
  heard()
  tabs.select(0)
  expect(heard()).not.toContain('view Home')
  move('/home')
  expect(heard().filter((line) => line === 'view Home')).toHaveLength(1)
})

test('whoever comes back from another place of the bars is counted anew, with their own news as well', () => {
  const { reader, tabs, move, heard } = home()
  const views = () => heard().filter((line) => line.startsWith('view'))
  const look = () => {
    tabs.select(1)
    tabs.select(0)
    return views()
  }
  expect([look(), look()]).toEqual([['view My_News', 'view Home'], ['view Home']])
  move('/home-club')
  move('/home')
  expect([views(), look()]).toEqual([['view Home'], ['view My_News', 'view Home']])
  reader.id = 'ana'
  expect(look()).toEqual(['view My_News', 'view Home'])
})

test('whoever is there again gets what is missing or a newer edition, but only of what they see', () => {
  const { renew, boards, tabs, heard } = home()
  const comeBack = () => {
    renew()
    return heard()
  }
  expect(comeBack()).toEqual(['load'])
  boards.lastUpdate = 1
  expect(comeBack()).toEqual(['refresh'])
  boards.isLoading = true
  expect(comeBack()).toEqual([])
  boards.isLoading = false
  tabs.select(2)
  heard()
  expect(comeBack()).toEqual([])
})

test('a link to a section waits for the menu, unless the reader has gone on', () => {
  const waiting = home('/home?section=deportes', [])
  expect(waiting.tabs.currentIndex).toBe(0)
  waiting.bringMenu()
  expect(waiting.tabs.currentIndex).toBe(2)

  const gone = home('/home?section=deportes', [])
  gone.move('/home')
  gone.bringMenu()
  expect(gone.tabs.currentIndex).toBe(0)
})

test('a link to the short news waits for the published settings, which may come after the menu', () => {
  const { tabs, bringMenu } = home('/home?section=en-3-minutos', [])
  bringMenu()
  expect(tabs.currentIndex).toBe(0)
  bringMenu([fullMenu[0]!, expressItem, ...fullMenu.slice(1)])
  expect(tabs.currentIndex).toBe(1)
})

test('the address names the tab: going back leads to the one that was left, a link to its own', () => {
  const { move, tabs, location } = home('/home?section=deportes')
  tabs.select(1)
  const left = location()
  expect(left).toBe('/home?section=misnoticias')
  move('/home/article-detail/7')
  move(left)
  expect(tabs.currentIndex).toBe(1)
  move('/home?section=deportes')
  expect(tabs.currentIndex).toBe(2)
  move('/home')
  expect(tabs.currentIndex).toBe(0)
})

test.each([
  ['/home?openPersonalization=true', 'go /personalization-menu'],
  ['/home?section=opinion', 'push opinion-view'],
  [`/home?section=${electionsAlias}`, `push /subsection-news?section=${encodeURIComponent(electionsAlias)}`],
  ['/home?section=economia', 'push /subsection-news?section=economia'],
])('%s without an entry in the strip leads on: %s', (link, expected) => {
  const { started, location } = home(link)
  expect(started).toContain(expected)
  expect(location()).toBe('/home')
})

test('two entries with the same number are not taken for each other', () => {
  const { tabs, heard } = home()
  tabs.select(2)
  expect([tabs.currentIndex, heard()]).toEqual([2, ['menu Deportes', 'warm up deportes']])
  tabs.select(1)
  expect([tabs.currentIndex, heard()]).toEqual([1, ['menu Mis Noticias', 'view My_News']])
  tabs.select(0)
  expect(heard()).toEqual(['menu Hoy', 'view Home', 'page /'])
})

test.each([
  ['Mundo', 'Mundo', '/home?section=Mundo'],
  ['Horóscopo', '', '/home?section=Hor%C3%B3scopo'],
])('the tab "%s" with the alias "%s" is found again by %s', (title, alias, address) => {
  const entry = createMenuItem({ title, alias, id: 4, orderIndex: 4 })
  const { tabs, location, move, heard } = home('/home', [...fullMenu, entry])
  tabs.select(3)
  const left = location()
  expect([tabs.currentIndex, left]).toEqual([3, address])
  expect(heard()[0]).toBe(`menu ${title}`)
  move('/home/article-detail/7')
  move(left)
  expect(tabs.currentIndex).toBe(3)
})

test('who signs out has not chosen the front page', () => {
  const { menu, tabs, move, heard } = home()
  tabs.select(2)
  move('/home-profile')
  heard()
  runInAction(() => {
    menu.selectedMenuItem = undefined
  })
  expect([tabs.currentIndex, heard()]).toEqual([0, []])
})

test('after its end the front page hears nothing', () => {
  const { end, move, heard } = home()
  end()
  move('/playlist')
  move('/home')
  expect(heard()).toEqual([])
})
