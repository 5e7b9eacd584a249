import type { Story } from '../../../content/types'
import type { ArticleItem } from '../../../edition/articleItem'
import { menuEntry, sectionName } from '../../../edition/menu'
import type { Press } from '../../../edition/Press'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'

/** A list of stories, for sections and columns alike. */
export function storyList(items: ArticleItem[], cardClass = ''): string {
  const cards = items.map(({ id, url, title, lead, text, image, type, authors }) => {
    const [author] = (authors ?? []) as { image: string }[]
    const picture = image
      ? `<img src="${image}" alt="" loading="lazy" width="800" height="450">`
      : author
        ? `<img src="${author.image}" alt="" loading="lazy" width="300" height="300" class="face">`
        : ''
    return `<li class="${cardClass}" data-id="${id}" data-tipocontenido="${type === 'article' ? 'Articulo' : 'Otro'}"><a class="card" href="${url}"><span><h3>${escapeHtml(title)}</h3><span class="soft">${escapeHtml(String(lead ?? text ?? ''))}</span></span>${picture}</a></li>`
  })
  return `<ul class="list">${cards.join('')}</ul>`
}

function cartoonList(items: ArticleItem[]): string {
  const figures = items.map(
    ({ url, title, text, image, author }) =>
      `<figure style="margin:0 0 36px"><a href="${url}"><img src="${image}" alt="" loading="lazy" width="900" height="700" style="border-radius:8px"></a><figcaption><h3 style="margin:12px 0 4px">${escapeHtml(title)}</h3>${escapeHtml(String(text))}<br><span class="soft">${escapeHtml(String(author))}</span></figcaption></figure>`,
  )
  return figures.join('')
}

/** Any section of the menu, as the site shows it. */
export function sectionListPage({ path, press: { edition, writer } }: SiteRequest): SitePage | undefined {
  const section = path.replace(/^\/|\/$/g, '')
  if (section === '' || !menuEntry(section)) return undefined
  const stories = edition.section(section).slice(0, 30)
  if (stories.length === 0) return undefined
  return {
    title: sectionName(section),
    body: `<h1>${escapeHtml(sectionName(section))}</h1>${storyList(writer.items(stories))}`,
  }
}

const opinionKinds: Record<string, Story['kind']> = {
  editorial: 'editorial',
  columnistas: 'opinion',
  cartas: 'carta',
}

/** "/opinion/editorial", "/opinion/columnistas/mariela-oquendo" and their neighbours. */
export function opinionPage({ path, press: { edition, writer } }: SiteRequest): SitePage | undefined {
  const [, part = '', author] =
    /^\/opinion\/(editorial|columnistas|caricaturas|cartas)(?:\/([a-z-]+))?\/?$/.exec(path) ?? []
  if (!part) return undefined
  const name = (author && edition.author(author)?.name) || sectionName(`opinion/${part}`)
  const pieces = edition
    .opinion()
    .filter((story) => story.kind === opinionKinds[part] && (!author || story.authors.includes(author)))
  const list =
    part === 'caricaturas'
      ? cartoonList(edition.content.cartoons.map((cartoon) => writer.cartoon(cartoon)))
      : storyList(writer.items(pieces))
  const parts = ['editorial', 'columnistas', 'caricaturas', 'cartas']
  const links = parts
    .map((each) => `<a href="/opinion/${each}">${sectionName(`opinion/${each}`)}</a>`)
    .join(' · ')
  return {
    title: name,
    body: `<h1>${escapeHtml(name)}</h1><nav class="c-secciones-opinion soft" style="margin-bottom:20px">${links}</nav><section class="c-secciones-opinion__lista">${list}</section>`,
  }
}

export function authorPage({
  path,
  press: { edition, writer, addresses },
}: SiteRequest): SitePage | undefined {
  const author = edition.author(/^\/noticias\/([a-z-]+)\/?$/.exec(path)?.[1] ?? '')
  if (!author) return undefined
  const stories = edition.content.stories.filter((story) => story.authors.includes(author.slug))
  return {
    title: author.name,
    body: `<img src="${addresses.portrait(author.slug)}" alt="" width="96" height="96" style="border-radius:50%"><h1>${escapeHtml(author.name)}</h1><p class="soft">${escapeHtml(author.role)}</p><p>${escapeHtml(author.bio)}</p>${storyList(writer.items(stories))}`,
  }
}

export function frontPage({ edition, writer }: Press): SitePage {
  return {
    title: 'Noticias de hoy',
    body: `<h1>Noticias de hoy</h1>${storyList(writer.items(edition.latest().slice(0, 20)))}`,
  }
}
