import { specialIds } from '../content/specials'
import type { Cartoon, Story } from '../content/types'
import { slug } from './Addresses'
import { type Block, bodyBlocks, imageContent } from './articleBlocks'
import { byline, type ItemWriter } from './articleItem'
import { sectionName } from './menu'
import type { Press } from './Press'
import { specialBlocks } from './special/specialBlocks'

/** The page of one story or cartoon; nothing when no such id was ever printed. */
export function articleDetail(id: number, press: Press) {
  const story = press.edition.story(id)
  if (story) return { data: storyDetail(story, press) }
  const cartoon = press.edition.cartoon(id)
  return cartoon && { data: cartoonDetail(cartoon, press.writer) }
}

function storyDetail(story: Story, press: Press) {
  const { edition, writer, addresses } = press
  const { picture } = story
  const item = writer.item(story, { lead: true })
  const authors = edition.authorsOf(story)
  const related = edition.relatedTo(story, 5)
  const [section = '', subsection = ''] = story.section.split('/')
  const special = specialBlocks[story.id]
  const blocks: Block[] = [
    trustTag(story),
    { type: 'title', content: story.title },
    { type: 'subtitle', content: story.summary },
    ...(picture ? [{ type: 'main_image', content: imageContent(String(story.id), picture, addresses) }] : []),
    ...(story.videoSeconds
      ? [{ type: 'youtube', content: writer.video(story, story.videoSeconds).url }]
      : []),
    ...bodyBlocks(story, related[0], addresses),
    ...(special ? special(press) : []),
    ...(related.length > 1
      ? [
          {
            type: 'related_article',
            content: { text: 'Más noticias', links: writer.items(related.slice(1)) },
          },
        ]
      : []),
  ]
  return {
    id: story.id,
    title: story.title,
    subtitle: story.summary,
    url: story.id === specialIds.withoutAddress ? '' : item.url,
    type: item.type,
    content_type: item.content_type,
    section,
    category: sectionName(section),
    subcategory: subsection,
    timestamp: edition.published(story),
    // Long pieces get a second look some minutes after they went out.
    articulo_fecha_ultima_modificacion:
      edition.published(story) + (story.body.length > 8 && story.hoursAgo > 1 ? 25 * 60 : 0),
    articulo_alcance_SEO: false,
    premium: false,
    partner: '',
    twitter: '',
    author: byline(story, authors),
    author_slug: authors[0] ? `/noticias/${authors[0].slug}` : '',
    authors: authors.map((author) => writer.author(author)),
    image: item.image,
    image_app: item.image,
    image_ia: picture?.alt ?? '',
    description: picture?.caption ?? '',
    tags: story.tags.map((name) => ({ id: tagId(name), name, slug: slug(name) })),
    content: blocks,
  }
}

/** Tells the reader what kind of text this is before the first line. */
function trustTag({ id, kind }: Story): Block {
  const [text, description] =
    id === specialIds.liveCoverage
      ? ['En vivo', 'Cobertura que se actualiza mientras ocurren los hechos.']
      : kind === 'opinion' || kind === 'editorial' || kind === 'carta'
        ? ['OPINIÓN', 'El punto de vista de quien firma, no necesariamente el del diario.']
        : [
            'NOTICIA',
            'Hechos observados y verificados por nuestros periodistas o por fuentes con conocimiento directo.',
          ]
  return { type: 'trust_tag', content: { text, description } }
}

function cartoonDetail(cartoon: Cartoon, writer: ItemWriter) {
  const item = writer.cartoon(cartoon)
  return {
    id: cartoon.id,
    title: cartoon.title,
    // What its people say is read under the drawing.
    subtitle: '',
    url: item.url,
    type: 'opinion',
    content_type: 'Caricatura',
    section: 'opinion',
    category: 'Caricaturas',
    subcategory: 'caricaturas',
    timestamp: item.timestamp,
    author: item.author,
    authors: item.authors ?? [],
    image: item.image,
    image_ia: item.image_ia,
    description: '',
    tags: [],
    content: [
      { type: 'main_image', content: { image: item.image, description: '', author: '' } },
      { type: 'paragraph', content: `<p>${cartoon.caption}</p>` },
    ],
  }
}

/** The same word has the same number on every page. */
function tagId(name: string): number {
  let id = 7
  for (const letter of slug(name)) id = (id * 31 + letter.charCodeAt(0)) % 1_000_003
  return id
}
