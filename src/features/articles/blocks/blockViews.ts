import type { ArticleBlockType } from '@/features/news/detail/ArticleBlock'
import { AuthorsLineBlockView, TrustBlockView } from '../trust/TrustBlockView'
import { ImageBlockView } from './ArticleImageView'
import { ArticleTextBlockView } from './ArticleTextBlockView'
import { AudioBlockView } from './AudioBlockView'
import type { BlockView } from './BlockView'
import { CarouselBlockView } from './CarouselBlockView'
import { CommercialBlockView } from './CommercialBlockView'
import { FileDownloadBlockView } from './FileDownloadBlockView'
import { VideoBlockView, YoutubeBlockView } from './FilmInText'
import { GlossaryBlockView } from './GlossaryBlockView'
import { HtmlBlockView, IframeBlockView } from './HtmlBlockView'
import { LiveEntriesBlockView } from './LiveEntriesBlockView'
import { MainImageBlockView } from './MainImageBlockView'
import { NoteBlockView, ReferencesBlockView } from './NoteBlockView'
import { ParagraphBlockView } from './ParagraphBlockView'
import { QuoteBlockView } from './QuoteBlockView'
import { RelatedArticlesBlockView } from './RelatedArticlesBlockView'
import { RelatedLinksBlockView } from './RelatedLinksBlockView'
import { SocialEmbedBlockView } from './SocialEmbedBlockView'
import { VideoCarouselBlockView } from './VideoCarouselBlockView'

/** What draws each kind of block. */
export const blockViews: { [T in ArticleBlockType]: BlockView<T> } = {
  title: ArticleTextBlockView,
  subtitle: ArticleTextBlockView,
  subtitleH2: ArticleTextBlockView,
  text: ArticleTextBlockView,
  description: ArticleTextBlockView,
  extraSubtitle: AuthorsLineBlockView,
  trust: TrustBlockView,
  paragraph: ParagraphBlockView,
  phrase: QuoteBlockView,
  glossary: GlossaryBlockView,
  mainImage: MainImageBlockView,
  image: ImageBlockView,
  verticalImage: ImageBlockView,
  carousel: CarouselBlockView,
  video: VideoBlockView,
  youtube: YoutubeBlockView,
  videoCarousel: VideoCarouselBlockView,
  audio: AudioBlockView,
  twitter: SocialEmbedBlockView,
  facebook: SocialEmbedBlockView,
  instagram: SocialEmbedBlockView,
  tiktok: SocialEmbedBlockView,
  spotify: SocialEmbedBlockView,
  html: HtmlBlockView,
  iframe: IframeBlockView,
  scribd: HtmlBlockView,
  mam: LiveEntriesBlockView,
  relatedLinks: RelatedLinksBlockView,
  relatedArticle: RelatedArticlesBlockView,
  file: FileDownloadBlockView,
  corrections: NoteBlockView,
  methods: NoteBlockView,
  references: ReferencesBlockView,
  commercial: CommercialBlockView,
}
