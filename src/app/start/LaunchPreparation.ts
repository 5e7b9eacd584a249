import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { StartupSession } from '@/core/diagnostics/startup/StartupSession'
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
