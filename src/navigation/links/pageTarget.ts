import { extractContentId, hasLetterIdSuffix } from './contentIds'
import { isPdfUrl } from './isPdfUrl'
import { type Link, withoutTrailingSlash } from './parseLink'
import type { NavigationTarget } from './targetLocation'

/** Pages that look like articles and are none, by how their addresses begin. */
const otherPages =
  '/login /home /kv /zona-usuario/ /mis-noticias /menu-personalizacion /club-brisala /club-beneficio /club-ahorro /club-perfil /club-mapa /chatbot /app/ /api/ /admin/ /espacio-de-debates/'.split(
    ' ',
  )

/** "/economia/un-titulo-de-2026-345678", or "/articulo/345678" by its number alone. */
export function isArticleSlugPath(written: string): boolean {
  const path = normalizePlusInUrl(written)
  if (/^(?:\/app)?\/articulo\/\d+$/.test(path)) return true
  if (otherPages.some((start) => path.startsWith(start))) return false
  const segments = path.split('/').filter(Boolean)
  return segments.length >= 2 && segments.at(-1)!.includes('-')
}

/** For comparisons: "/KV%2B/" is "/kv+". */
export function normalizePlusInUrl(path: string): string {
  const text = path.trim().replace(/%2b|%20| /gi, '+')
  return withoutTrailingSlash(text.startsWith('/') ? text : `/${text}`).toLowerCase()
}

/** What a page of the site is shown with: as an article of the app, or as it is. Documents are web pages here too. */
export function pageTarget(link: Link): NavigationTarget {
  const { path, text: url } = link
  const articleId = extractContentId(path)
  const isArticle = !isPdfUrl(path) && !hasLetterIdSuffix(path) && articleId && isArticleSlugPath(path)
  return isArticle ? { kind: 'article', articleId, url } : { kind: 'webView', url }
}
