import type { Cartoon, Story } from '../content/types'

export interface Size {
  width: number
  height: number
}

/** Where everything of the newspaper stands, seen from the origin that the reader came by. */
export class Addresses {
  constructor(
    readonly origin: string,
    /** Where the stand-ins for other companies' services are. */
    readonly outside = origin,
  ) {}

  story({ section, title, id }: Pick<Story, 'section' | 'title' | 'id'>): string {
    return `${this.origin}/${section}/${slug(title)}-${id}`
  }

  cartoon({ title, id }: Pick<Cartoon, 'title' | 'id'>): string {
    return this.story({ section: 'opinion/caricaturas', title, id })
  }

  benefit(id: number): string {
    return `${this.origin}/detail-benefit-view/${id}`
  }

  author(authorSlug: string): string {
    return `${this.origin}/noticias/${authorSlug}`
  }

  /** `name` without its ending, such as "3500012" or "autores/ana-rojas". */
  picture(name: string, { width, height }: Size): string {
    return `${this.origin}/files/image_${width}_${height}/uploads/${name}.jpg`
  }

  /** One of the drawings that stand beside a headline, on any ground. */
  emblem(name: string): string {
    return `${this.origin}/files/image_400_400/uploads/${name}.png`
  }

  portrait(authorSlug: string): string {
    return this.picture(`autores/${authorSlug}`, { width: 300, height: 300 })
  }

  logo(name: string): string {
    return `${this.origin}/uploads/marcas/${name}.svg`
  }

  audio(id: number): string {
    return `${this.origin}/audios/${id}.mp3`
  }

  spokenSummary(id: number): string {
    return `${this.origin}/summaryandheadlines/${id}/summary_${id}.mp3`
  }

  /** Stories link to each other by path alone. */
  absoluteLinks(html: string): string {
    return html.replace(/href="\//g, `href="${this.origin}/`)
  }
}

/** How people type when they look for something: without accents and in any case. */
export const plainLetters = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

export function slug(text: string): string {
  return plainLetters(text)
    .replace(/[^a-z0-9]+/g, '-')
    .slice(0, 90)
    .replace(/^-+|-+$/g, '')
}
