/** Which debate an article's own page names; the site may have given it another name than the app would. */
export interface DebateOfPage {
  shortname: string | undefined
  resourceId: string | undefined
}

export function extractLogoraShortname(page: string): string | undefined {
  return /shortname\s*:\s*(["'])([^"']*)\1/i.exec(page)?.[2]?.trim() || undefined
}

/** Pages with several debates choose by the article: `id === 3500012 ? "kv-3500012" : …`. */
export function extractLogoraResourceId(page: string, articleId: number): string | undefined {
  if (articleId < 1) return undefined
  const choice = new RegExp(`id\\s*===\\s*${articleId}\\s*\\?\\s*(?:"([^"]*)"|'([^']*)'|(\\d+))`, 'i').exec(
    page,
  )
  return choice?.slice(1).find(Boolean) ?? String(articleId)
}

/** What the app calls the debate of an article whose page says nothing. */
export function articleResourceId(articleId: number, articleUrl: string): string {
  if (articleId > 0) return `article-${articleId}`
  const address = articleUrl.trim()
  const path = /^https?:\/\/[^/?#]+([^?#]*)/i.exec(address)?.[1]?.trim() ?? ''
  return (path !== '/' && path) || address || 'article-unknown'
}
