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
    this.bars.allowOrientations(look.isTablet ? 'all' : 'upright')
  }
}
