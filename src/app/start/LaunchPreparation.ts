import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { AppParts } from './AppParts'

interface Preparation {
  parts: Pick<AppParts, 'outsideServices' | 'startDeepLinks' | 'openWaitingLink'>
  loadBoards: () => Promise<unknown>
  loadEconomicsIndicators: () => Promise<unknown>
  /** The first screen is the front page, and there is none from an earlier visit to begin with. */
  needsNews: () => boolean
}

/** Nobody waits longer for news at the splash; there is a page that says what is wrong. */
const patience = 10_000
/** The first screen and its links are better off with them, but don't need them. */
const servicePatience = 1_000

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
    const { parts, loadBoards, loadEconomicsIndicators, needsNews } = this.needs
    const services = Object.entries(parts.outsideServices ?? {}).map(([name, start]) =>
      guarded(`Error inicializando ${name}`, start),
    )
    const news = [
      guarded('SplashView: Error preloading boards', loadBoards),
      guarded('SplashView: Error preloading economics', loadEconomicsIndicators),
    ]
    // Whoever was sent an article doesn't wait for the front page.
    await within(servicePatience, Promise.all(services))
    await guarded('Error inicializando Deep Links', async () => {
      await parts.startDeepLinks?.()
      await parts.openWaitingLink?.()
    })
    if (needsNews()) await within(patience, Promise.all(news))
  }
}

async function guarded(message: string, work: () => Promise<unknown>) {
  try {
    await work()
  } catch (error) {
    log.debug(`${message}: ${error}`)
  }
}
