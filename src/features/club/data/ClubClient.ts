import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { formType } from '@/core/network/client/formBody'
import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { failureMessages, messageForStatusCode } from '@/core/network/failures/readerMessages'

export interface ClubNeeds {
  api: Pick<ApiClient, 'getJson'>
  /** Asks in the reader's name. */
  readerApi: Pick<ApiClient, 'getJson' | 'post' | 'reportFailure' | 'invalidateUrl'>
  environment: Pick<Environment, 'get'>
}

/** The club has several servers beside each other, each with a key of its own. */
const servers = {
  club: { segment: 'BASE_SEGMENT_CLUB', key: 'API_KEY_SAVINGS' },
  savings: { segment: 'BASE_SEGMENT_CLUB_COUNT', key: 'API_KEY_SAVINGS' },
  subscriptions: { segment: 'BASE_SEGMENT_PREFERENCES', key: 'TOKEN_CLUB_BENEFICIARIES' },
  family: { segment: 'BASE_SEGMENT_BENEFICIARIES', key: 'API_KEY_BENEFICIARIES' },
  mail: { segment: undefined, key: 'API_KEY_SEG_CLUB' },
} as const
type ClubServer = keyof typeof servers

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

/** The way to the club's servers. Phones know them by keys; for browsers the newspaper puts those in. */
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
    if (!this.hasKeys) return readerApi.getJson(address, decode, { lifetime, feature, isPrivate })
    const headers = {
      Authorization: `Basic ${environment.get('TOKEN_BASIC') ?? ''}`,
      'Content-Type': formType,
    }
    return api.getJson(address, decode, { lifetime, headers, feature, isPrivate })
  }

  /** Somebody is another kind of member now: the club has other things to tell them. */
  forgetAnswers() {
    this.needs.readerApi.invalidateUrl(this.address('club', '/v1/Benefits/'))
  }

  /** Every question names somebody's document, so nobody else hears more of it than that it was asked. */
  async ask<T>({ server = 'club', path, body, refusal, decode, decodeRefusal }: Question<T>): Promise<T> {
    const { readerApi, environment } = this.needs
    const address = this.address(server, path)
    const key = environment.get(servers[server].key)
    const headers = {
      'Content-Type': 'application/json',
      ...(key && { 'X-API-Key': key }),
      // Where the club's servers are the newspaper's own, the reader's token takes this place.
      ...(key && server === 'subscriptions' && { Authorization: `Bearer ${key}` }),
    }
    try {
      const answer = await readerApi.post(address, body, { headers, isPrivate: true })
      if (answer.status === 200) return decode(answer.text.trim() === '' ? undefined : answer.json())
      const known = decodeRefusal && readIfJson(answer.text, (json) => decodeRefusal(answer.status, json))
      if (known !== undefined) return known
      const message = answer.status >= 500 ? unavailable : extractBackendErrorMessage(answer.text, refusal)
      throw new ApiException(message, { statusCode: answer.status })
    } catch (error) {
      readerApi.reportFailure(address, withoutWords(error), { method: 'POST', feature })
      if (error instanceof ApiException) throw error
      throw new ApiException(failureMessages.format, { kind: 'format', cause: error })
    }
  }

  /** The club names its pictures by their path. */
  picture(path: string): string {
    return path === '' ? '' : `${this.address('club', '')}/${path}`
  }

  private get hasKeys(): boolean {
    return this.needs.environment.get('API_KEY_SAVINGS') !== undefined
  }

  private address(server: ClubServer, path: string): string {
    const { environment } = this.needs
    if (server === 'mail') return `${environment.get('API_SEG_CLUB') ?? ''}${path}`
    const segment = environment.get(servers[server].segment) ?? ''
    return `${environment.get('API_URL_CLUB') ?? ''}${segment}${path}`
  }
}

/** What the club says to its member may name people. */
function withoutWords(error: unknown): unknown {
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
