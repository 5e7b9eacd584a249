import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { readWhole } from '@/core/text/readEach'
import { minutes, seconds } from '@/core/time/durations'
import { freshRequest } from '@/platform/freshRequest/freshRequest'
import type { Connection } from '../connection/Connection'
import type { ApiDiagnostics, CallFacts, FailedCall } from '../failures/ApiDiagnostics'
import { ApiException, isForWantOfConnection, requestFailure } from '../failures/ApiException'
import { requestIdOf } from '../failures/apiFailureFacts'
import { failureMessages } from '../failures/readerMessages'
import { ApiResponse, readText } from './ApiResponse'
import { defaultJsonHeaders } from './apiHeaders'
import type { PerformanceInterceptor } from './PerformanceInterceptor'
import { pathOnly, RecentRequests } from './RecentRequests'
import { ResponseCache } from './ResponseCache'
import { bodyToSend, defaultHeadersFor, requestPayloadSize } from './requestBody'
import { cancelled, SharedRequest } from './SharedRequest'

interface RequestOptions {
  /** Milliseconds of silence until the caller gives up. When left out 15 seconds, and more for what took longer before. */
  timeout?: number
  headers?: Record<string, string>
  /** By what the service knows the reader, where the client asks in their name. */
  credential?: ReaderCredential
  signal?: AbortSignal
  /** It tells of people, or where they are: no log, no report and no measure gets more than the path. */
  isPrivate?: boolean
}

interface GetOptions extends RequestOptions {
  /** Milliseconds that the answer may be given again; 0 = not kept. The configured default when left out. */
  lifetime?: number
  /** Asks the server in any case, and drops the older answer once the new one is there. */
  forceRefresh?: boolean
  /** A query that goes over the wire only, to pass caches on the way; our own knows the address without it. */
  stamp?: string
  /** The ETag of what the caller has already: unless there is something newer, the answer is an empty 304. */
  tag?: string
}

/** What a caller made of an answer, and the ETag of that. */
export interface Tagged<T> {
  tag: string
  value: T
}

/** How the failure of a `getJson` or `postJson` is recorded. */
interface FailureOptions extends Pick<FailedCall, 'feature' | 'recovered' | 'report'> {
  /** Statuses that are answers as well: whoever asks knows what they mean, and they are nobody's failure. */
  expected?: readonly number[]
}

interface ApiClientDependencies {
  /** The content API's root; relative addresses are appended to it. */
  baseUrl: string
  lifetimes?: Pick<CacheLifetimes, 'isEnabled' | 'defaultTtl'>
  diagnostics?: ApiDiagnostics
  interceptor?: PerformanceInterceptor
  /** Tells what may be said of a server that doesn't answer. */
  connection?: Pick<Connection, 'isDeviceOffline' | 'noteAnswer' | 'noteSilence'>
  fetch?: ApiFetch
  clock?: () => number
}

type Decode<T> = (json: unknown, headers: Headers) => T

export type ApiFetch = (
  address: string,
  init: RequestInit,
  credential?: ReaderCredential,
) => Promise<Response>

interface Call {
  method: string
  headers: Record<string, string>
  credential?: ReaderCredential
  body?: unknown
  /** No cache on the way may answer. */
  isForced?: boolean
  isPrivate?: boolean
}

const defaultTimeout = 15 * seconds
const longestTimeout = 60 * seconds

/** The one way to every server of the newspaper. It never repeats a call and never judges a status. */
export class ApiClient {
  readonly recentRequests = new RecentRequests()
  private readonly responses: ResponseCache
  private readonly running = new Map<string, SharedRequest<ApiResponse>>()
  /** How long to wait at the next try for what did not come in time: on such a line it never would. */
  private readonly patience = new Map<string, number>()
  private readonly fetch: ApiFetch
  private readonly clock: () => number

  constructor(private readonly dependencies: ApiClientDependencies) {
    this.clock = dependencies.clock ?? Date.now
    this.responses = new ResponseCache(this.clock)
    this.fetch = dependencies.fetch ?? ((address, init) => globalThis.fetch(address, init))
  }

