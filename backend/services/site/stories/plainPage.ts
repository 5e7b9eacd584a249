import type { ArticleItem } from '../../../edition/articleItem'
import type { Board } from '../../../edition/Board'
import { escapeHtml } from '../../../server/layout'

/** The front page as plain as a page can be: the same boards, headlines and first pictures, and not a line of script. */
export function plainPage(boards: Board[]): string {
  const parts = boards.map(({ name, content }) => {
    const items = content.map(unwrapped).filter(({ title }) => title)
    return items.length > 0
      ? `<section><h2>${escapeHtml(name)}</h2>${items.map(item).join('')}</section>`
      : ''
  })
  return `<!doctype html><html lang="es-CO"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><link rel="icon" href="data:,"><title>Kovarelo</title><style>body{max-width:640px;margin:0 auto;padding:16px;font:16px/1.5 PublicoHeadline,Georgia,serif}img{width:100%;height:auto}h3{margin:12px 0 4px}a{color:inherit;text-decoration:none}</style></head><body><h1>Kovarelo</h1>${parts.join('')}</body></html>`
}

function unwrapped(entry: object): Partial<ArticleItem> {
  return 'editorial' in entry ? (entry.editorial as ArticleItem) : entry
}

function item({ title = '', url = '', lead, image, image_ia }: Partial<ArticleItem>): string {
  const [, width, height] = /image_(\d+)_(\d+)/.exec(String(image)) ?? []
  const picture = width
    ? `<img src="${image}" alt="${escapeHtml(String(image_ia ?? ''))}" width="${width}" height="${height}" loading="lazy">`
    : ''
  return `<article><a href="${url}">${picture}<h3>${escapeHtml(title)}</h3></a><p>${escapeHtml(String(lead ?? ''))}</p></article>`
}
