/** The section of an article, as its address names it. */
export interface ArticleSection {
  slug: string
  displayName: string
}

/** Sections that have another name in addresses. */
const renamed: Readonly<Record<string, string>> = {
  mundo: 'internacional',
  zonatec: 'tecnologia',
  'zuvaduzu-daraveruzod': 'lecturas',
}

export function articleSection(url: string): ArticleSection | undefined {
  const path = url.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '').replace(/[?#].*$/s, '')
  const first = path.split('/').find((segment) => segment !== '')
  if (!first) return undefined
  const name = first.toLowerCase()
  const slug = renamed[name] ?? name
  const words = slug.split(/[-_]+/).filter(Boolean)
  const displayName = words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(' ')
  return { slug, displayName: displayName || slug }
}
