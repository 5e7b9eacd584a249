import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SessionRefresh } from './SessionRefresh'

export type Fetch = (address: string, init?: RequestInit) => Promise<Response>

export interface RequestNeeds {
  kept: KeptSession
  refresh: Pick<SessionRefresh, 'run' | 'failure'>
  /** The account API's root. Its answers depend on where the reader signed in. */
  accountApi: string
  /** Tokens go to these origins, and to nobody else. */
  mayKnowReader: (address: string) => boolean
  /** Sends what brings or carries tokens. */
  fetchWithTokens: Fetch
}

const userArea = '/user-area/resource'
const withoutBody = [101, 204, 205, 304]

/** Requests in the reader's name. */
export class ReaderRequests {
  constructor(private readonly needs: RequestNeeds) {}

  async fetch(address: string, init: RequestInit = {}): Promise<Response> {
    const { kept, refresh, mayKnowReader } = this.needs
    if (!kept.isSignedIn || !mayKnowReader(address)) return fetch(address, init)
    const reader = kept.reader?.uid
    const token = this.tokenFor(address)
    let answer = await this.send(address, init, token)
    let hasEnded = false
    if (answer.status === 401 && kept.reader?.uid === reader) {
      // Another request may have brought new tokens while this one was on its way.
      const isRenewed = this.tokenFor(address) !== token || (await refresh.run({ force: true }))
      if (isRenewed && kept.reader?.uid === reader)
        answer = await this.send(address, init, this.tokenFor(address))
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

  private send(address: string, init: RequestInit, token: string): Promise<Response> {
    const headers = new Headers(init.headers)
    headers.set('Authorization', `Bearer ${token}`)
    return this.needs.fetchWithTokens(this.withWebAppFlag(address), { ...init, headers })
  }

  /** Each part of the account API knows the reader by another of their tokens. */
  private tokenFor(address: string): string {
    const { kept } = this.needs
    const { pathname } = new URL(address)
    if (pathname.endsWith('/user/edit')) return kept.accessToken
    if (pathname.endsWith('/api/chat')) return kept.subscriptionToken || kept.accessToken
    const isList = pathname.endsWith(userArea)
    return (isList && !kept.isFromIdentityServer && kept.subscriptionToken) || kept.areaToken
  }

  private withWebAppFlag(address: string): string {
    const { kept, accountApi } = this.needs
    if (!kept.isFromIdentityServer || !address.startsWith(accountApi)) return address
    return `${address}${address.includes('?') ? '&' : '?'}webapp=true`
  }
}
