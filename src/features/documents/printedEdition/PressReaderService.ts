import { log } from '@/core/diagnostics/log'
import { isJsonObject } from '@/core/text/json'

interface Needs {
  call: () => Promise<unknown>
  addBreadcrumb: (name: string, fields: Record<string, unknown>) => void
}

interface NativeResult extends Record<string, unknown> {
  ok: boolean
  reason: string
}

/** Where the printed edition opens: in the phone's own reader for it, or on the site's page. */
export class PressReaderService {
  /** A reader that has failed once isn't asked again before the app starts anew. */
  private hasFailed = false

  constructor(private readonly needs: Needs) {}

  /** True when the reader has opened; otherwise the site's page has to do. */
  async open(): Promise<boolean> {
    if (this.hasFailed) {
      this.noteFallback('session_circuit_breaker_enabled')
      return false
    }
    try {
      const result = readNativeResult(await this.needs.call())
      if (result.ok) return true
      this.noteFallback(result.reason, result)
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string }
      if (code) this.noteFallback(`platform_exception:${code}`, { message })
      else this.noteFallback('native_invocation_exception', { error: String(error) })
    }
    this.hasFailed = true
    return false
  }

  private noteFallback(reason: string, payload?: Record<string, unknown>) {
    log.debug(`PressReader: fallback to web (${reason})`)
    this.needs.addBreadcrumb('pressreader_native_fallback', {
      reason,
      ...(payload && { native_payload: payload }),
    })
  }
}

function readNativeResult(answer: unknown): NativeResult {
  if (typeof answer === 'boolean') return { ok: answer, reason: 'legacy_boolean_result' }
  if (isJsonObject(answer))
    return { ...answer, ok: answer.ok === true, reason: String(answer.reason ?? 'unknown_reason') }
  return { ok: false, reason: `unexpected_result_type:${typeof answer}` }
}
