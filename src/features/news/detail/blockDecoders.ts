import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { meantAddress } from '../html/meantAddress'
import { pastedCode } from '../html/pastedCode'
import { stripHtmlToText } from '../html/stripHtmlToText'
import type { ArticleImage } from '../model/Article'
import { articleItemFromJson, relatedLinksFromJson } from '../model/articleFromJson'
import type { ArticleBlock, ArticleBlockType, BlockDataByType, NoteData, TextBlockData } from './ArticleBlock'
import { extractIframeSrc } from './embedSources'
import { frameSizeIn, frameTitleIn } from './frameTag'
import { liveEntriesFromJson } from './liveEntriesFromJson'
import { youtubeEmbedToWatchUrl } from './youtubeEmbeds'

/** Reads the blocks that lie inside a block. */
export type BlocksReader = (items: unknown) => ArticleBlock[]

type BlockDecoders = {
  [T in ArticleBlockType]: (content: unknown, readBlocks: BlocksReader) => BlockDataByType[T]
}

/** How the content of each kind of block is read. A content of the wrong shape throws and costs its block. */
export const blockDecoders: BlockDecoders = {
  title: wordsAlone,
  subtitle: wordsAlone,
  subtitleH2: wordsAlone,
  extraSubtitle: wordsAlone,
  text: wordsAlone,
  description: wordsAlone,
  paragraph: (content) => ({ text: pastedCode(plainText(content).text) }),
  twitter: plainText,
  facebook: plainText,
  instagram: plainText,
  tiktok: plainText,
  spotify: plainText,
  youtube: (content) => ({ text: youtubeEmbedToWatchUrl(plainText(content).text) }),
  iframe: (content) => ({
    text: extractIframeSrc(content),
    ...frameSizeIn(content),
    title: frameTitleIn(content),
  }),
  html: (content) => ({ html: pastedCode(content) }),
  scribd: (content) => ({ html: pastedCode(content) }),
  image: (content) => blockImage(map(content)),
  mainImage: (content) => blockImage(map(content)),
  verticalImage: (content) => blockImage(map(content)),
  carousel: (content) => ({ images: readEach(content, blockImage).filter(({ url }) => url) }),
  trust: (content) => {
    const { text, description } = map(content)
    return { title: words(text), description: words(description) }
  },
  commercial: (content) => {
    const { title, subtitle, image } = map(content)
    return { title: words(title), subtitle: words(subtitle), image: textOf(image) }
  },
  phrase: (content) => {
    const { author, image, text, cargo } = map(content)
    return {
      name: words(author),
      image: textOf(image),
      description: words(text),
      cargo: words(cargo),
      slug: '',
      mail: '',
    }
  },
  video: (content) => {
    const { video, description, image } = map(content)
    const { url, title } = map(video)
    return {
      videoUrl: youtubeEmbedToWatchUrl(textOf(url)),
      title: words(title),
      description: words(description),
      image: textOf(image),
    }
  },
  audio: (content) => {
    const { image, audio } = map(content)
    return { image: textOf(image), audio: textOf(audio) }
  },
  glossary: (content) => {
    const { keyword, description } = map(content)
    return { keyword: words(keyword), description: words(description) }
  },
  relatedArticle: (content) => {
    const { text, links } = map(content)
    return { title: words(text), articles: readEach(links, articleItemFromJson) }
  },
  relatedLinks: (content) => ({ links: relatedLinksFromJson(content) }),
  videoCarousel: (content) => ({
    items: readEach(content, ({ link, image }) => {
      const { title, href } = map(link)
      return { title: words(title), href: textOf(href), image: textOf(image) }
    }).filter(({ title, image }) => title || image),
  }),
  mam: (content, readBlocks) => ({ entries: liveEntriesFromJson(content, readBlocks) }),
  file: (content) => {
    const { title, name, description, url } = map(content)
    return {
      title: words(title),
      name: words(name),
      description: words(description),
      url: meantAddress(textOf(url)),
    }
  },
  corrections: note,
  methods: note,
  references: (content) => {
    const { title, references } = map(content)
    return {
      title: words(title),
      references: readEach(references, ({ text }) => words(text)).filter(Boolean),
    }
  },
}

/** The content itself must be a text: an object would be another kind of block. */
function plainText(content: unknown): TextBlockData {
  if (typeof content === 'object') throw new TypeError('A text was expected')
  return { text: textOf(content) }
}

function wordsAlone(content: unknown): TextBlockData {
  return { text: words(plainText(content).text) }
}

function blockImage({ image, description, author }: JsonMap): ArticleImage {
  return {
    url: textOf(image) || undefined,
    caption: words(description) || undefined,
    credit: words(author) || undefined,
  }
}

function note(content: unknown): NoteData {
  const { title, text, place } = map(content)
  return { title: words(title), text: words(text), place: words(place) }
}

const markup = /[<&]/

/** Of a text that is drawn as it stands. Where nothing is to be taken out, its lines stay. */
function words(value: unknown): string {
  const text = textOf(value)
  return markup.test(text) ? stripHtmlToText(text) : text
}

function map(value: unknown): JsonMap {
  if (isJsonObject(value)) return value
  throw new TypeError(`An object was expected, not ${typeof value}`)
}
