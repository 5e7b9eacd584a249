import { expect, test } from 'vitest'
import { Environment } from '@/core/config/environment'
import { isHandBack } from '../recovery/isHandBack'
import { KeycloakConfig } from './KeycloakConfig'

const built = {
  KEYCLOAK_FRONTEND_URL: 'https://id.kovarelo.example/',
  KEYCLOAK_REALM: 'kovarelo',
  KEYCLOAK_CLIENT_ID: 'app',
  KEYCLOAK_BUNDLE_ID: 'com.kovarelo.app',
}

function configured(
  published: Record<string, string> = {},
  changes = {},
  platform = 'android',
  webRedirect?: string,
) {
  const config = {
    getString: (key: string) => published[key] ?? '',
    getFlag: () => true,
  }
  const environment = new Environment('https://kovarelo.example', { ...built, ...changes })
  return new KeycloakConfig({ environment, config, platform, webRedirect })
}

test('what the newsroom publishes goes before what was built in, and holds until something else comes', () => {
  const published: Record<string, string> = { keycloak_realm: ' lectores ', keycloak_client_id: '   ' }
  const config = configured(published)
  const token = 'https://id.kovarelo.example/realms/lectores/protocol/openid-connect/token'
  expect([config.clientId, config.tokenEndpoint]).toEqual(['app', token])
  published.keycloak_realm = ''
  expect(config.realm).toBe('lectores')
})

test.each([
  ['no address of its own', {}, {}, 'android', 'com.kovarelo.app:/oauth2redirect'],
  ['one for all phones', { keycloak_redirect_uri: 'kovarelo://todos' }, {}, 'ios', 'kovarelo://todos'],
  [
    'one for this kind',
    { keycloak_redirect_uri: 'kovarelo://todos' },
    { KEYCLOAK_REDIRECT_URI_IOS: 'x' },
    'ios',
    'kovarelo://todos',
  ],
  [
    'the mark of a missing one',
    {},
    { KEYCLOAK_REDIRECT_URI: 'not found' },
    'ios',
    'com.kovarelo.app:/oauth2redirect',
  ],
])('the way back to the app with %s', (_, published, changes, platform, expected) => {
  expect(configured(published, changes, platform).redirectUri).toBe(expected)
})

test.each([
  [{}, true],
  [{ KEYCLOAK_CLIENT_ID: 'not found' }, false],
  [{ KEYCLOAK_FRONTEND_URL: '' }, false],
])('with %j the server can be used: %s', (changes, expected) => {
  const config = configured({}, changes)
  expect([config.isLoginEnabled, config.resetCredentialsUrl !== undefined]).toEqual([expected, expected])
})

test.each([
  ['https://id.kovarelo.example/oauth2redirect', true],
  ['https://kovarelo.example/oauth2redirect', false],
  [undefined, true],
])('its pages are shown inside an app that it leads back to by %s: %s', (webRedirect, expected) => {
  expect(configured({}, {}, 'web', webRedirect).hasPagesInApp).toBe(expected)
})

const app = { redirectUri: 'com.kovarelo.app:/oauth2redirect', frontendUrl: 'https://id.kovarelo.example' }
const browser = { ...app, redirectUri: 'https://kovarelo.example/oauth2redirect' }
test.each([
  ['com.kovarelo.app:/oauth2redirect?x=1', app, true],
  ['https://id.kovarelo.example/realms/kovarelo/login-actions/authenticate?x', app, true],
  ['https://id.kovarelo.example/realms/kovarelo/login-actions/reset-credentials', app, false],
  ['https://other.example/login-actions/authenticate', app, false],
  ['https://kovarelo.example/ayuda', browser, false],
  ['https://kovarelo.example/oauth2redirect?x=1', browser, true],
  ['about:blank', browser, false],
])('%s ends the page for a forgotten password: %s', (address, config, expected) => {
  expect(isHandBack(address, config)).toBe(expected)
})
