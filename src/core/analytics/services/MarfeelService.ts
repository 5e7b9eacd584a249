import { log } from '@/core/diagnostics/log'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import type { MarfeelChannel } from '@/platform/analytics/MarfeelChannel'
import { validWebUrl } from './webUrls'

interface Needs {
  /** Nothing in a build without the service. */
  channel: MarfeelChannel | undefined
  accountId: string | undefined
  errors: Pick<ErrorReportingService, 'reportDomainError'>
}

const operations = {
  initialize: 'initialize',
  trackUrl: 'track_url',
  trackLandingUrl: 'track_landing_url',
  setUserType: 'set_user_type',
  setSiteUserId: 'set_site_user_id',
} as const

/** Counts what is read, by the addresses of the newspaper's pages. No failure reaches a caller. */
export class MarfeelService {
  private isInitialized: Promise<boolean> = Promise.resolve(false)

  constructor(private readonly needs: Needs) {}

  /** What is told while the service starts reaches it afterwards. */
  start() {
    const { accountId } = this.needs
    if (accountId !== undefined)
      this.isInitialized = this.call('initialize', { marfeel_id: accountId }).then(
        (isReady) => isReady === true,
      )
  }

  trackUrl(url: string) {
    return this.tell('trackUrl', 'screen_url', validWebUrl(url))
  }

  /** The page that a visit begins with. */
  trackLandingUrl(url: string) {
    return this.tell('trackLandingUrl', 'screen_url', validWebUrl(url))
  }

  setUserType(code: string) {
    return this.tell('setUserType', 'user_type', code.trim())
  }

  setSiteUserId(pseudonym: string) {
    return this.tell('setSiteUserId', 'user_id', pseudonym.trim())
  }

  /** A guest reads from now on: for the service that is the empty text. */
  async forgetSiteUserId() {
    if (await this.isInitialized) await this.call('setSiteUserId', { user_id: '' })
  }

  private async tell(method: Exclude<keyof typeof operations, 'initialize'>, name: string, value = '') {
    if (!(await this.isInitialized))
      return log.debug(`⚠️ Marfeel: ${method} omitido porque SDK no está inicializado`)
    if (value === '') return log.debug(`⚠️ Marfeel: ${method} omitido por ${name} inválido o vacío`)
    await this.call(method, { [name]: value })
  }

  private async call(method: keyof typeof operations, given: Readonly<Record<string, string>>) {
    const { channel, errors } = this.needs
    if (!channel) return undefined
    log.debug(`🎯 Marfeel: ${method} params=${JSON.stringify(given)}`)
    try {
      const answer = await channel[method](given)
      log.debug(`✅ Marfeel: ${method} respuesta: ${answer}`)
      return answer
    } catch (error) {
      log.debug(`❌ Marfeel: Error en ${method}: ${error}`)
      errors.reportDomainError(error, {
        feature: 'marfeel',
        action: operations[method],
        reason: `Marfeel.${method}`,
      })
      return undefined
    }
  }
}
