import { generateKeyPairSync } from 'node:crypto'
import type { Configuration, Provider, TokenEndpointGrantContext } from 'oidc-provider'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { signInByPassword } from '../../server/askers/signInByPassword'
import { Refusal } from '../../server/Refusal'
import type { Asked } from '../../server/Server'
import { tellFailure } from '../../server/tellFailure'
import { problemPage, signedOutPage, signOutPage } from './pages'

const day = 86_400
const scope = 'openid profile email'

export const wrongPassword = 'El correo o la contraseña no coinciden.'

const slowDown = 'slow_down'

export const signInPath = '/login-actions/authenticate'

/** The protocol's side of the identity server. `issuer` is the name that it signs with; `isApp` says who may get a code. */
export async function identityProvider(
  issuer: string,
  readers: Readers,
  isApp: (address: string, asked: Asked) => boolean,
): Promise<Provider> {
  // Loaded with the first reader who signs in this way: a start must not wait for it.
  const { Provider, errors, interactionPolicy } = await import('oidc-provider')
  const policy = interactionPolicy.base()
  // The newspaper's own app: nobody has to allow it to know them.
  policy.get('consent')?.checks.remove('native_client_prompt')
  // Whoever knew the old password may have begun to sign in with it, or a request of theirs may have been under way.
  const { Check } = interactionPolicy
  policy.get('login')?.checks.add(
    new Check('password_changed', 'The password is another one by now', 'login_required', ({ oidc }) => {
      const { accountId, amr = [] } = oidc.session ?? {}
      return accountId !== undefined && !amr.includes(readers.accounts.passwordMark(accountId))
    }),
  )
  const openid = '/protocol/openid-connect'

  const configuration: Configuration = {
    adapter: (model) => readers.identity.adapter(model),
    clients: [
      {
        client_id: 'kovarelo-app',
        application_type: 'native',
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token', 'password'],
        // At least one has to stand here; `isApp` decides.
        redirect_uris: ['com.kovarelo.app:/oauth2redirect'],
        post_logout_redirect_uris: ['http://localhost/', 'com.kovarelo.app:/logout'],
      },
    ],
    routes: {
      authorization: `${openid}/auth`,
      token: `${openid}/token`,
      userinfo: `${openid}/userinfo`,
      jwks: `${openid}/certs`,
      end_session: `${openid}/logout`,
      revocation: `${openid}/revoke`,
    },
    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true },
      rpInitiatedLogout: {
        enabled: true,
        logoutSource: (ctx, form) => {
          ctx.body = signOutPage(form)
        },
        postLogoutSuccessSource: (ctx) => {
          ctx.body = signedOutPage()
        },
      },
    },
    renderError: (ctx) => {
      ctx.type = 'html'
      ctx.body = problemPage(
        'La solicitud para ingresar no está completa. Vuelve a la aplicación e inténtalo de nuevo.',
      )
    },
    jwks: { keys: [JSON.parse(readers.secret('identity-key', newSigningKey))] },
    cookies: { keys: [readers.secret('identity-cookies')] },
    interactions: { policy, url: (_, { uid }) => `/realms/kovarelo${signInPath}/${uid}` },
    // By which other company's account the reader wants to enter.
    extraParams: ['kc_idp_hint'],
    claims: { openid: ['sub'], profile: ['name', 'preferred_username'], email: ['email'] },
    conformIdTokenClaims: false,
    findAccount: (_, uid) => {
      const reader = readers.accounts.find(uid)
      return reader && { accountId: uid, claims: () => ({ sub: uid, ...claimsOf(reader) }) }
    },
    loadExistingGrant: async ({ oidc: { provider, client, session } }) => {
      const { clientId = '' } = client ?? {}
      const known = session?.grantIdFor(clientId)
      return (known && (await provider.Grant.find(known))) || grantFor(provider, clientId, session?.accountId)
    },
    issueRefreshToken: (_, client) => client.grantTypeAllowed('refresh_token'),
    // A lost answer must not sign a reader out.
    rotateRefreshToken: false,
    clientBasedCORS: () => true,
    ttl: {
      AccessToken: day,
      AuthorizationCode: 60,
      Grant: 90 * day,
      IdToken: day,
      Interaction: 3600,
      RefreshToken: 90 * day,
      Session: 14 * day,
    },
  }
  const provider = new Provider(issuer, configuration)
  provider.Client.prototype.redirectUriAllowed = (address) => isApp(address, Provider.ctx!)
  provider.use(async (ctx, next) => {
    await next()
    speakSpanish(ctx.body)
  })

  provider.on('server_error', ({ method, originalUrl }, error) => tellFailure(method, originalUrl, error))

  provider.registerGrantType<{ username?: string; password?: string }>(
    'password',
    async (ctx) => {
      const { username = '', password = '' } = ctx.oidc.params
      const reader = await signInByPassword(ctx.req, readers, username, password).catch((error) => {
        throw error instanceof Refusal ? new errors.CustomOIDCProviderError(slowDown, error.message) : error
      })
      if (!reader) throw new errors.CustomOIDCProviderError('invalid_grant', wrongPassword)
      ctx.body = await tokensFor(reader, ctx)
    },
    ['username', 'password', 'scope'],
  )
  return provider
}

const descriptions: Record<string, string> = {
  invalid_grant: 'Tu sesión terminó. Ingresa de nuevo.',
  invalid_token: 'Tu sesión terminó. Ingresa de nuevo.',
}

/** The app shows the description of an error to the reader. */
function speakSpanish(body: unknown): void {
  if (typeof body !== 'object' || body === null || !('error' in body) || !('error_description' in body))
    return
  if (body.error === slowDown || body.error_description === wrongPassword) return
  body.error_description =
    descriptions[String(body.error)] ?? 'No pudimos iniciar tu sesión. Inténtalo de nuevo.'
}

async function tokensFor(reader: Account, ctx: TokenEndpointGrantContext): Promise<object> {
  const { provider, client } = ctx.oidc
  const grant = await grantFor(provider, client.clientId, reader.uid)
  const source = { accountId: reader.uid, client, grantId: grant.jti, gty: 'password', scope }
  const accessToken = await new provider.AccessToken(source).save()
  const refreshToken = await new provider.RefreshToken({ ...source, rotations: 0 }).save()
  const idToken = Object.assign(new provider.IdToken({ sub: reader.uid, ...claimsOf(reader) }, { ctx }), {
    scope,
  })
  return {
    access_token: accessToken,
    refresh_token: refreshToken,
    id_token: await idToken.issue({ use: 'idtoken' }),
    expires_in: day,
    token_type: 'Bearer',
    scope,
  }
}

async function grantFor(provider: Provider, clientId: string, accountId?: string) {
  const grant = new provider.Grant({ clientId, accountId })
  grant.addOIDCScope(scope)
  await grant.save()
  return grant
}

function claimsOf({ email, firstName, lastName }: Account) {
  return { name: `${firstName} ${lastName}`, preferred_username: email, email }
}

function newSigningKey(): string {
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 })
  return JSON.stringify({ ...privateKey.export({ format: 'jwk' }), use: 'sig', alg: 'RS256' })
}
