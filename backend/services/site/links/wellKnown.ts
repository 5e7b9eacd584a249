import type { Server } from '../../../server/Server'

const appId = 'com.kovarelo.app'
const appleTeam = process.env.APPLE_TEAM_ID ?? 'KOVARELO01'
/** Without one of its own, the newsroom vouches for builds with the key that every project for Android begins with. */
const androidFingerprints = process.env.ANDROID_CERT_FINGERPRINTS?.split(',') ?? [
  'FA:C6:17:45:DC:09:03:78:6F:B9:ED:E6:2A:96:2B:39:9F:73:48:F0:BB:6F:89:9B:83:32:66:75:91:03:3B:9C',
]
/** What the system must leave to its browser, although it stands at our address. */
const notForTheApp = ['/files/*', '/realms/*', '/auth/*', '/session/*', '/_newsroom/*', '/.well-known/*']

/** By these the phones' systems check that the newspaper's links may open in its app. */
export function wellKnown(server: Server): void {
  server.get('/.well-known/assetlinks.json', async () => [
    {
      relation: ['delegate_permission/common.handle_all_urls', 'delegate_permission/common.get_login_creds'],
      target: {
        namespace: 'android_app',
        package_name: appId,
        sha256_cert_fingerprints: androidFingerprints,
      },
    },
  ])

  const appIDs = [`${appleTeam}.${appId}`]
  const components = [
    ...notForTheApp.map((path) => ({ '/': path, exclude: true })),
    { '/': '*', '?': { webview: '*' }, exclude: true },
    { '/': '*' },
  ]
  for (const path of ['/.well-known/apple-app-site-association', '/apple-app-site-association']) {
    server.get(path, async (_, reply) =>
      reply
        .type('application/json')
        .send({ applinks: { details: [{ appIDs, components }] }, webcredentials: { apps: appIDs } }),
    )
  }
}
