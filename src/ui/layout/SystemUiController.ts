import type { SystemBars } from '@/platform/systemBars/SystemBars'

interface ScreenLook {
  isTablet: boolean
  isDark: { head: boolean; foot: boolean }
  background: string
}

/**
 * Keeps the phone's bars visible and readable, and holds phones upright. The page lies behind the bars on every
 * device of today, so their signs follow its ground everywhere. Told of every change by `useSystemBars`.
 */
export class SystemUiController {
  private look: ScreenLook | undefined
  /** So many pages want an upright screen. */
  private held = 0
  private isFilmFull = false

  constructor(private readonly bars: SystemBars) {}

  /** Also for whoever took the bars away for a while, such as a film in full size. */
  refresh() {
    const { look } = this
    if (!look) return
    this.bars.show()
    this.bars.match(look.background, look.isDark)
  }

  applyOrientationLock(look: ScreenLook) {
    this.look = look
    this.allowOrientations()
    // In the evening a phone may turn dark by itself: whoever watches a film sees nothing of it.
    if (!this.isFilmFull) this.refresh()
  }

  /** A film in full size may be turned on every device. */
  showFilm(isFullScreen: boolean) {
    this.isFilmFull = isFullScreen
    this.allowOrientations()
    if (!isFullScreen) this.refresh()
  }

  /** For a page that is made for upright screens, until the returned function is called. */
  holdUpright(): () => void {
    this.held++
    this.allowOrientations()
    return () => {
      this.held--
      this.allowOrientations()
    }
  }

  private allowOrientations() {
    const mayTurn = this.isFilmFull || (this.look?.isTablet && this.held === 0)
    this.bars.allowOrientations(mayTurn ? 'all' : 'upright')
  }
}
