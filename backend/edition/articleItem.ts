import type { Author, Cartoon, Story } from '../content/types'
import type { Addresses } from './Addresses'
import type { Edition } from './Edition'
import { sectionName } from './menu'
import { pictureSizes } from './pictureSizes'

/** An article as every list of the feeds gives it. */
export interface ArticleItem {
  id: number
  type: string
  url: string
  title: string
  [key: string]: unknown
}

interface ItemStyle {
  /** Leads a board: gets the large picture. */
  lead?: boolean
}

const contentTypes: Record<Story['kind'], string> = {
  article: 'Noticia',
  gente: 'Noticia',
  opinion: 'Columna',
  editorial: 'Editorial',
  carta: 'Carta',
  cartoon: 'Caricatura',
  video: 'Video',
}

/** Writes the items of one answer. */
export class ItemWriter {
  constructor(
    private readonly edition: Edition,
    private readonly addresses: Addresses,
  ) {}

  item(story: Story, { lead = false }: ItemStyle = {}): ArticleItem {
    const { picture, audio } = story
    const authors = this.edition.authorsOf(story)
    const image =
      picture && this.addresses.picture(String(story.id), pictureSizes[lead ? 'lead' : 'card'](picture))
    return {
      id: story.id,
      type: story.kind === 'video' ? 'video_detail' : story.kind,
      url: this.addresses.story(story),
      title: story.title,
      subtitle: story.summary,
      epigraph: story.summary,
      lead: story.summary,
      text: byline(story, authors),
      author: byline(story, authors),
      image: image ?? '',
      ...(image ? { image_app: image, image_ia: picture?.alt } : {}),
      section: story.section,
      category: sectionName(story.section),
      content_type: contentTypes[story.kind],
      timestamp: this.edition.published(story),
      ...(audio ? { audio_url: this.addresses.audio(story.id) } : {}),
      ...(story.videoSeconds ? { main_video: this.video(story, story.videoSeconds) } : {}),
      authors: authors.map((author) => this.author(author)),
    }
  }

  items(stories: Story[]): ArticleItem[] {
    return stories.map((story) => this.item(story))
  }

  cartoon(cartoon: Cartoon): ArticleItem {
    const author = this.edition.author(cartoon.author)
    return {
      id: cartoon.id,
      type: 'caricatura',
      url: this.addresses.cartoon(cartoon),
      title: cartoon.title,
      text: cartoon.caption,
      author: author?.name ?? 'Kovarelo',
      image: this.addresses.picture(`caricaturas/${cartoon.id}`, pictureSizes.cartoon),
      image_ia: `Caricatura: ${cartoon.title}. ${cartoon.caption}`,
      section: 'opinion/caricaturas',
      category: 'Caricaturas',
      content_type: 'Caricatura',
      timestamp: this.edition.published(cartoon),
      ...(author ? { authors: [this.author(author)] } : {}),
    }
  }

  author({ slug, name, role, bio }: Author) {
    return {
      signature: name,
      image: this.addresses.portrait(slug),
      description: bio,
      cargo: role,
      slug: `/noticias/${slug}`,
      mail: '',
    }
  }

  video(story: Story, seconds: number) {
    return {
      url: story.picture?.upright ? uprightVideoAddress(story.id) : videoAddress(story.id),
      duration: seconds,
      autoplay: false,
    }
  }
}

const together = new Intl.ListFormat('es')

export function byline(story: Story, authors: Author[]): string {
  if (story.paidBy) return story.paidBy
  if (authors.length > 0) return together.format(authors.map((author) => author.name))
  return `Redacción ${sectionName(story.section.split('/')[0] ?? '')}`
}

/** In the video platform's form, but with an ending that no true video's id can have: ours are nobody else's film. */
export function videoAddress(id: number): string {
  return `https://www.youtube.com/watch?v=kv_${id}B`
}

/** Films that are held upright have addresses of their own there: only these tell how a film is held before it plays. */
export function uprightVideoAddress(id: number): string {
  return `https://www.youtube.com/shorts/kv_${id}B`
}

/** The same film once more, cut for phones that are held upright. */
export function shortVideoAddress(id: number): string {
  return `https://www.youtube.com/shorts/kv_${id}D`
}

export const isShortVideo = (video: string) => video.endsWith('D')

/** The story behind a video's id. */
export function storyOfVideo(video: string): number | undefined {
  const match = /^kv_(\d{7})[BD]$/.exec(video)
  return match ? Number(match[1]) : undefined
}
