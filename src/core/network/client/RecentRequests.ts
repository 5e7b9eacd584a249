import { redactSecrets } from '@/core/diagnostics/secrets/redact'
import type { CallFacts } from '../failures/ApiDiagnostics'

interface RecentRequest {
  readonly method: string
  readonly url: string
  /** 0 when no answer came. */
  readonly status: number
  readonly startedAt: number
  readonly milliseconds: number
  readonly fromCache: boolean
  /** Nothing of what was kept. */
  readonly facts?: CallFacts
}

/** The last requests, for a developer who looks for what the app asked and for whoever records that one has failed. */
export class RecentRequests {
  private readonly requests: RecentRequest[] = []

  constructor(private readonly limit = 100) {}

  note(request: RecentRequest) {
    if (this.requests.length === this.limit) this.requests.shift()
    this.requests.push(request)
  }

  /** Of the last one to that address, whatever it asked for there. */
  factsOf(method: string, url: string): CallFacts | undefined {
    const path = pathOnly(url)
    return this.requests.filter((each) => each.method === method && pathOnly(each.url) === path).at(-1)?.facts
  }

  /** The newest last, without their secrets. Those are looked for here: nearly nobody ever asks. */
  all(): readonly RecentRequest[] {
    return this.requests.map((request) => ({ ...request, url: redactSecrets(request.url) }))
  }
}

export const pathOnly = (address: string) => address.replace(/[?#].*$/s, '')
