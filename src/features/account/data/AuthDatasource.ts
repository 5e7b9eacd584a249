import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { ApiResponse } from '@/core/network/client/ApiResponse'
import { authHeaders } from '@/core/network/client/apiHeaders'
import { formBody, formType } from '@/core/network/client/formBody'
import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { failureMessages, messageForStatusCode } from '@/core/network/failures/readerMessages'
import type { NewSession } from '@/core/session/KeptSession'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { type AuthReporter, reportDamagedSession } from '../session/reportAuthError'
import { countriesFromJson } from './CountriesProvider'
import { isTokenExpired } from './jwt'
import { type AuthSessionTokens, decodeToken, parseAuthSessionTokens, sessionFromUserInfo } from './sessions'

/** The newspaper's name among all whose readers the account API knows. */
export const client = 'zizidedavivevevivorur'

const unreadable = 'Error procesando la respuesta del servidor. Por favor, intenta más tarde.'

export interface Registration {
  email: string
  password: string
  phone: string
  phoneCode: string
  acceptsTerms: boolean
  firstName: string
  lastName: string
  username: string
}

interface Needs {
  api: ApiClient
  environment: Pick<Environment, 'get'>
  lifetimes: Pick<CacheLifetimes, 'of'>
  reporter: AuthReporter
}

const sessionIn = (answer: unknown) => decodeToken(parseAuthSessionTokens(answer))

/** What the account API is asked before and about a session. All failures are `ApiException`s. */
export class AuthDatasource {
  constructor(private readonly needs: Needs) {}

  /** Rejects with status 404 when nobody has an account with it. */
  async verifyEmail(email: string): Promise<void> {
    const message = 'Error verificando el correo. Intenta nuevamente.'
    await this.submit(`v2/${client}/validateEmailAuth`, { email }, message)
  }

  /** A server that has no words for its refusal leaves them to whoever asks. */
  login(email: string, password: string): Promise<NewSession> {
    const path = `v2/server/login/${client}/password/basic/jwt`
    return this.session(path, this.submit(path, { email, password }, ''), sessionIn)
  }

  /** A renewal is good for hours, unless it is forced or what it brought has ended since. */
  async requestTokenRefresh(refreshToken: string, force: boolean): Promise<NewSession> {
    const path = 'v2/verifyjwt'
    // Something has changed: if it fails, what was kept from before must not come back at the next visit.
    if (force) this.needs.api.invalidateUrl(path)
    const ask = (forceRefresh: boolean) => {
      const answer = this.needs.api.get(this.address(path), {
        headers: authHeaders(refreshToken),
        lifetime: this.needs.lifetimes.of('cache_ttl_auth_refresh_hours'),
        timeout: 30 * seconds,
        forceRefresh,
      })
      return this.session(path, this.read(answer, path, 'GET'), sessionIn)
    }
    const session = await ask(force)
    return force || !isOutdated(session.accessToken) ? session : ask(true)
  }

  /** The session of a reader whom the identity server has let in, with what the account API knows of them. */
  fetchSsoUserInfo(tokens: AuthSessionTokens): Promise<NewSession> {
    const path = `v2/${client}/sso/user-info`
    const message = 'Error obteniendo información del usuario SSO'
    const answer = this.read(this.ask(path, tokens.accessToken), path, 'GET', message)
    return this.session(path, answer, (json) => sessionFromUserInfo(tokens, json))
  }

  /** What makes the reader known to the site's own pages. They open without it too: its failures are no reports. */
  async getSsoSession(accessToken: string, isFromIdentityServer: boolean): Promise<string> {
    const path = `loginjwt/${client}${isFromIdentityServer ? '?webapp=true' : ''}`
    const response = await this.ask(path, accessToken)
    if (!response.ok) throw this.refusal(response, 'Error obteniendo la sesión del sitio')
    const answer = response.json()
    const session = isJsonObject(answer) ? answer.sso_session : undefined
    return typeof session === 'string' ? session : ''
  }

  get logoutAddress(): string {
    return this.address(`v2/${client}/sso/logout`)
  }

  async logout(accessToken: string): Promise<void> {
    const response = await this.needs.api.post(this.logoutAddress, undefined, {
      headers: authHeaders(accessToken),
      timeout: 8 * seconds,
    })
    if (!response.ok) throw this.refusal(response, 'Error cerrando sesión')
  }

  async register(registration: Registration, isForIdentityServer: boolean): Promise<void> {
    const path = `v2/${client}/user/create/source/default/jwt${isForIdentityServer ? '?webapp=true' : ''}`
    const fields = {
      email: registration.email,
      password: registration.password,
      client_id: client,
      telefono: registration.phone,
      phone_code: registration.phoneCode,
      terms: String(registration.acceptsTerms),
      firstname: registration.firstName,
      lastname: registration.lastName,
      username: registration.username,
    }
    try {
      await this.submit(path, fields, 'Error en el proceso de registro')
    } catch (error) {
      if (isCreatedAllTheSame(error)) return
      const isForeign = error instanceof ApiException && error.data?.failure_reason === 'non_json'
      throw isForeign ? new ApiException(unreadable, error) : error
    }
  }

  async recoveryPassword(email: string): Promise<void> {
    const message = 'Error en la recuperación de contraseña'
    await this.submit(`v2/${client}/user/reset`, { email }, message)
  }

