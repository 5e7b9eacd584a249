import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'

const keys = [
  ['clevertap_account_id', 'CLEVERTAP_ACCOUNT_ID'],
  ['clevertap_token', 'CLEVERTAP_TOKEN'],
  ['clevertap_region', 'CLEVERTAP_REGION'],
] as const

/**
 * Whether the newspaper has an account with the service. Phones have its keys in their own part of the app; these only
 * say that there is one.
 */
export function hasCleverTapAccount(
  config: Pick<RemoteConfigService, 'getString'>,
  environment: Pick<Environment, 'get'>,
): boolean {
  const [accountId, token] = keys.map(([published, setting]) => {
    const remote = config.getString(published).trim()
    const value = remote || environment.get(setting)?.trim() || ''
    const shown = published === 'clevertap_token' ? maskConfigValueForLog(value) : value
    log.debug(`[CLEVERTAP_RC] ${published} source=${remote ? 'firebase' : '.env'} value=${shown}`)
    return value
  })
  return Boolean(accountId && token)
}

export function maskConfigValueForLog(value: string): string {
  const text = value.trim()
  if (text.length < 5) return text && '****'
  return `${text.slice(0, 2)}***${text.slice(-2)}`
}