  /** Any status is an answer; an `ApiException` means that no answer came. */
  async get(address: string, options: GetOptions = {}): Promise<ApiResponse> {
    const {
      headers = defaultJsonHeaders,
      forceRefresh = false,
      credential,
      signal,
      stamp,
      tag,
      isPrivate,
    } = options
    const url = this.urlOf(address)
    const key = ResponseCache.keyOf('GET', url, headers)
    const lifetime = this.lifetimeOf(options)

    if (lifetime > 0 && !forceRefresh) {
      const known = this.responses.get(key)
      if (known) {
        const tellable = isPrivate ? pathOnly(url) : url
        log.debug(`[KV-CACHE] 📦 CACHE HIT: GET ${tellable}`)
        this.note('GET', tellable, this.clock(), known.status)
        return known
      }
    }

    if (signal?.aborted) throw cancelled()
    const sentUrl = stamp ? `${url}?${stamp}` : url
    const call = {
      method: 'GET',
      headers: tag ? { ...headers, 'If-None-Match': tag } : headers,
      credential,
      isForced: forceRefresh,
      isPrivate,
    }
    // Who has nothing yet can't share an answer that says "as before".
    const shared = tag ? key + tag : key
    const request = this.runningRequest(shared, forceRefresh) ?? this.startShared(shared, sentUrl, call)
    const silence = options.timeout ?? this.patience.get(key) ?? defaultTimeout
    const response = await request.wait(silence, signal).catch((error) => {
      if (error instanceof ApiException && error.kind === 'timeout') {
        this.patience.set(key, Math.min(2 * silence, longestTimeout))
      }
      throw error
    })
    this.patience.delete(key)

    if (response.ok && forceRefresh) this.responses.removeContaining(key)
    // An answer that was declared outdated while it was on its way is given to its callers, but not kept.
    else if (response.ok && lifetime > 0 && !request.outdated) this.responses.set(key, response, lifetime)
    return response
  }

  /**
   * The decoded body, or what is `known` where the server says that it still holds. Any status but 2xx and any fault in
   * the body is an `ApiException`, already recorded.
   */
  getJson<T>(
    address: string,
    decode: Decode<T>,
    { known, ...options }: GetOptions & FailureOptions & { known?: Tagged<T> } = {},
  ): Promise<T> {
    const asked = this.get(address, known ? { ...options, tag: known.tag } : options)
    return this.understand('GET', address, asked, decode, { ...options, known })
  }

  /** The same for what is asked by POST. Without `decode` only that it was accepted counts. */
  postJson<T = void>(
    address: string,
    body?: unknown,
    decode?: Decode<T>,
    options: RequestOptions & FailureOptions = {},
  ): Promise<T> {
    return this.understand('POST', address, this.post(address, body, options), decode, options)
  }

  private async understand<T>(
    method: string,
    address: string,
    asked: Promise<ApiResponse>,
    decode: Decode<T> | undefined,
    options: RequestOptions & FailureOptions & { known?: Tagged<T> },
  ): Promise<T> {
    const { known, isPrivate, feature, recovered, report, expected } = options
    let response: ApiResponse | undefined
    const tell = (error: unknown, more: FailedCall = {}) =>
      this.reportFailure(isPrivate ? pathOnly(address) : address, error, {
        method,
        feature,
        recovered,
        report,
        statusCode: response?.status,
        responseBody: isPrivate ? undefined : response?.text,
        ...more,
      })
    try {
      response = await asked
      const { status, headers, ok } = response
      if (known && status === 304) return known.value
      if (!ok) throw ApiException.forStatus(status)
      if (!decode) return undefined as T
      const json = response.json()
      return readWhole(
        () => decode(json, headers),
        (damage) => tell(damage, { recovered: true }),
      )
    } catch (error) {
      tell(error, expected?.includes(response?.status ?? 0) ? { recovered: true, report: false } : {})
      if (error instanceof ApiException) throw error
      // A damaged answer that stays in the cache would meet the reader again at every new attempt.
      this.responses.removeContaining(this.urlOf(address))
      throw new ApiException(failureMessages.format, { kind: 'format', cause: error })
    }
  }

  /** A text is sent as it is, form data and bytes too; anything else as JSON. */
  async post(address: string, body?: unknown, options: RequestOptions = {}): Promise<ApiResponse> {
    const {
      headers = defaultHeadersFor(body),
      credential,
      signal,
      timeout = defaultTimeout,
      isPrivate,
    } = options
    if (signal?.aborted) throw cancelled()
    const url = this.urlOf(address)
    return this.start(url, { method: 'POST', headers, credential, body, isPrivate }).wait(timeout, signal)
  }

