import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import type { KeptSession } from '@/core/session/KeptSession'
import { type ReaderCredential, readerTokens } from '@/core/session/ReaderCredential'
import type { SessionRefresh } from './SessionRefresh'

export type Fetch = (address: string, init?: RequestInit) => Promise<Response>

export interface RequestNeeds {
  kept: KeptSession
  refresh: Pick<SessionRefresh, 'run' | 'failure'>
  /** Whether this address may get the token that is meant for the server. */
  mayKnowReader: (address: string, server: ReaderCredential['server']) => boolean
  /** Sends what brings or carries tokens. */
  fetchWithTokens: Fetch
}

const withoutBody = [101, 204, 205, 304]

/** Requests in the reader's name. */
export class ReaderRequests {
  constructor(private readonly needs: RequestNeeds) {}

  async fetch(address: string, init: RequestInit = {}, credential?: ReaderCredential): Promise<Response> {
    const { kept, refresh, mayKnowReader } = this.needs
    if (!kept.isSignedIn) return fetch(address, init)
    const reader = kept.reader?.uid
    const { accessToken } = kept
    const shown = credential && mayKnowReader(address, credential.server) ? credential : undefined
    let answer = await this.send(address, init, shown)
    let hasEnded = false
    if (shown && answer.status === 401 && kept.reader?.uid === reader) {
      // Another request may have brought new tokens while this one was on its way.
      const isRenewed = kept.accessToken !== accessToken || (await refresh.run({ force: true }))
      if (isRenewed && kept.reader?.uid === reader) answer = await this.send(address, init, shown)
      // The session is as good as ever, only the way to a new token is closed: that is what the reader has to know.
      else if (kept.isSignedIn && refresh.failure !== undefined) throw refresh.failure
      hasEnded = !kept.isSignedIn
    }
    // Read to its end here: nobody gets an answer that was meant for a reader who has left.
    const text = await answer.text()
    if (kept.reader?.uid !== reader && !hasEnded)
      throw new ApiException(failureMessages.cancelled, { kind: 'cancelled' })
    const { status, headers } = answer
    return new Response(withoutBody.includes(status) ? null : text, { status, headers })
  }

  private send(address: string, init: RequestInit, credential?: ReaderCredential): Promise<Response> {
    if (!credential) return fetch(address, init)
    const { kept, fetchWithTokens } = this.needs
    const headers = new Headers(init.headers)
    headers.set('Authorization', `Bearer ${readerTokens[credential.token](kept)}`)
    const isTold = credential.tellsWebApp && kept.isFromIdentityServer
    const flag = isTold ? `${address.includes('?') ? '&' : '?'}webapp=true` : ''
    return fetchWithTokens(address + flag, { ...init, headers })
  }
}
