import './stillPage'

import { runInAction } from 'mobx'
import { enableStaticRendering } from 'mobx-react-lite'
import { renderToStaticMarkup } from 'react-dom/server'
import { Dimensions, StyleSheet } from 'react-native'
import { writeDatesForOffset } from '@/core/time/spanishDates'
import { locationOf } from '@/navigation/location'
import type { Drawing } from '@/platform/firstSight/drawingOf'
import { lateIcons } from '@/ui/icons/lateIcons'
import { ThemeScope } from '@/ui/theme'
import { AppRoot } from '../AppRoot'
import { featureScreens } from '../features/featureScreens'
import { hasScreen } from '../screens/renderScreen'
import { Services } from '../services/Services'
import { ServicesScope } from '../services/ServicesScope'

export interface PageWish {
  /** Where the newsroom is that asks. */
  origin: string
  /** The article to draw; the front page when left out. */
  article?: number
  /** Of the reader's window, in points. What is lower is cut off by the browser. */
  width: number
  height: number
  isDark: boolean
  /** What `getTimezoneOffset` gives where the page is read. */
  zone: number
}

/** Three letters and the room around them, in points. */
const narrowestTab = 45
/** One drawing of parts serves all of them. */
const widestPhone = 480

enableStaticRendering(true)

/**
 * The top of a page as the app itself will draw it, for readers whose browser has nothing of the app yet. Runs in the
 * newsroom. Nothing when the page has nothing to show.
 */
export async function drawPage(wish: PageWish): Promise<Drawing | undefined> {
  const { origin, article, width, height, isDark, zone } = wish
  writeDatesForOffset(zone)
  // To the app it is a page of the newsroom like any other.
  Object.assign(globalThis, { location: new URL('/home', origin) })
  const window = { width, height, scale: 1, fontScale: 1 }
  Dimensions.set({ window, screen: window })
  const services = new Services(hasScreen)
  await services.preferences.ensureInitialized()
  services.theme.setSystemIsDark(isDark)
  services.router.start()
  await Promise.all([services.config.initialise(), services.menu.ensureLoaded()])
  const isReady =
    article === undefined ? await loadFrontPage(services, width) : await openArticle(services, article)
  if (!isReady) return undefined
  const html = renderToStaticMarkup(
    <ThemeScope provider={services.theme}>
      <ServicesScope services={services}>
        <AppRoot />
      </ServicesScope>
    </ThemeScope>,
  )
  return { html: html.replace(notDrawn, ''), css: rulesFor(html) }
}

async function loadFrontPage({ boardNews, menu }: Services, width: number): Promise<boolean> {
  await boardNews.ensureLoaded()
  // A browser would lay out the tabs beyond the edge as well before it shows the first headline.
  runInAction(() => {
    menu.items = menu.menuItems.slice(0, Math.ceil(Math.max(width, widestPhone) / narrowestTab))
  })
  return boardNews.boards.length > 0
}

async function openArticle({ late, router }: Services, id: number): Promise<boolean> {
  const [{ articles, content }] = await Promise.all([
    late.load(),
    featureScreens['article-detail']!.load(),
    lateIcons.load(),
  ])
  // Nobody has opened it: what its readers may want next is not asked for.
  const article = await content.probeArticle(id).catch(() => undefined)
  if (article) articles.page(id).text.put(article)
  router.go(locationOf('article-detail', { idArticle: id }))
  return article !== undefined
}

/**
 * What listeners, fingers and links need, and what React would have the browser load beforehand. In a text these signs
 * would be written otherwise.
 */
const notDrawn = /<link\b[^>]*>| (?:href|id|role|tabindex|draggable|fetchPriority|aria-[\w-]+)="[^"]*"/gi

/** The rules that the drawing needs, in their order, and for it alone: the app below it has classes of the same names. */
function rulesFor(html: string): string {
  const used = new Set([...html.matchAll(/ class="([^"]*)"/g)].flatMap(([, names = '']) => names.split(' ')))
  // Only browsers' version of the toolkit has its sheet at hand.
  const { textContent } = (StyleSheet as unknown as { getSheet(): { textContent: string } }).getSheet()
  return textContent
    .split('\n')
    .filter((rule) => rule.match(/(?<=\.)[a-z][\w-]+(?=[^{}]*\{)/g)?.some((name) => used.has(name)))
    .map((rule) => `#kept ${rule}`)
    .join('\n')
}
