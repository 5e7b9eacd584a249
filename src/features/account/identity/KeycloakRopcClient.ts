import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { ApiResponse } from '@/core/network/client/ApiResponse'
import { formBody, formType } from '@/core/network/client/formBody'
import { ApiException, failureKindOf } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'
import type { AuthSessionTokens } from '../data/sessions'
import { type AuthReporter, reportDamagedSession } from '../session/reportAuthError'
import type { KeycloakConfig } from './KeycloakConfig'

const scope = 'openid profile email'

/**
 * The identity server's tokens: for a password, for a code that the browser brought, or for an older token. Whose they are
 * the account API tells, so the server's own `userinfo` isn't asked.
 */
export class KeycloakRopcClient {
  constructor(
    private readonly api: ApiClient,
    private readonly config: KeycloakConfig,
    private readonly reporter: AuthReporter,
  ) {}

  requestPasswordGrant(username: string, password: string): Promise<AuthSessionTokens> {
    return this.request({
      grant_type: 'password',
      client_id: this.config.clientId,
      username,
      password,
      scope,
    })
  }

  requestCodeGrant(code: string, codeVerifier: string): Promise<AuthSessionTokens> {
    return this.request({
      grant_type: 'authorization_code',
      code,
      redirect_uri: this.config.redirectUri,
      client_id: this.config.clientId,
      code_verifier: codeVerifier,
    })
  }

  refresh(refreshToken: string): Promise<AuthSessionTokens> {
    return this.request({
      grant_type: 'refresh_token',
      refresh_token: refreshToken,
      client_id: this.config.clientId,
      scope,
    })
  }

  private async request(fields: Record<string, string>): Promise<AuthSessionTokens> {
    if (!this.config.isComplete) throw new ApiException('Configuración de Keycloak incompleta')
    const address = this.config.tokenEndpoint
    try {
      const answer = await this.api.post(address, formBody(fields), {
        headers: { 'Content-Type': formType },
        timeout: 30 * seconds,
      })
      return tokensIn(answer)
    } catch (error) {
      const { statusCode } = error as ApiException
      this.api.reportFailure(address, error, { method: 'POST', statusCode })
      if (failureKindOf(error) === 'format')
        reportDamagedSession(this.reporter, address, error as ApiException)
      throw error
    }
  }
}

function tokensIn({ ok, status, text: body }: ApiResponse): AuthSessionTokens {
  const json = parseJsonLeniently(body)
  const answer = isJsonObject(json) ? json : {}
  const text = (name: string) => (typeof answer[name] === 'string' ? (answer[name] as string) : '')
  if (!ok) {
    const message = keepFromTranslator(text('error_description')) || text('error') || 'Error en autenticación'
    // A gate that answers in its place knows nothing of sessions.
    const isForeign = body.trim() !== '' && json === undefined
    const failure_reason = isForeign ? 'non_json' : text('error')
    throw new ApiException(message, { statusCode: status, data: { failure_reason } })
  }
  // A gate that answers in its place, again.
  if (!isJsonObject(json)) throw new ApiException(failureMessages.format, { kind: 'format' })
  for (const label of ['access', 'refresh', 'id']) logKeycloakToken(label, text(`${label}_token`))
  if (text('access_token') === '')
    throw new ApiException('No se recibió access token del servidor', { kind: 'format' })
  return { accessToken: text('access_token'), refreshToken: text('refresh_token') }
}

function logKeycloakToken(label: string, token: string) {
  log.debug(`[KEYCLOAK_LOG] 🔑 ${label}: ${token ? `[REDACTED] (len: ${token.length})` : '(vacío)'}`)
}
