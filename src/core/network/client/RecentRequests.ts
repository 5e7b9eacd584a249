import { redactSecrets } from '@/core/diagnostics/secrets/redact'

interface RecentRequest {
  readonly method: string
  readonly url: string
  /** 0 when no answer came. */
  readonly status: number
  readonly startedAt: number
  readonly milliseconds: number
  readonly fromCache: boolean
}

/** The last requests, for a developer who looks for what the app asked and for tests. */
export class RecentRequests {
  private readonly requests: RecentRequest[] = []

  constructor(private readonly limit = 100) {}

  note(request: RecentRequest) {
    if (this.requests.length === this.limit) this.requests.shift()
    this.requests.push(request)
  }

  /** The newest last, without their secrets. Those are looked for here: nearly nobody ever asks. */
  all(): readonly RecentRequest[] {
    return this.requests.map((request) => ({ ...request, url: redactSecrets(request.url) }))
  }
}
