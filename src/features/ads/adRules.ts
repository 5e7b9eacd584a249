import { log } from '@/core/diagnostics/log'
import { plainLetters } from '@/core/text/plainLetters'

interface ClassifiedArticle {
  type: string
  contentType: string
  section: string
  category: string
  subcategory: string
}

const opinionWords = ['opinion', 'editorial', 'columnistas', 'columnista']

const normalised = (text: string) => plainLetters(text.trim())

/** Opinion stands without advertising. */
export function shouldHideArticleAds(article: ClassifiedArticle): boolean {
  const { type, contentType, section, category, subcategory } = article
  const words = [...new Set([type, contentType, section, category, subcategory].map(normalised))]
  const hidesAds = words.some((word) => opinionWords.includes(word))
  log.debug(
    `[AD_DEBUG] shouldHideAds -> raw: type="${type}", contentType="${contentType}", section="${section}", ` +
      `category="${category}", subCategory="${subcategory}" | normalized: {${words.join(', ')}} | hideAds: ${hidesAds}`,
  )
  return hidesAds
}

const bettingSections = [
  'apuestas-deportivas',
  'apuestas-deportivas/casas-de-apuestas',
  'apuestas-deportivas/codigos-promocionales',
  'apuestas-deportivas/tipos-de-apuestas',
]

/** The pages about betting carry no advertising. The path counts as the route hands it over. */
export function shouldHideSectionAds(sectionPath: string): boolean {
  return bettingSections.includes(sectionPath)
}
