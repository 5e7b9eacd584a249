import { wait } from '@/core/async/wait'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { StartupSession } from '@/core/diagnostics/StartupSession'
import type { AppParts } from './AppParts'

interface Preparation {
  parts: AppParts
  startup: Pick<StartupSession, 'recordPhase'>
  loadBoards: () => Promise<unknown>
  loadIndicators: () => Promise<unknown>
}

/** The reader never waits longer for what can just as well be finished behind the first screen. */
const patience = 10_000

/** What is made ready while the splash is shown, or behind the first screen when there is no splash. */
export class LaunchPreparation {
  private running: Promise<void> | undefined

  constructor(private readonly needs: Preparation) {}

  /** Runs once, whoever asks. Never rejects. */
  run(): Promise<void> {
    this.running ??= this.prepare()
    return this.running
  }

  private async prepare() {
    const { parts, loadBoards, loadIndicators } = this.needs
    await guarded('Error asegurando ATT', parts.askForTracking)
    const services = Object.entries(parts.outsideServices).map(([name, start]) =>
      guarded(`Error inicializando ${name}`, start),
    )
    await within(
      patience,
      Promise.all([
        ...services,
        guarded('SplashView: Error preloading boards', loadBoards),
        guarded('SplashView: Error preloading economics', loadIndicators),
      ]),
    )
    await guarded('Error inicializando Deep Links', async () => {
      await parts.startDeepLinks()
      await this.needs.startup.recordPhase('services_ready', undefined, {
        startup_pending_deeplink: parts.isOpeningLink('SERVICES_READY'),
      })
    })
  }
}

async function guarded(message: string, work: () => Promise<unknown>) {
  try {
    await work()
  } catch (error) {
    log.debug(`${message}: ${error}`)
  }
}

/** Decides, once, where the splash leads; a link or notification that opens its own screen goes first. */
export class SplashExit {
  /** The last check said that this version may not go on. */
  isBlocked = false
  private isChecking = false
  private hasDecided = false

  constructor(
    private readonly parts: Pick<AppParts, 'isBlockedByUpdate' | 'isOpeningLink'>,
    private readonly pause: (milliseconds: number) => Promise<void> = wait,
  ) {}

  /** Runs when the preparation is over; `leave` plays the logo's exit and then moves on. */
  async decide(leave: () => Promise<void>, delay = 800) {
    if (this.isChecking || this.hasDecided) return
    this.isChecking = true
    try {
      this.isBlocked = await this.parts.isBlockedByUpdate()
    } catch (error) {
      log.debug(`[APP_UPDATE] ${error}`)
      this.isBlocked = false
    }
    this.isChecking = false
    if (this.isBlocked) return
    this.hasDecided = true
    await this.pause(delay)
    if (!this.parts.isOpeningLink('SPLASH_MAIN')) await leave()
  }

  /** The reader comes back, perhaps from the store: a block may be over. */
  async resume(leave: () => Promise<void>) {
    if (this.isBlocked) await this.decide(leave, 0)
  }
}
