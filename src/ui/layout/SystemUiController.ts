import type { SystemBars } from '@/platform/systemBars/SystemBars'

interface ScreenLook {
  isTablet: boolean
  isDark: boolean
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

  constructor(private readonly bars: SystemBars) {}

  /** Also for whoever took the bars away for a while, such as a film in full size. */
  refresh(look = this.look) {
    if (!look) return
    this.look = look
    this.bars.show()
    this.bars.match(look.background, look.isDark)
  }

  applyOrientationLock(look: ScreenLook) {
    this.refresh(look)
    this.allowUsualOrientations()
  }

  /** A film in full size may be turned on every device. */
  showFilm(isFullScreen: boolean) {
    if (isFullScreen) return this.bars.allowOrientations('all')
    this.allowUsualOrientations()
    this.refresh()
  }

  /** For a page that is made for upright screens, until the returned function is called. */
  holdUpright(): () => void {
    this.held++
    this.allowUsualOrientations()
    return () => {
      this.held--
      this.allowUsualOrientations()
    }
  }

  private allowUsualOrientations() {
    this.bars.allowOrientations(this.look?.isTablet && this.held === 0 ? 'all' : 'upright')
  }
}
