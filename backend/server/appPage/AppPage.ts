import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { Print } from '../Print'
import { type Drawing, oneDrawing } from './oneDrawing'

const hour = 3_600_000
/** What phones have. Whoever asks for odd widths gets a drawing, but pushes none of these out. */
const usualWidths = new Set([320, 344, 360, 375, 384, 390, 393, 402, 411, 412, 414, 420, 428, 430, 432, 440])
const mostPages = 500
/** The readers of whom most are: the page says hours, and can't know yet where it is read. */
const homeZone = 300

const articleLink = /^\/(?:home\/article-detail\/|[^?]*\/[^/?]*-)(\d{5,})\/?(?:\?|$)/

interface Page {
  drawings: Drawing[]
  print?: Promise<Print>
}

/**
 * The page that starts the app in a browser, with the top of what a new reader opens already in it: as others were shown
 * it within this hour. Who has been here before has more of the paper at hand than that.
 */
export class AppPage {
  private pages = new Map<string, Page>()
  private hour = 0

  constructor(
    private readonly app: string,
    private readonly clock: () => Date,
  ) {}

  /** What a reader was shown of an article, or of the front page. */
  keep(article: number | undefined, zone: number, drawing: Drawing): void {
    if (zone !== homeZone || !usualWidths.has(drawing.width)) return
    const pages = this.pagesOfHour()
    const name = String(article ?? '')
    const drawings = pages.get(name)?.drawings ?? []
    const others = drawings.filter(
      ({ width, isDark }) => width !== drawing.width || isDark !== drawing.isDark,
    )
    pages.delete(name)
    pages.set(name, { drawings: [...others, drawing] })
    const [oldest] = pages.keys()
    if (pages.size > mostPages) pages.delete(oldest!)
  }

  /** Nothing when nobody has been shown that page yet. */
  async forNewReader(address: string): Promise<Print | undefined> {
    const name = address === '/home' ? '' : articleLink.exec(address)?.[1]
    const page = name === undefined ? undefined : this.pagesOfHour().get(name)
    if (!page) return undefined
    page.print ??= readFile(join(this.app, 'index.html'), 'utf8').then((text) => {
      const whole = text.replace('<!-- first sight -->', () => oneDrawing(page.drawings))
      return new Print(whole, 'text/html; charset=utf-8')
    })
    return page.print
  }

  private pagesOfHour(): Map<string, Page> {
    const hourNow = Math.floor(this.clock().getTime() / hour)
    if (this.hour !== hourNow) this.pages = new Map()
    this.hour = hourNow
    return this.pages
  }
}
