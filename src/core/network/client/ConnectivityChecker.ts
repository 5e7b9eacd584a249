import { withTimeLimit } from './withTimeLimit'

const probeTimeout = 3_000

/**
 * The pages that are asked whether the network leads anywhere: the accounts' server first, then others, so that one
 * server that is down is no lost connection.
 */
export function connectivityProbeTargets(accountsUrl: string | undefined, others: string[]): string[] {
  const origin = originOf(accountsUrl)
  return origin ? [origin, ...others.filter((page) => originOf(page) !== origin)] : others
}

function originOf(url = ''): string | undefined {
  const [, origin] = /^(https?:\/\/[^/?#\s]+)/i.exec(url) ?? []
  return origin
}

/** Finds out whether the internet can be reached, by asking. */
export class ConnectivityChecker {
  constructor(
    private readonly targets: readonly string[],
    private readonly request: typeof fetch = (input, init) => fetch(input, init),
  ) {}

  /** True at the first page that answers; nothing to ask counts as reachable. */
  async hasInternet(signal?: AbortSignal): Promise<boolean> {
    for (const target of this.targets) if (await this.probeUrl(target, signal)) return true
    return this.targets.length === 0
  }

  async probeUrl(url: string, signal?: AbortSignal): Promise<boolean> {
    if (signal?.aborted) return false
    const headers = { 'cache-control': 'no-cache' }
    // Whether somebody answers is all there is to know: no page is loaded for it.
    const ask = (limit: AbortSignal) => this.request(url, { method: 'HEAD', headers, signal: limit })
    try {
      const { status } = await withTimeLimit(probeTimeout, ask, signal)
      return status >= 200 && status < 400
    } catch {
      return false
    }
  }
}
