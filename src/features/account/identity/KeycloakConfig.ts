import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { TextKey } from '@/core/config/remoteConfigDefaults'
import type { SettingKey } from '@/core/config/settings'
import { log } from '@/core/diagnostics/log'

interface Source {
  /** In the order in which they are asked; a published value goes before the build's own. */
  published: readonly TextKey[]
  built: readonly SettingKey[]
}

interface Needs {
  environment: Pick<Environment, 'get'>
  config: Pick<RemoteConfigService, 'getString' | 'getFlag'>
  platform: string
  /** Where a browser comes back to; phones come back by the app's own scheme. */
  webRedirect?: string
}

/** Where the identity server is, and how this app is known there. */
export class KeycloakConfig {
  /** What was published once holds until something else is. */
  private readonly lastPublished = new Map<Source, string>()

  constructor(private readonly needs: Needs) {}

  get frontendUrl() {
    return this.read(sources.frontendUrl)
  }
  get realm() {
    return this.read(sources.realm)
  }
  get clientId() {
    return this.read(sources.clientId)
  }
  get bundleId() {
    return this.read(sources[this.isIos ? 'bundleIdIos' : 'bundleIdAndroid'])
  }
  get redirectUri(): string {
    if (this.needs.webRedirect) return this.needs.webRedirect
    const uri = this.read(sources[this.isIos ? 'redirectUriIos' : 'redirectUriAndroid'])
    return uri || (this.bundleId && `${this.bundleId}:/oauth2redirect`)
  }
  get logoutRedirectUri(): string {
    return (
      this.read(sources[this.isIos ? 'logoutRedirectUriIos' : 'logoutRedirectUriAndroid']) || this.redirectUri
    )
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

  private get isIos() {
    return this.needs.platform === 'ios'
  }

  private get realmAddress() {
    return `${this.frontendUrl.replace(/\/$/, '')}/realms/${this.realm}`
  }

  private read(source: Source): string {
    const { config, environment } = this.needs
    const published = source.published.map((key) => config.getString(key).trim()).find(Boolean)
    if (published) this.lastPublished.set(source, published)
    return (
      this.lastPublished.get(source) ??
      source.built.map((key) => environment.get(key)).find((value) => value !== undefined) ??
      ''
    )
  }
}

const sources = {
  frontendUrl: { published: ['keycloak_frontend_url'], built: ['KEYCLOAK_FRONTEND_URL'] },
  realm: { published: ['keycloak_realm'], built: ['KEYCLOAK_REALM'] },
  clientId: { published: ['keycloak_client_id'], built: ['KEYCLOAK_CLIENT_ID'] },
  bundleIdAndroid: {
    published: ['keycloak_bundle_id_android', 'keycloak_bundle_id'],
    built: ['KEYCLOAK_BUNDLE_ID_ANDROID', 'KEYCLOAK_BUNDLE_ID'],
  },
  bundleIdIos: {
    published: ['keycloak_bundle_id_ios', 'keycloak_bundle_id'],
    built: ['KEYCLOAK_BUNDLE_ID_IOS', 'KEYCLOAK_BUNDLE_ID'],
  },
  redirectUriAndroid: {
    published: ['keycloak_redirect_uri_android', 'keycloak_redirect_uri'],
    built: ['KEYCLOAK_REDIRECT_URI_ANDROID', 'KEYCLOAK_REDIRECT_URI'],
  },
  redirectUriIos: {
    published: ['keycloak_redirect_uri_ios', 'keycloak_redirect_uri'],
    built: ['KEYCLOAK_REDIRECT_URI_IOS', 'KEYCLOAK_REDIRECT_URI'],
  },
  logoutRedirectUriAndroid: {
    published: [
      'keycloak_logout_redirect_uri_android',
      'keycloak_logout_redirect_uri',
      'keycloak_redirect_uri_android',
      'keycloak_redirect_uri',
    ],
    built: ['KEYCLOAK_LOGOUT_REDIRECT_URI_ANDROID', 'KEYCLOAK_LOGOUT_REDIRECT_URI'],
  },
  logoutRedirectUriIos: {
    published: [
      'keycloak_logout_redirect_uri_ios',
      'keycloak_logout_redirect_uri',
      'keycloak_redirect_uri_ios',
      'keycloak_redirect_uri',
    ],
    built: ['KEYCLOAK_LOGOUT_REDIRECT_URI_IOS', 'KEYCLOAK_LOGOUT_REDIRECT_URI'],
  },
} satisfies Record<string, Source>
