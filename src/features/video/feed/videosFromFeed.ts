import { isJsonObject, type JsonMap, lenientInteger, trimmedText } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Article } from '@/features/news/model/Article'
import { epochSecondsOf } from '@/features/news/model/feedDates'
import { firstOf, pictureWords, wordsOf } from '@/features/news/model/jsonValues'
import { extractFeedVideoId, findYouTubeUrl } from '../links/videoLinks'

const linkKeys = ['video_url', 'videoUrl', 'url']
const dateKeys = ['timestamp', 'video_date', 'date', 'published_at']
const listKeys = ['data', 'items', 'articles', 'news', 'list', 'content']

/**
 * The films of a feed that has no one shape: they may lie anywhere in it. Only those with a link that the video platform
 * can play are kept, each once, the newest first.
 */
export function videosFromFeed(json: unknown): Article[] {
  const known = new Set<string>()
  return readEach(findNewsList(json), filmFromJson)
    .filter(({ videoUrl }) => {
      const id = extractFeedVideoId(videoUrl).toLowerCase()
      const isNew = !known.has(id)
      known.add(id)
      return isNew
    })
    .sort((a, b) => b.publishedAt - a.publishedAt)
}

function findNewsList(json: unknown): JsonMap[] {
  if (Array.isArray(json)) return json.flatMap(findNewsList)
  if (!isJsonObject(json)) return []
  if (isVideoFeedItem(json)) return [json]
  const usual = listKeys.flatMap((key) => findNewsList(json[key]))
  return usual.length > 0 ? usual : Object.values(json).flatMap(findNewsList)
}

function isVideoFeedItem(item: JsonMap): boolean {
  const kind = trimmedText(item.type).toLowerCase()
  const hasLink = firstText(item, linkKeys) !== ''
  const hasImage = firstText(item, ['image', 'image_app', 'image_ia']) !== ''
  if (['video_detail', 'video', 'iframe'].includes(kind) && (hasLink || hasImage)) return true
  return hasLink && firstText(item, ['title', 'headline', 'name']) !== ''
}

function filmFromJson(item: JsonMap): Article {
  const { content } = item
  const film = isJsonObject(content) && isVideoFeedItem(content) ? withGapsFilled(content, item) : item
  const videoUrl = findYouTubeUrl(firstText(film, linkKeys))
  if (extractFeedVideoId(videoUrl) === '') throw new TypeError('A film needs an address that can be played')
  return videoFeedItemToArticle(film, videoUrl)
}

const outerKeys = [
  'id',
  'timestamp',
  'date',
  'video_date',
  'author',
  'category',
  'section',
  'type',
  'video',
  'video_url',
  'videoUrl',
  'image',
  'image_app',
  'image_ia',
]

/** The film itself may lie inside an item that knows more about it. */
function withGapsFilled(film: JsonMap, outer: JsonMap): JsonMap {
  const gaps = outerKeys.filter((key) => isEmpty(film[key]))
  return { ...film, ...Object.fromEntries(gaps.map((key) => [key, outer[key]])) }
}

const isEmpty = (value: unknown) =>
  isJsonObject(value) ? Object.keys(value).length === 0 : trimmedText(value) === ''

function videoFeedItemToArticle(item: JsonMap, videoUrl: string): Article {
  const image = firstText(item, ['image_app', 'image'])
  return {
    id: lenientInteger(item.id, 0),
    title: wordsOf(firstText(item, ['title', 'headline', 'name', 'paragraph', 'text'])),
    epigraph: '',
    type: trimmedText(item.type) || 'video_detail',
    partner: '',
    mediaUrl: videoUrl,
    contentType: trimmedText(item.content_type),
    publishedAt: epochSecondsOf(firstOf(item, dateKeys)) ?? 0,
    editor: '',
    image,
    sourceImage: trimmedText(item.image) || image,
    imageIa: pictureWords(item.image_ia) || wordsOf(item.image_description),
    videoUrl,
    author: authorOf(item.author),
    section: wordsOf(item.section) || 'ZU Rirodar',
    category: wordsOf(item.category),
    text: '',
    audioUrl: '',
    lead: '',
    template: trimmedText(item.template),
    autoplay: false,
    hasAudio: false,
    isEditorial: false,
  }
}

function authorOf(author: unknown): string | undefined {
  const name = isJsonObject(author) ? firstText(author, ['name', 'full_name', 'author']) : trimmedText(author)
  return wordsOf(name) || undefined
}

function firstText(item: JsonMap, keys: readonly string[]): string {
  return keys.map((key) => trimmedText(item[key])).find((text) => text !== '') ?? ''
}
