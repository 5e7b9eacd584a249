import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { ApiException } from '@/core/network/failures/ApiException'
import { randomBytes } from '@/platform/randomBytes/randomBytes'
import type { KeycloakConfig } from './KeycloakConfig'

type Config = Pick<KeycloakConfig, 'authorizationEndpoint' | 'clientId' | 'redirectUri'>
type OpenBrowser = (page: string, redirectUri: string) => Promise<string | undefined>

interface Wish {
  provider: 'google' | 'apple'
  /** Whoever the browser remembers has left: the reader says anew who they are. */
  isAnew: boolean
}

/**
 * Lets the reader sign in on the identity server's own pages, which lead on to Google or Apple. Gives the code for the
 * tokens and the secret that only this app knows; nothing when the reader changes their mind.
 */
export async function authorize(config: Config, { provider, isAnew }: Wish, openBrowser: OpenBrowser) {
  const [state, codeVerifier] = [textOf(randomBytes(16)), textOf(randomBytes(32))]
  const query = new URLSearchParams({
    client_id: config.clientId,
    redirect_uri: config.redirectUri,
    response_type: 'code',
    scope: 'openid profile email',
    state,
    code_challenge: textOf(bytesOf(hashSha256Hex(codeVerifier))),
    code_challenge_method: 'S256',
    kc_idp_hint: provider,
    ...(isAnew && { prompt: 'login' }),
  })
  const address = await openBrowser(`${config.authorizationEndpoint}?${query}`, config.redirectUri)
  if (address === undefined) return undefined
  const answer = new URLSearchParams(address.split(/[?#]/, 2)[1])
  const error = answer.get('error')
  if (error === 'access_denied') return undefined
  const code = answer.get('code')
  // An answer to a question that we didn't ask would sign the reader in as somebody else.
  if (error || !code || answer.get('state') !== state)
    throw new ApiException(readable(answer.get('error_description') ?? ''))
  return { code, codeVerifier }
}

/** A bare code such as "invalid_request" tells a reader nothing. */
function readable(message: string): string {
  const [text = ''] = message.trim().split(' (', 1)
  const isCode = text === '' || (text.includes('_') && !text.includes(' '))
  return isCode ? 'No se pudo completar el inicio de sesión.' : text.trim()
}

function bytesOf(hex: string): Uint8Array {
  return Uint8Array.from(hex.match(/../g) ?? [], (byte) => Number.parseInt(byte, 16))
}

function textOf(bytes: Uint8Array): string {
  return btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=+$/, '')
}
