import type { Article, ArticleAuthor, ArticleImage, RelatedLink } from '../model/Article'

export interface TextBlockData {
  readonly text: string
}

/** A page inside the text, by its address. */
export interface FrameData extends TextBlockData {
  /** As its makers wrote it down, in points; absent without a word about it. */
  readonly height?: number
  /** What it shows, in their words. */
  readonly title?: string
}

interface HtmlBlockData {
  readonly html: string
}

interface ImageCarouselData {
  readonly images: readonly ArticleImage[]
}

interface TrustData {
  /** The label: "NOTICIA", "OPINIÓN". */
  readonly title: string
  readonly description: string
}

interface CommercialData {
  readonly title: string
  readonly subtitle: string
  readonly image: string
}

interface VideoBlockData {
  readonly title: string
  readonly description: string
  readonly image: string
  readonly videoUrl: string
}

interface AudioBlockData {
  readonly image: string
  readonly audio: string
}

interface GlossaryData {
  readonly keyword: string
  readonly description: string
}

interface RelatedArticleData {
  readonly title: string
  readonly articles: readonly Article[]
}

interface RelatedLinksData {
  readonly links: readonly RelatedLink[]
}

interface VideoCarouselItem {
  readonly title: string
  readonly image: string
  readonly href: string
}

interface VideoCarouselData {
  readonly items: readonly VideoCarouselItem[]
}

export const shareNetworks = ['facebook', 'whatsapp', 'twitter', 'telegram', 'email'] as const
export type ShareNetwork = (typeof shareNetworks)[number]

export interface ShareLink {
  readonly href: string
  readonly image: string
}

/** One entry of a running coverage. */
export interface LiveEntry {
  readonly date: string
  readonly title: string
  readonly blocks: readonly ArticleBlock[]
  readonly shareLinks: Readonly<Partial<Record<ShareNetwork, ShareLink>>>
}

interface LiveEntriesData {
  readonly entries: readonly LiveEntry[]
}

interface FileData {
  readonly title: string
  readonly name: string
  readonly description: string
  readonly url: string
}

export interface NoteData {
  readonly title: string
  readonly text: string
  readonly place: string
}

interface ReferencesData {
  readonly title: string
  readonly references: readonly string[]
}

/** What an article is made of: every kind of block with the record that holds its content. */
export interface BlockDataByType {
  commercial: CommercialData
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
