import { redactSecrets } from '@/core/diagnostics/secrets/redact'

interface RecentRequest {
  readonly method: string
  /** Without its secrets. */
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
    this.requests.push({ ...request, url: redactSecrets(request.url) })
  }

  /** The newest last. */
  all(): readonly RecentRequest[] {
    return [...this.requests]
  }
}