  urlOf(address: string): string {
    return resolveAddress(address, this.dependencies.baseUrl)
  }

  /** Records the failure of a call whose answer the caller judged itself. */
  reportFailure(address: string, error: unknown, call: FailedCall) {
    if (error instanceof ApiException && error.kind === 'cancelled') return
    const url = this.urlOf(address)
    const facts = this.recentRequests.factsOf(call.method ?? 'GET', url)
    this.dependencies.diagnostics?.reportApiError(url, error, { ...facts, ...call })
  }

  /** Forgets every kept answer whose address (with its headers) contains the text. */
  invalidateUrl(text: string) {
    const removed = this.responses.removeContaining(text)
    for (const [key, request] of this.running) {
      if (!key.includes(text)) continue
      request.outdated = true
      this.running.delete(key)
    }
    if (removed > 0) {
      log.debug(`[KV-CACHE] 🎯 Cache invalidated for specific URL: ${text} (${removed} entries)`)
    }
  }

  private lifetimeOf({ lifetime }: GetOptions): number {
    const { lifetimes } = this.dependencies
    if (lifetimes && !lifetimes.isEnabled) return 0
    return lifetime ?? lifetimes?.defaultTtl ?? 5 * minutes
  }

  private runningRequest(key: string, mustBeForced: boolean) {
    const request = this.running.get(key)
    if (!request || request.abandonedBecause) return undefined
    if (!mustBeForced || request.isForced) return request
    // What an ordinary request brings may be the copy that this caller does not want.
    request.outdated = true
    return undefined
  }

  private startShared(key: string, url: string, call: Call) {
    const request = this.start(url, call)
    request.isForced = call.isForced ?? false
    this.running.set(key, request)
    request.whenSettled(() => {
      if (this.running.get(key) === request) this.running.delete(key)
    })
    return request
  }

  private start(url: string, call: Call) {
    return new SharedRequest<ApiResponse>((signal, request) => this.send(url, call, signal, request))
  }

  private async send(url: string, call: Call, signal: AbortSignal, request: SharedRequest<ApiResponse>) {
    const { diagnostics, interceptor, connection } = this.dependencies
    const { method, credential, body, isForced, isPrivate } = call
    const { headers: freshHeaders, ...fresh } = isForced ? freshRequest : {}
    const headers = { ...call.headers, ...freshHeaders }
    const startedAt = this.clock()
    const tellable = isPrivate ? pathOnly(url) : url
    const note = (response?: ApiResponse) =>
      this.note(method, tellable, startedAt, response?.status, {
        requestSize: requestPayloadSize(body),
        responseSize: response?.size,
        requestId: requestIdOf(response?.headers),
      })
    const metric = interceptor?.onRequestStart(tellable, method, body)
    diagnostics?.trackApiRequest(method, tellable, headers, isPrivate ? undefined : body)
    try {
      const answer = await this.fetch(
        url,
        { method, headers, body: bodyToSend(body), ...fresh, signal },
        credential,
      )
      request.heard()
      connection?.noteAnswer()
      const { text, size } = await readText(answer, () => request.heard())
      const response = new ApiResponse(answer.status, answer.headers, text, size)
      const answered = isPrivate ? undefined : text
      diagnostics?.reportHttpErrorResponse(tellable, response.status, response.headers, answered)
      interceptor?.onRequestEnd(metric, { status: response.status, response })
      note(response)
      return response
    } catch (error) {
      const failure = request.abandonedBecause ?? requestFailure(error, connection?.isDeviceOffline)
      if (isForWantOfConnection(failure)) connection?.noteSilence()
      interceptor?.onRequestEnd(metric, { status: 0, error: failure })
      note()
      throw failure
    }
  }

  private note(method: string, url: string, startedAt: number, status = 0, facts?: CallFacts) {
    const milliseconds = this.clock() - startedAt
    this.recentRequests.note({ method, url, status, startedAt, milliseconds, fromCache: !facts, facts })
  }
}

const absolute = /^[a-z][a-z\d+.-]*:/i

/** An absolute address stays; any other is appended to the base, with one "/" between them. */
function resolveAddress(address: string, baseUrl: string): string {
  if (absolute.test(address)) return address
  return `${baseUrl.replace(/\/+$/, '')}/${address.replace(/^\/+/, '')}`
}
