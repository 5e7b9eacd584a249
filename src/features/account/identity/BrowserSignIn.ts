import { log } from '@/core/diagnostics/log'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { ApiException } from '@/core/network/failures/ApiException'
import type { KeptSession } from '@/core/session/KeptSession'
import { parseJsonLeniently } from '@/core/text/json'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'
import { randomBytes } from '@/platform/randomBytes/randomBytes'
import type { AuthSessionTokens } from '../data/sessions'
import type { KeycloakConfig } from './KeycloakConfig'
import type { KeycloakRopcClient } from './KeycloakRopcClient'

type Company = 'google' | 'apple'

interface Needs {
  config: Pick<KeycloakConfig, 'authorizationEndpoint' | 'clientId' | 'redirectUri'>
  identity: Pick<KeycloakRopcClient, 'requestCodeGrant'>
  kept: Pick<KeptSession, 'isUnheard' | 'browserWish'>
  /** Gives the address by which the reader comes back; nothing when they change their mind. */
  openBrowser: (page: string, redirectUri: string) => Promise<string | undefined>
}

/** Signing in on the identity server's own pages, in the system's browser. They lead on to Google or Apple. */
export class BrowserSignIn {
  /** How the browser has started the app anew. */
  private startLink: string | undefined

  constructor(private readonly needs: Needs) {}

  /**
   * Android may end the app while its reader is in the browser, whose way back then starts it. Gives the company whose
   * account they had chosen: the next sign-in with it goes on from there.
   */
  takeUp(startLink: string): Company | undefined {
    const { config, kept } = this.needs
    const isBack = config.redirectUri !== '' && startLink.startsWith(config.redirectUri)
    const wish = isBack ? wishFrom(kept.browserWish) : undefined
    // Anybody can send such an address.
    if (!wish || answerIn(startLink).get('state') !== wish.state) return undefined
    this.startLink = startLink
    return wish.provider
  }

  /** Nothing when the reader changes their mind. */
  async signIn(provider: Company): Promise<AuthSessionTokens | undefined> {
    const { config, identity, kept, openBrowser } = this.needs
    const { startLink } = this
    this.startLink = undefined
    const last = wishFrom(kept.browserWish)
    // Android shows a page that was left once more in place of a new one, and that answers to its own wish.
    const wish = startLink || last?.provider === provider ? last : newWish()
    // Somebody has signed in and out again since it came back.
    if (!wish) return undefined
    const { state, codeVerifier } = wish
    kept.browserWish = JSON.stringify({ provider, state, codeVerifier })
    const query = new URLSearchParams({
      client_id: config.clientId,
      redirect_uri: config.redirectUri,
      response_type: 'code',
      scope: 'openid profile email',
      state,
      code_challenge: textOf(bytesOf(hashSha256Hex(codeVerifier))),
      code_challenge_method: 'S256',
      kc_idp_hint: provider,
      // Whoever the browser remembers has left: the reader says anew who they are.
      ...(kept.isUnheard && { prompt: 'login' }),
    })
    const page = `${config.authorizationEndpoint}?${query}`
    const address = startLink ?? (await openBrowser(page, config.redirectUri).catch(refuseWindow))
    // A window that has broken with this page counts as closed, and may still come back: the app then starts in it.
    if (!address) return undefined
    kept.browserWish = ''
    const code = codeIn(address, state)
    if (!code) return undefined
    const tokens = await identity.requestCodeGrant(code, codeVerifier)
    // The browser remembers this reader now.
    kept.isUnheard = false
    return tokens
  }
}

/** That says nothing of the reader's account. */
function refuseWindow(error: unknown): never {
  log.debug(`No window for the sign-in: ${error}`)
  const message = 'No se abrió la ventana para ingresar. Revisa si tu navegador la bloqueó.'
  throw new ApiException(message, { kind: 'request', cause: error })
}

const newWish = () => ({ state: textOf(randomBytes(16)), codeVerifier: textOf(randomBytes(32)) })

/** Only we have written it. */
const wishFrom = (text: string) =>
  parseJsonLeniently(text) as (ReturnType<typeof newWish> & { provider: Company }) | undefined

const answerIn = (address: string) => new URLSearchParams(address.split(/[?#]/, 2)[1])

function codeIn(address: string, state: string): string | undefined {
  const answer = answerIn(address)
  const error = answer.get('error')
  if (error === 'access_denied') return undefined
  const code = answer.get('code')
  // An answer to a question that we didn't ask would sign the reader in as somebody else.
  if (error || !code || answer.get('state') !== state) {
    const isIll = error === 'server_error' || error === 'temporarily_unavailable'
    const message = keepFromTranslator(readable(answer.get('error_description') ?? ''))
    throw new ApiException(message, { statusCode: isIll ? 503 : undefined })
  }
  return code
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
