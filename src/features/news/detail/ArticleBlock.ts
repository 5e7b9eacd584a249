import type { Article, ArticleAuthor, ArticleImage, RelatedLink } from '../model/Article'

/** Holds nothing but texts, under these names. */
type Texts<Name extends string> = Readonly<Record<Name, string>>

export type TextBlockData = Texts<'text'>

/** A page inside the text, by its address. */
export interface FrameData extends TextBlockData {
  /** As its makers wrote it down, in points; absent without a word about it. */
  readonly height?: number
  /** What it shows, in their words. */
  readonly title?: string
}

export const shareNetworks = ['facebook', 'whatsapp', 'twitter', 'telegram', 'email'] as const
export type ShareNetwork = (typeof shareNetworks)[number]

export type ShareLink = Texts<'href' | 'image'>

/** One entry of a running coverage. */
export interface LiveEntry {
  readonly date: string
  readonly title: string
  readonly blocks: readonly ArticleBlock[]
  readonly shareLinks: Readonly<Partial<Record<ShareNetwork, ShareLink>>>
}

export type NoteData = Texts<'title' | 'text' | 'place'>

/** What an article is made of: every kind of block with the record that holds its content. */
export interface BlockDataByType {
  commercial: Texts<'title' | 'subtitle' | 'image'>
  title: TextBlockData
  subtitle: TextBlockData
  text: TextBlockData
  description: TextBlockData
  paragraph: TextBlockData
  /** A quote: the person, with the quoted words as description. */
  phrase: ArticleAuthor
  image: ArticleImage
  mainImage: ArticleImage
  verticalImage: ArticleImage
  twitter: TextBlockData
  facebook: TextBlockData
  spotify: TextBlockData
  tiktok: TextBlockData
  instagram: TextBlockData
  video: Texts<'title' | 'description' | 'image' | 'videoUrl'>
  youtube: TextBlockData
  audio: Texts<'image' | 'audio'>
  subtitleH2: TextBlockData
  extraSubtitle: TextBlockData
  /** Its title is the label: "NOTICIA", "OPINIÓN". */
  trust: Texts<'title' | 'description'>
  glossary: Texts<'keyword' | 'description'>
  relatedLinks: { readonly links: readonly RelatedLink[] }
  relatedArticle: { readonly title: string; readonly articles: readonly Article[] }
  videoCarousel: { readonly items: readonly Texts<'title' | 'image' | 'href'>[] }
  /** Running coverage, "minuto a minuto". */
  mam: { readonly entries: readonly LiveEntry[] }
  file: Texts<'title' | 'name' | 'description' | 'url'>
  corrections: NoteData
  methods: NoteData
  references: { readonly title: string; readonly references: readonly string[] }
  html: { readonly html: string }
  iframe: FrameData
  scribd: { readonly html: string }
  carousel: { readonly images: readonly ArticleImage[] }
}

export type ArticleBlockType = keyof BlockDataByType

export type BlockOf<Type extends ArticleBlockType> = {
  [T in Type]: { readonly type: T; readonly data: BlockDataByType[T] }
}[Type]

export type ArticleBlock = BlockOf<ArticleBlockType>
