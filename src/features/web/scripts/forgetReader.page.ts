/** Said in the app, whoever reads. Without them the page would ask again. */
const consent = ['cookies-info', 'kovarelo-gdpr']

/** Takes away all that the site has kept about another reader, and loads the page anew. */
export default async function forgetReader(): Promise<void> {
  for (const storage of [localStorage, sessionStorage]) storage.clear()
  const databases = (await indexedDB.databases?.()) ?? []
  for (const { name } of databases) if (name) indexedDB.deleteDatabase(name)
  const end = 'expires=Thu, 01 Jan 1970 00:00:00 GMT'
  const domains = location.hostname.split('.').map((_, index, parts) => parts.slice(index).join('.'))
  for (const pair of document.cookie.split('; ')) {
    const name = pair.split('=')[0]!
    if (consent.includes(name)) continue
    for (const place of ['', ...domains.map((domain) => `domain=.${domain}; `)]) {
      // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in older web views
      document.cookie = `${name}=; path=/; ${place}${end}`
    }
  }
  location.reload()
}
