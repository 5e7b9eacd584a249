import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { AppParts } from './AppParts'

interface Preparation {
  parts: AppParts
  loadBoards: () => Promise<unknown>
  loadIndicators: () => Promise<unknown>
  /** The first screen is the front page. The welcome needs nothing of it. */
  opensFrontPage: () => boolean
}

/** The reader never waits longer for what can just as well be finished behind the first screen. */
const patience = 10_000
/** A link needs the services only, and not for long. */
const linkPatience = 1_000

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
    const { parts, loadBoards, loadIndicators, opensFrontPage } = this.needs
    await guarded('Error asegurando ATT', parts.askForTracking)
    const services = Object.entries(parts.outsideServices).map(([name, start]) =>
      guarded(`Error inicializando ${name}`, start),
    )
    const news = [
      guarded('SplashView: Error preloading boards', loadBoards),
      guarded('SplashView: Error preloading economics', loadIndicators),
    ]
    // Whoever was sent an article doesn't wait for the front page.
    await within(linkPatience, Promise.all(services))
    await guarded('Error inicializando Deep Links', async () => {
      await parts.startDeepLinks()
      await parts.openWaitingLink()
    })
    await within(patience, Promise.all([...services, ...(opensFrontPage() ? news : [])]))
  }
}

async function guarded(message: string, work: () => Promise<unknown>) {
  try {
    await work()
  } catch (error) {
    log.debug(`${message}: ${error}`)
  }
}
