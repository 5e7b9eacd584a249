/** The address of an author's page, absolute or relative to the site; nothing for any other text. */
export function normalizeAuthorLink(text: string, siteUrl: string): string | undefined {
  const link = text.trim()
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(link)?.[1]?.toLowerCase()
  if (link === '' || /\s/.test(link)) return undefined
  if (scheme !== undefined && scheme !== 'http' && scheme !== 'https') return undefined
  try {
    const url = new URL(scheme ? link : `/${link.replace(/^\/+/, '')}`, siteUrl)
    return url.hostname === '' ? undefined : url.href
  } catch {
    return undefined
  }
}
