import { capitalised } from '@/core/text/capitalised'
import type { Article, RelatedLink } from '@/features/news/model/Article'

/** On cards the item's text is its byline, unless it had to be the headline. */
export function bylineOf({ title, text, author }: Article): string {
  return (text !== title && text) || author || ''
}

/** What stands under a headline. */
export function summaryOf({ title, lead, epigraph }: Article): string {
  const summary = lead.trim() || epigraph
  // Links that editors made by hand have one sentence for everything.
  return summary === title ? '' : summary
}

/** Leads have their subtitle there; the stories below them begin with what happened. */
export function subtitleOf(article: Article): string {
  return summaryOf({ ...article, lead: article.epigraph.trim() || article.lead })
}

const kindLabels: Record<string, string> = {
  carta: 'Foro del Lector',
  opinion: 'Opinión',
  editorial: 'Editorial',
}

export function boardKindLabel(kind: string | undefined): string {
  const name = kind?.trim().toLowerCase() ?? ''
  return kindLabels[name] ?? capitalised(name)
}

/** What a screen reader says of a card, piece by piece. */
export function cardSemantics(article: Article, leading = '', trailing: readonly string[] = []): string[] {
  // The text of a cartoon is what its people say.
  const isCartoon = article.type === 'caricatura'
  const byline = (isCartoon ? (article.author ?? '') : bylineOf(article)).trim()
  // Urgent news carries its label where others have their author.
  const author = byline === leading.trim() ? '' : byline
  const words = isCartoon ? article.text : article.epigraph
  // As it is seen: once, where the headline has the same words.
  const said = words === article.title ? '' : words
  const parts = [leading, article.title, author && `Autor: ${author}`, said, ...trailing]
  return parts.some((part) => part.trim()) ? parts : ['Noticia']
}

const shownPicture = ({ image, sourceImage, images = [] }: Article) =>
  images.find(({ url }) => url && (url === image || url === sourceImage)) ?? images[0]

/** What a card's picture shows; "" when nobody has said it. */
export function imageSemanticsLabel(article: Article): string {
  return article.imageIa || shownPicture(article)?.caption || ''
}

/** Who took it. */
export function pictureCredit(article: Article): string {
  return shownPicture(article)?.credit ?? ''
}

/** Piece by piece as well: the titles stand below the card. */
export function relatedLinksSemanticsLabel(links: readonly RelatedLink[] = []): string[] {
  return links.length > 0 ? ['Enlaces relacionados:', ...links.map(({ text }) => text)] : []
}
