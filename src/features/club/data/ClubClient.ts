import type { Environment } from '@/core/config/environment'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { defaultJsonHeaders } from '@/core/network/client/apiHeaders'
import { formType } from '@/core/network/client/formBody'
import { ApiException } from '@/core/network/failures/ApiException'
import { responseSizeBucket } from '@/core/network/failures/apiFailureFacts'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { failureMessages, messageForStatusCode } from '@/core/network/failures/readerMessages'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { readWhole } from '@/core/text/readEach'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'

export interface ClubNeeds {
  api: Pick<ApiClient, 'getJson'>
  /** Gives nobody an answer that was for somebody who has left. */
  readerApi: Pick<ApiClient, 'getJson' | 'post' | 'reportFailure' | 'invalidateUrl'>
  environment: Pick<Environment, 'get'>
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
}

/** The club has several servers beside each other, each with a key of its own. */
const servers = {
  club: { base: 'API_URL_CLUB', segment: 'BASE_SEGMENT_CLUB', key: 'API_KEY_SAVINGS' },
  savings: { base: 'API_URL_CLUB', segment: 'BASE_SEGMENT_CLUB_COUNT', key: 'API_KEY_SAVINGS' },
  subscriptions: {
    base: 'API_URL_CLUB',
    segment: 'BASE_SEGMENT_PREFERENCES',
    key: 'TOKEN_CLUB_BENEFICIARIES',
  },
  family: { base: 'API_URL_CLUB', segment: 'BASE_SEGMENT_BENEFICIARIES', key: 'API_KEY_BENEFICIARIES' },
  mail: { base: 'API_SEG_CLUB', segment: undefined, key: 'API_KEY_SEG_CLUB' },
} as const
type ClubServer = keyof typeof servers

/** The club doesn't want what it was asked for, which nobody has to mend: it is noted under a name of its own. */
export class ClubRefusal extends ApiException {
  constructor(
    message: string,
    readonly event: string,
  ) {
    super(message)
  }
}

const feature = 'club'
const unavailable = 'El club no responde. Inténtalo de nuevo en un momento.'

interface Question<T> {
  server?: ClubServer
  path: string
  body: unknown
  /** What the reader is told when the club refuses without a word. */
  refusal: string
  /** Gets nothing where the club has only nodded. */
  decode: (json: unknown) => T
  /** A status that is an answer all the same; gives nothing for one that isn't. */
  decodeRefusal?: (status: number, json: unknown) => T | undefined
}

/**
 * The way to the club's servers. They know the app by its keys, and no reader by their token. Browsers have no keys: there
 * the newspaper puts them in, for its own readers.
 */
export class ClubClient {
  constructor(private readonly needs: ClubNeeds) {}

  /** A `isPrivate` path says where the reader is. */
  get<T>(
    path: string,
    decode: (json: unknown) => T,
    lifetime: number,
    { isPrivate }: { isPrivate?: boolean } = {},
  ): Promise<T> {
    const { api, readerApi, environment } = this.needs
    const address = this.address('club', path)
    const options = { lifetime, feature, isPrivate }
    if (!this.hasKeys)
      return readerApi.getJson(address, decode, { ...options, credential: this.reader('club') })
    const headers = {
      Authorization: `Basic ${environment.get('TOKEN_BASIC') ?? ''}`,
      'Content-Type': formType,
    }
    return api.getJson(address, decode, { ...options, headers })
  }

  /** Somebody is another kind of member now: the club has other things to tell them. */
  forgetAnswers() {
    this.needs.readerApi.invalidateUrl(this.address('club', '/v1/Benefits/'))
  }

  /** Every question names somebody's document, so nobody else hears more of it than that it was asked. */
  async ask<T>({ server = 'club', path, body, refusal, decode, decodeRefusal }: Question<T>): Promise<T> {
    const { readerApi, reporter } = this.needs
    const address = this.address(server, path)
    const shown = this.hasKeys ? { headers: this.keyed(server) } : { credential: this.reader(server) }
    let answered: string | undefined
    const tell = (error: unknown, recovered = false) =>
      readerApi.reportFailure(address, withoutWords(error), { method: 'POST', feature, recovered })
    try {
      const answer = await readerApi.post(address, body, { ...shown, isPrivate: true })
      answered = answer.text
      if (answer.status === 200) {
        // Some of its servers nod in plain words.
        const json = /^\s*[<[{]/.test(answer.text) ? answer.json() : undefined
        return readWhole(
          () => decode(json),
          (damage) => tell(damage, true),
        )
      }
      const known = decodeRefusal && readIfJson(answer.text, (json) => decodeRefusal(answer.status, json))
      if (known !== undefined) return known
      // What a broken server says of itself is not written for readers.
      const message = answer.status >= 500 ? unavailable : extractBackendErrorMessage(answer.text, refusal)
      throw new ApiException(message, { statusCode: answer.status })
    } catch (error) {
      if (error instanceof ClubRefusal)
        reporter.logDiagnosticEvent(error.event, {
          suppressionReason: 'expected_business_validation',
          fields: {
            endpoint_template: endpointTemplateOf(address) ?? address,
            http_status: 200,
            response_size_bucket: responseSizeBucket(answered),
            request_size_bucket: responseSizeBucket(body),
          },
        })
      else tell(error)
      if (!(error instanceof ApiException))
        throw new ApiException(failureMessages.format, { kind: 'format', cause: error })
      keepFromTranslator(error.message)
      throw error
    }
  }

  /** The club names its pictures by their path, and those of others by their whole address. */
  picture(path: string): string {
    return path === '' || /^https?:/i.test(path)
      ? path
      : `${this.address('club', '')}/${path.replace(/^\/+/, '')}`
  }

  /** With them the club answers guests as well. */
  get hasKeys(): boolean {
    return this.needs.environment.get('API_KEY_SAVINGS') !== undefined
  }

  private keyed(server: ClubServer): Record<string, string> {
    const key = this.needs.environment.get(servers[server].key) ?? ''
    return server === 'subscriptions'
      ? { ...defaultJsonHeaders, Authorization: `Bearer ${key}` }
      : { ...defaultJsonHeaders, 'X-API-Key': key }
  }

  private reader(server: ClubServer): ReaderCredential {
    return { server: servers[server].base, token: 'account' }
  }

  private address(server: ClubServer, path: string): string {
    const { environment } = this.needs
    const { base, segment } = servers[server]
    return `${environment.get(base) ?? ''}${segment ? (environment.get(segment) ?? '') : ''}${path}`
  }
}

/** What the club says to its member may name people. */
export function withoutWords(error: unknown): unknown {
  if (error instanceof TypeError) return error
  if (!(error instanceof ApiException)) return new ApiException(failureMessages.format, { kind: 'format' })
  const { kind, statusCode = 0 } = error
  return kind === 'status' ? new ApiException(messageForStatusCode(statusCode), { statusCode }) : error
}

function readIfJson<T>(text: string, read: (json: unknown) => T): T | undefined {
  let json: unknown
  try {
    json = JSON.parse(text)
  } catch {
    return undefined
  }
  return read(json)
}
