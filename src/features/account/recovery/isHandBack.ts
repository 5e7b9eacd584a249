import type { KeycloakConfig } from '../identity/KeycloakConfig'

/**
 * Whether the identity server's page leads back to the app: to the app's own address, or to the sign-in page that
 * follows on the new password. An address of the web needs more than its scheme to be ours.
 */
export function isHandBack(
  address: string,
  { redirectUri, frontendUrl }: Pick<KeycloakConfig, 'redirectUri' | 'frontendUrl'>,
): boolean {
  const target = partsOf(address)
  const redirect = partsOf(redirectUri)
  const server = partsOf(frontendUrl)
  if (!target) return false
  if (redirect && target.protocol === redirect.protocol) {
    const isOfTheWeb = /^https?:$/.test(redirect.protocol)
    if (!isOfTheWeb || (target.host === redirect.host && target.pathname === redirect.pathname)) return true
  }
  return target.host === server?.host && target.pathname.includes('/login-actions/authenticate')
}

function partsOf(address: string): URL | undefined {
  try {
    return new URL(address)
  } catch {
    return undefined
  }
}
