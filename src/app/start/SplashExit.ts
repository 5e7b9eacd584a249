import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import type { AppParts } from './AppParts'

interface SplashSteps {
  /** Plays the logo's exit to its end. */
  playExit: () => Promise<void>
  openFirstScreen: () => void
}

const lookAgainAfter = 200

/** Leads out of one splash, once. A link or a notification that opens its own screen goes first. */
export class SplashExit {
  private isBlocked = false
  private isChecking = false
  private hasDecided = false
  private isClosed = false

  constructor(
    private readonly parts: Pick<AppParts, 'isBlockedByUpdate' | 'isOpeningLink'>,
    private readonly steps: SplashSteps,
    private readonly pause: (milliseconds: number) => Promise<void> = wait,
  ) {}

  /** Everything that the first screen needs is ready. */
  ready(): Promise<void> {
    return this.leave(800)
  }

  /** The reader comes back, perhaps from the store: a block may be over. */
  async resume(): Promise<void> {
    if (this.isBlocked) await this.leave(0)
  }

  /** The splash is gone: nothing that is still under way may move the reader any more. */
  close() {
    this.isClosed = true
  }

  private async leave(delay: number) {
    if (this.isChecking || this.hasDecided) return
    this.isChecking = true
    this.isBlocked = await this.checkUpdate()
    this.isChecking = false
    if (this.isBlocked || this.isClosed) return
    this.hasDecided = true
    let caller = 'SPLASH_MAIN'
    try {
      if (delay > 0) await this.pause(delay)
      if (!this.isClosed) await this.steps.playExit()
    } catch (error) {
      log.debug(`Error durante inicialización en splash: ${error}`)
      await this.pause(1000)
      caller = 'SPLASH_ERROR'
    }
    // Asked last: a link may have arrived while the logo was moving. One that leads nowhere gives the way free again.
    while (!this.isClosed && this.parts.isOpeningLink(caller)) await this.pause(lookAgainAfter)
    if (!this.isClosed) this.steps.openFirstScreen()
  }

  private async checkUpdate(): Promise<boolean> {
    try {
      return (await this.parts.isBlockedByUpdate?.()) ?? false
    } catch (error) {
      log.debug(`[APP_UPDATE] ${error}`)
      return false
    }
  }
}
