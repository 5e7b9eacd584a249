import type { Article, ArticleAuthor, ArticleImage, RelatedLink } from '../model/Article'
import type { FrameSize } from './frameTag'

/** Holds nothing but texts, under these names. */
type Texts<Name extends string> = Readonly<Record<Name, string>>

export type TextBlockData = Texts<'text'>

interface ParagraphData extends TextBlockData {
  /** Something was pasted into the paragraph, and stands behind these words. */
  readonly goesOn?: boolean
}

/** A page inside the text, by its address. */
export interface FrameData extends TextBlockData, FrameSize {
  /** What it shows, in their words. */
  readonly title?: string
}

type HtmlBlockData = Texts<'html'>
type ImageCarouselData = { readonly images: readonly ArticleImage[] }
/** Its title is the label: "NOTICIA", "OPINIÓN". */
type TrustData = Texts<'title' | 'description'>
type CommercialData = Texts<'title' | 'subtitle' | 'image'>
type VideoBlockData = Texts<'title' | 'description' | 'image' | 'videoUrl'>
type AudioBlockData = Texts<'image' | 'audio'>
type GlossaryData = Texts<'keyword' | 'description'>
type RelatedArticleData = { readonly title: string; readonly articles: readonly Article[] }
type RelatedLinksData = { readonly links: readonly RelatedLink[] }
type VideoCarouselData = { readonly items: readonly Texts<'title' | 'image' | 'href'>[] }
type LiveEntriesData = { readonly entries: readonly LiveEntry[] }
type FileData = Texts<'title' | 'name' | 'description' | 'url'>
export type NoteData = Texts<'title' | 'text' | 'place'>
type ReferencesData = { readonly title: string; readonly references: readonly string[] }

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

/** What an article is made of: every kind of block with the record that holds its content. */
export interface BlockDataByType {
  commercial: CommercialData
  title: TextBlockData
  subtitle: TextBlockData
  text: TextBlockData
  description: TextBlockData
  paragraph: ParagraphData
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
  video: VideoBlockData
  youtube: TextBlockData
  audio: AudioBlockData
  subtitleH2: TextBlockData
  extraSubtitle: TextBlockData
  trust: TrustData
  glossary: GlossaryData
  relatedLinks: RelatedLinksData
  relatedArticle: RelatedArticleData
  videoCarousel: VideoCarouselData
  /** Running coverage, "minuto a minuto". */
  mam: LiveEntriesData
  file: FileData
  corrections: NoteData
  methods: NoteData
  references: ReferencesData
  html: HtmlBlockData
  iframe: FrameData
  scribd: HtmlBlockData
  carousel: ImageCarouselData
}

export type ArticleBlockType = keyof BlockDataByType

export type BlockOf<Type extends ArticleBlockType> = {
  [T in Type]: { readonly type: T; readonly data: BlockDataByType[T] }
}[Type]

export type ArticleBlock = BlockOf<ArticleBlockType>
