import { enableStaticRendering } from 'mobx-react-lite'
import { renderToStaticMarkup } from 'react-dom/server'
import { Dimensions, StyleSheet } from 'react-native'
import type { Drawing } from '@/platform/firstSight/drawingOf'
import { ThemeScope } from '@/ui/theme'
import { AppRoot } from '../AppRoot'
import { Services } from '../services/Services'
import { ServicesScope } from '../services/ServicesScope'

export interface FrontPageWish {
  /** Where the newsroom is that asks. */
  origin: string
  /** Of the reader's screen, in points. */
  width: number
  isDark: boolean
}

/** A phone's; what is lower is cut off by the browser. */
const height = 900

enableStaticRendering(true)

/**
 * The front page as the app itself will draw it, for readers whose browser has nothing of the app yet. Runs in the
 * newsroom. Nothing when there is no front page to be had.
 */
export async function drawFrontPage({ origin, width, isDark }: FrontPageWish): Promise<Drawing | undefined> {
  // To the app it is a page of the newsroom like any other.
  Object.assign(globalThis, { location: new URL('/home', origin) })
  const window = { width, height, scale: 1, fontScale: 1 }
  Dimensions.set({ window, screen: window })
  const services = new Services()
  await services.preferences.ensureInitialized()
  services.theme.setSystemIsDark(isDark)
  services.router.start()
  await Promise.all([
    services.config.initialise(),
    services.boardNews.ensureLoaded(),
    services.menu.ensureLoaded(),
  ])
  if (services.boardNews.boards.length === 0) return undefined
  const html = renderToStaticMarkup(
    <ThemeScope provider={services.theme}>
      <ServicesScope services={services}>
        <AppRoot />
      </ServicesScope>
    </ThemeScope>,
  )
  return { html: html.replace(notDrawn, ''), css: rulesFor(html) }
}

/**
 * What listeners, fingers and links need, and what React would have the browser load beforehand. In a text these signs
 * would be written otherwise.
 */
const notDrawn = /<link\b[^>]*>| (?:href|id|role|tabindex|draggable|fetchPriority|aria-[\w-]+)="[^"]*"/gi

/** The rules that the drawing needs, in their order. */
function rulesFor(html: string): string {
  const used = new Set([...html.matchAll(/ class="([^"]*)"/g)].flatMap(([, names = '']) => names.split(' ')))
  // Only browsers' version of the toolkit has its sheet at hand.
  const { textContent } = (StyleSheet as unknown as { getSheet(): { textContent: string } }).getSheet()
  return textContent
    .split('\n')
    .filter((rule) => rule.match(/(?<=\.)[a-z][\w-]+(?=[^{}]*\{)/g)?.some((name) => used.has(name)))
    .join('\n')
}
