import { log } from '@/core/diagnostics/log'
import { redactBody } from '@/core/diagnostics/secrets/redact'

/** The framed blocks that a developer reads in the console. Nothing is built while nobody reads. */

const loggableHeaders = ['accept', 'content-type']
const end = '└─────────────────────────────────────────────────────────────'

interface LoggedRequest {
  method: string
  url: string
  headers?: Record<string, string>
  body?: unknown
  isDuplicate: boolean
}

export function logRequest({ method, url, headers = {}, body, isDuplicate }: LoggedRequest) {
  if (!log.isEnabled) return
  const shown = Object.entries(headers).filter(([name]) => loggableHeaders.includes(name.toLowerCase()))
  const lines = [`│ URL: ${method} ${url}`]
  if (shown.length > 0)
    lines.push(`│ Headers: ${shown.map(([name, value]) => `${name}: ${value}`).join(', ')}`)
  if (body !== undefined && body !== null) lines.push(`│ Body: ${redactBody(body)}`)
  const mark = isDuplicate ? ' 🚨 DUPLICATE' : ''
  writeBlock(`┌───────────────────────── API REQUEST${mark} ─────────────────────────`, lines)
}

export function logResponse(url: string, status: number, body = '') {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${url}`, `│ Status: ${status}`]
  if (status >= 400) {
    lines.push(
      '│ Body:',
      ...redactBody(body)
        .split('\n')
        .map((line) => `│   ${line}`),
    )
  }
  writeBlock('┌───────────────────────── API RESPONSE ────────────────────────', lines)
}

export function logFailure(url: string, error: string, responseBody?: string) {
  if (!log.isEnabled) return
  const lines = [`│ URL: ${url}`, `│ Error: ${error}`]
  if (responseBody !== undefined) lines.push(`│ Response body: ${redactBody(responseBody)}`)
  writeBlock('┌───────────────────────── API ERROR ──────────────────────────', lines)
}

function writeBlock(title: string, lines: string[]) {
  for (const line of [title, ...lines, end]) log.debug(line)
}

const duplicateWindow = 500
const forgottenAfter = 60 * 60_000
const rememberedAddresses = 300

/** Notices when the app asks for the same thing twice in a moment, which is nearly always a mistake. */
export class ApiCallTracker {
  private readonly calls = new Map<string, { last: number; count: number }>()

  constructor(private readonly clock: () => number = Date.now) {}

  /** True when this call repeats the previous one of the same method and address. */
  recordCall(method: string, url: string): boolean {
    const now = this.clock()
    const key = `${method} ${url}`
    const known = this.calls.get(key)
    const previous = known && now - known.last <= forgottenAfter ? known : undefined
    const count = (previous?.count ?? 0) + 1
    this.remember(key, { last: now, count })

    if (!previous || now - previous.last >= duplicateWindow) return false
    log.debug('🚨 DUPLICATE API CALL DETECTED! 🚨')
    log.debug(`   URL: ${method} ${url}`)
    log.debug(`   Time since last call: ${Math.trunc(now - previous.last)}ms`)
    log.debug(`   Total calls to this endpoint: ${count}`)
    return true
  }

  private remember(key: string, call: { last: number; count: number }) {
    this.calls.delete(key)
    this.calls.set(key, call)
    if (this.calls.size <= rememberedAddresses) return
    const [oldest] = this.calls.keys()
    if (oldest !== undefined) this.calls.delete(oldest)
  }
}
