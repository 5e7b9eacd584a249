import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { TextKey } from '@/core/config/remoteConfigDefaults'
import { log } from '@/core/diagnostics/log'

/** As the newsroom publishes it. The build has the same settings, named in capitals. */
type Key = Extract<TextKey, `keycloak_${string}`>

export interface IdentityNeeds {
  environment: Pick<Environment, 'get'>
  config: Pick<RemoteConfigService, 'getString' | 'getFlag'>
  /** "android", "ios" or "web". */
  platform: string
  /** Where a browser comes back to; phones come back by the app's own scheme. */
  webRedirect?: string
}

/** Where the identity server is, and how this app is known there. */
export class KeycloakConfig {
  /** What was published once holds until something else is. */
  private readonly lastPublished = new Map<Key, string>()

  constructor(private readonly needs: IdentityNeeds) {}

  get frontendUrl() {
    return this.read('keycloak_frontend_url')
  }
  get realm() {
    return this.read('keycloak_realm')
  }
  get clientId() {
    return this.read('keycloak_client_id')
  }
  get bundleId() {
    return this.read(`keycloak_bundle_id_${this.phone}`, 'keycloak_bundle_id')
  }
  get redirectUri(): string {
    if (this.needs.webRedirect) return this.needs.webRedirect
    const uri = this.read(`keycloak_redirect_uri_${this.phone}`, 'keycloak_redirect_uri')
    return uri || (this.bundleId && `${this.bundleId}:/oauth2redirect`)
  }
  get logoutRedirectUri(): string {
    const uri = this.read(
      `keycloak_logout_redirect_uri_${this.phone}`,
      'keycloak_logout_redirect_uri',
      `keycloak_redirect_uri_${this.phone}`,
      'keycloak_redirect_uri',
    )
    return uri || this.redirectUri
  }

  get isComplete(): boolean {
    return [this.frontendUrl, this.realm, this.clientId, this.bundleId].every(Boolean)
  }

  /** Whether readers sign in there, and not only with the account API. */
  get isLoginEnabled(): boolean {
    return this.isComplete && this.redirectUri !== '' && this.needs.config.getFlag('auth_keycloak_enabled')
  }

  get tokenEndpoint() {
    return `${this.realmAddress}/protocol/openid-connect/token`
  }
  get authorizationEndpoint() {
    return `${this.realmAddress}/protocol/openid-connect/auth`
  }

  /** The server's own page for a forgotten password. */
  get resetCredentialsUrl(): string | undefined {
    if (!this.isComplete || !this.redirectUri) {
      log.debug('?? [KEYCLOAK] Configuración incompleta para reset password URL')
      return undefined
    }
    const query = new URLSearchParams({ client_id: this.clientId, redirect_uri: this.redirectUri })
    return `${this.realmAddress}/login-actions/reset-credentials?${query}`
  }

  /** A browser shows such a page inside the app, and tells when it is done, only where both have one address. */
  get hasPagesInApp(): boolean {
    const { webRedirect } = this.needs
    return !webRedirect || new URL(this.frontendUrl, webRedirect).origin === new URL(webRedirect).origin
  }

  printConfiguration() {
    const lines = [
      '🔍 [KEYCLOAK] VERIFICACIÓN DE CONFIGURACIÓN',
      '━'.repeat(45),
      `Bundle ID (platform-aware): ${this.bundleId}`,
      `Client ID configurado: ${this.clientId}`,
      `Frontend URL: ${this.frontendUrl}`,
      `Realm: ${this.realm}`,
      `Redirect URI: ${this.redirectUri}`,
      `Logout Redirect URI: ${this.logoutRedirectUri}`,
    ]
    for (const line of lines) log.debug(line)
    if (!this.isComplete) log.debug('⚠️ [KEYCLOAK] Configuración incompleta. Wrapper no inicializado.')
  }

  private get phone() {
    return this.needs.platform === 'ios' ? 'ios' : 'android'
  }

  private get realmAddress() {
    return `${this.frontendUrl.replace(/\/$/, '')}/realms/${this.realm}`
  }

  /** The first that there is: of what is published, else of what the build has. */
  private read(...keys: [Key, ...Key[]]): string {
    const { config, environment } = this.needs
    const published = keys.map((key) => config.getString(key).trim()).find(Boolean)
    if (published) this.lastPublished.set(keys[0], published)
    const built = keys.map((key) => environment.get(key.toUpperCase() as Uppercase<Key>))
    return this.lastPublished.get(keys[0]) ?? built.find((value) => value !== undefined) ?? ''
  }
}
