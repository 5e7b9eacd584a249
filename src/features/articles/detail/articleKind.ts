import type { ArticleDetail } from './ArticleDetail'

const opinionNames = new Set(['opinion', 'editorial', 'carta', 'cartas', 'columnistas', 'columnista'])

/** Pieces that stand for their author: without a picture of their own they show the author's. */
export function isOpinionLikeArticle(article: ArticleDetail): boolean {
  const { type, contentType, section, category, subcategory } = article
  return [type, contentType, section, category, subcategory].some((name) => opinionNames.has(plain(name)))
}

const nativeTypes = ['article', 'opinion', 'editorial', 'gente', 'video_detail']

/** Whether items of this type open as an article of the app; all others are pages of the web. */
export function isArticleDetailType(type: string): boolean {
  return nativeTypes.includes(type)
}

function plain(text: string): string {
  return text.trim().normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()
}