  async updateNameAndLastName(
    accessToken: string,
    { firstName, lastName }: { firstName: string; lastName: string },
    isFromIdentityServer: boolean,
  ): Promise<void> {
    const path = `v2/${client}/user/edit${isFromIdentityServer ? '?webapp=true' : ''}`
    const fields = { first_name: firstName, last_name: lastName }
    await this.submit(path, fields, undefined, `Bearer ${accessToken}`)
  }

  /** An account of Google or Apple for a session of ours. */
  exchangeSocialAccount(provider: 'google' | 'apple', fields: Record<string, string>): Promise<NewSession> {
    const path = `v2/social/${provider}-login/${client}/jwt`
    return this.session(path, this.submit(path, fields), sessionIn)
  }

  /** A token of the app before this one for today's. */
  async convertLegacyToken(token: string): Promise<AuthSessionTokens> {
    const path = 'v2/tokentojwt'
    const headers = { ...authHeaders(token), Accept: 'application/json' }
    const answer = this.needs.api.post(this.address(path), '', { headers })
    return parseAuthSessionTokens(await this.read(answer, path, 'POST'))
  }

  /** Whom the site knows by the cookie that the app before this one had. */
  async fetchLegacyIdentity(siteSession: string) {
    const path = 'api/user-bar/kovarelodigital'
    const name = this.needs.environment.get('SSO_SESSION') ?? 'sso_session'
    const sent = this.needs.api.get(this.address(path), {
      headers: { Cookie: `${name}=${siteSession};`, Accept: 'application/json' },
      lifetime: 0,
    })
    const answer = await this.read(sent, path, 'GET')
    const identity = isJsonObject(answer) && isJsonObject(answer.identity) ? answer.identity : {}
    const text = (...names: string[]) =>
      names.map((each) => identity[each]).find((value) => typeof value === 'string' && value !== '') as
        | string
        | undefined
    return {
      accessToken: text('jwtToken', 'access_token', 'accessToken'),
      refreshToken: text('refresh_token', 'refreshToken', 'jwtToken'),
      rawAccessToken: text('access_token', 'accessToken'),
    }
  }

  getCountries() {
    return this.needs.api.getJson(this.address('v2/getCountries'), countriesFromJson, {
      headers: { Authorization: this.basic, 'Content-Type': formType },
      lifetime: this.needs.lifetimes.of('cache_ttl_countries_hours'),
      feature: 'countries',
      recovered: true,
    })
  }

  /** After a change of reader nothing of the one before is answered from memory. */
  forget() {
    this.needs.api.invalidateUrl('')
  }

  private get basic() {
    return `Basic ${this.needs.environment.get('TOKEN_BASIC') ?? ''}`
  }

  private address(path: string): string {
    return `${this.needs.environment.get('API_AUTH') ?? ''}${path}`
  }

  private ask(path: string, accessToken: string): Promise<ApiResponse> {
    return this.needs.api.get(this.address(path), {
      headers: authHeaders(accessToken),
      lifetime: 0,
      timeout: 30 * seconds,
    })
  }

  private submit(
    path: string,
    fields: Record<string, string>,
    message?: string,
    authorization = this.basic,
  ): Promise<unknown> {
    const headers = { Authorization: authorization, 'Content-Type': formType }
    const answer = this.needs.api.post(this.address(path), formBody(fields), { headers })
    return this.read(answer, path, 'POST', message)
  }

  /** Whatever an answer lacks to be a session is told here, though its reader may find another way in. */
  private async session(
    path: string,
    answer: Promise<unknown>,
    read: (json: unknown) => NewSession,
  ): Promise<NewSession> {
    try {
      return read(await answer)
    } catch (error) {
      const failure =
        error instanceof ApiException
          ? error
          : new ApiException(failureMessages.format, { kind: 'format', cause: error })
      if (failure.kind === 'format') {
        reportDamagedSession(this.needs.reporter, this.address(path), failure)
        // Kept for hours, it would outlast its fault.
        this.needs.api.invalidateUrl(path)
      }
      throw failure
    }
  }

  /** The body of a good answer. No body ever goes into a report: it may hold a session. */
  private async read(
    answer: Promise<ApiResponse>,
    path: string,
    method: string,
    message?: string,
  ): Promise<unknown> {
    let statusCode: number | undefined
    try {
      const response = await answer
      statusCode = response.status
      if (!response.ok) throw this.refusal(response, message)
      return response.json()
    } catch (error) {
      const failure =
        error instanceof ApiException ? error : new ApiException(unreadable, { kind: 'format', cause: error })
      this.needs.api.reportFailure(this.address(path), failure, {
        method,
        statusCode,
        feature: 'auth_datasource',
      })
      throw failure
    }
  }

  private refusal({ status, text }: ApiResponse, message = messageForStatusCode(status)): ApiException {
    // A gate that answers in place of the server knows nothing of passwords.
    const isForeign = text.trim() !== '' && parseJsonLeniently(text) === undefined
    const otherwise = message || (isForeign ? unreadable : '')
    const data = isForeign ? { failure_reason: 'non_json' } : undefined
    return new ApiException(extractBackendErrorMessage(text, otherwise), { statusCode: status, data })
  }
}

function isOutdated(token: string): boolean {
  try {
    return isTokenExpired(token)
  } catch {
    return false
  }
}

/** The API says so when it has made the account but could not sign the reader in. The app does that anyway. */
function isCreatedAllTheSame(error: unknown): boolean {
  return (
    error instanceof ApiException &&
    error.statusCode === 422 &&
    error.message.replaceAll('.', '').toLowerCase().includes('user created but login failed')
  )
}
