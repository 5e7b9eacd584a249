import type { Environment } from '@/core/config/environment'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { extractBackendErrorMessage } from '@/core/network/failures/extractBackendErrorMessage'
import { failureMessages } from '@/core/network/failures/readerMessages'

export interface ClubNeeds {
  api: Pick<ApiClient, 'getJson'>
  /** Asks in the reader's name. */
  readerApi: Pick<ApiClient, 'getJson' | 'post' | 'reportFailure'>
  environment: Pick<Environment, 'get'>
}

/** The club has several servers beside each other. */
const segments = { club: 'BASE_SEGMENT_CLUB', savings: 'BASE_SEGMENT_CLUB_COUNT' } as const

const feature = 'club'
const unavailable = 'El club no responde en este momento. Inténtalo de nuevo en un momento.'

interface Question<T> {
  server?: keyof typeof segments
  path: string
  body: unknown
  /** What the reader is told when the club refuses without a word. */
  refusal: string
  decode: (json: unknown) => T
  /** A status that is an answer all the same; gives nothing for one that isn't. */
  decodeRefusal?: (status: number, json: unknown) => T | undefined
}

/** The way to the club's servers. Phones know them by keys; for browsers the newspaper puts those in. */
export class ClubClient {
  constructor(private readonly needs: ClubNeeds) {}

  get<T>(path: string, decode: (json: unknown) => T, lifetime: number): Promise<T> {
    const { api, readerApi, environment } = this.needs
    const address = this.address('club', path)
    if (!this.hasKeys) return readerApi.getJson(address, decode, { lifetime, feature })
    const headers = {
      Authorization: `Basic ${environment.get('TOKEN_BASIC') ?? ''}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    }
    return api.getJson(address, decode, { lifetime, headers, feature })
  }

  async ask<T>({ server = 'club', path, body, refusal, decode, decodeRefusal }: Question<T>): Promise<T> {
    const { readerApi, environment } = this.needs
    const address = this.address(server, path)
    const key = environment.get('API_KEY_SAVINGS')
    const headers = { 'Content-Type': 'application/json', ...(key && { 'X-API-Key': key }) }
    try {
      const answer = await readerApi.post(address, body, { headers })
      if (answer.status === 200) return decode(answer.json())
      const known = decodeRefusal && readIfJson(answer.text, (json) => decodeRefusal(answer.status, json))
      if (known !== undefined) return known
      const message = answer.status >= 500 ? unavailable : extractBackendErrorMessage(answer.text, refusal)
      throw new ApiException(message, { statusCode: answer.status })
    } catch (error) {
      readerApi.reportFailure(address, error, { method: 'POST', feature })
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

  private address(server: keyof typeof segments, path: string): string {
    const { environment } = this.needs
    return `${environment.get('API_URL_CLUB') ?? ''}${environment.get(segments[server]) ?? ''}${path}`
  }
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
