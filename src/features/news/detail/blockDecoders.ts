import { isJsonObject } from '@/core/text/json'
import { stripHtmlToText } from '../html/stripHtmlToText'
import type { ArticleImage } from '../model/Article'
import { articleFromJson, relatedLinksFromJson } from '../model/articleFromJson'
import { type JsonMap, mapsOf, optionalText, stringOr, textOf } from '../model/jsonValues'
import { youtubeEmbedToWatchUrl } from '../model/youtubeLinks'
import type { ArticleBlock, ArticleBlockType, BlockDataByType, NoteData, TextBlockData } from './ArticleBlock'
import { extractIframeSrc, frameHeightIn, frameTitleIn } from './embedSources'
import { liveEntriesFromJson } from './liveEntriesFromJson'

/** Reads the blocks that lie inside a block. */
export type BlocksReader = (items: readonly JsonMap[]) => ArticleBlock[]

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
  paragraph: plainText,
  twitter: plainText,
  facebook: plainText,
  instagram: plainText,
  tiktok: plainText,
  spotify: plainText,
  youtube: (content) => ({ text: youtubeEmbedToWatchUrl(required(content)) }),
  iframe: (content) => ({
    text: extractIframeSrc(content),
    height: frameHeightIn(content),
    title: frameTitleIn(content),
  }),
  html: (content) => ({ html: isJsonObject(content) ? stringOr(content.html) : textOf(content) }),
  scribd: (content) => ({ html: isJsonObject(content) ? stringOr(content.html) : textOf(content) }),
  image: (content) => blockImage(map(content)),
  mainImage: (content) => blockImage(map(content)),
  verticalImage: (content) => blockImage(map(content)),
  carousel: (content) => ({ images: list(content).map(blockImage) }),
  trust: (content) => {
    const { text, description } = map(content)
    return { title: words(text), description: words(description) }
  },
  commercial: (content) => {
    const { title, subtitle, image } = map(content)
    return { title: words(title), subtitle: words(subtitle), image: required(image) }
  },
  phrase: (content) => {
    const { author, image, text, cargo } = map(content)
    return {
      name: wordsOr(author),
      image: stringOr(image),
      description: wordsOr(text),
      cargo: wordsOr(cargo),
      slug: '',
      mail: '',
    }
  },
  video: (content) => {
    const { video, description, image } = map(content)
    const { url, title } = map(video)
    return {
      videoUrl: youtubeEmbedToWatchUrl(textOf(url)),
      title: wordsOr(title),
      description: wordsOr(description),
      image: stringOr(image),
    }
  },
  audio: (content) => {
    const { image, audio } = map(content)
    return { image: stringOr(image), audio: stringOr(audio) }
  },
  glossary: (content) => {
    const { keyword, description } = map(content)
    return { keyword: words(keyword), description: words(description) }
  },
  relatedArticle: (content) => {
    const { text, links } = map(content)
    return { title: words(text), articles: mapsOf(links).map(articleFromJson) }
  },
  relatedLinks: (content) => ({ links: relatedLinksFromJson(list(content)) }),
  videoCarousel: (content) => ({
    items: list(content).map(({ link, image }) => {
      const { title, href } = map(link)
      return { title: words(title), href: required(href), image: required(image) }
    }),
  }),
  mam: (content, readBlocks) => ({ entries: liveEntriesFromJson(list(content), readBlocks) }),
  file: (content) => {
    const { title, name, description, url } = map(content)
    return {
      title: words(title),
      name: words(name),
      description: words(description),
      url: required(url),
    }
  },
  corrections: note,
  methods: note,
  references: (content) => {
    const { title, references } = map(content)
    return { title: wordsOr(title), references: mapsOf(references).map(({ text }) => wordsOr(text)) }
  },
}

function plainText(content: unknown): TextBlockData {
  return { text: required(content) }
}

function wordsAlone(content: unknown): TextBlockData {
  return { text: words(content) }
}

function blockImage({ image, description, author }: JsonMap): ArticleImage {
  return {
    url: optionalText(image),
    caption: description === undefined ? undefined : wordsOr(description),
    credit: author === undefined ? undefined : wordsOr(author),
  }
}

function note(content: unknown): NoteData {
  const { title, text, place } = map(content)
  return { title: wordsOr(title), text: wordsOr(text), place: wordsOr(place) }
}

function required(value: unknown): string {
  if (typeof value === 'string') return value
  throw new TypeError(`A text was expected, not ${typeof value}`)
}

const markup = /[<&]/

/** Of a text that is drawn as it stands. Where nothing is to be taken out, its lines stay. */
function words(value: unknown): string {
  const text = required(value)
  return markup.test(text) ? stripHtmlToText(text) : text
}

function wordsOr(value: unknown): string {
  return typeof value === 'string' ? words(value) : ''
}

function map(value: unknown): JsonMap {
  if (isJsonObject(value)) return value
  throw new TypeError(`An object was expected, not ${typeof value}`)
}

function list(value: unknown): JsonMap[] {
  if (Array.isArray(value)) return value.map(map)
  throw new TypeError(`A list was expected, not ${typeof value}`)
}
