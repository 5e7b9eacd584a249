import { Dimensions } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { days, minutes } from '@/core/time/durations'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import type { KeptFiles } from '@/platform/keptFiles/KeptFiles'
import type { ComingPicture } from '@/ui/pictures/ComingPicture'
import { readingWidth } from '@/ui/theme'
import { type SavedArticle, savedArticlesFromJson, thumbnailWidth } from './SavedArticle'

const listName = 'list'

/** From edge to edge on phones, which may be held sideways at the moment. */
function widthInArticle(): number {
  const { width, height } = Dimensions.get('window')
  return Math.min(width, height, readingWidth)
}

/** iPhones throw a picture away a week after it came, and others when they need its room. */
const picturesLast = 1 * days

const fileOf = (id: number) => `article-${id}`

interface Needs {
  files: KeptFiles
  api: Pick<ApiClient, 'get'>
  /** So that the pictures are there as well, in the size in which they will be shown. */
  preparePicture: (picture: Omit<ComingPicture, 'origins'>) => Promise<unknown>
}

/** Saved articles as they can be read without a connection. */
export class SavedCopies {
  /** What is under way on the device, one thing after the other. */
  private work: Promise<unknown> = Promise.resolve()
  private cleared: Promise<unknown> = Promise.resolve()
  /** The only part of the work that nothing can stop. */
  private writing: Promise<unknown> = Promise.resolve()
  /** Rises when the wishes change: whoever works for older ones stops. */
  private wish = 0

  constructor(private readonly needs: Needs) {}

  async list(): Promise<SavedArticle[]> {
    const text = await this.read(listName)
    try {
      return text ? savedArticlesFromJson(JSON.parse(text)) : []
    } catch {
      return []
    }
  }

  async articleOf(id: number): Promise<ArticleDetail | undefined> {
    const text = await this.read(fileOf(id))
    try {
      return text ? decode(text) : undefined
    } catch (error) {
      log.debug(`[SAVED] Unreadable copy of ${id}: ${error}`)
      return undefined
    }
  }

  /** Brings what is missing and takes away what isn't saved any more. */
  follow(articles: readonly SavedArticle[]): Promise<unknown> {
    const wish = ++this.wish
    this.work = this.work
      .then(() => this.bring(articles, () => this.wish === wish))
      .catch((error) => log.debug(`[SAVED] ${error}`))
    return this.work
  }

  /** Waits for no answer that is on its way: who signs out on a slow network may close the app at once. */
  clear(): Promise<unknown> {
    this.wish++
    this.cleared = this.work = this.writing.then(() => this.needs.files.clear())
    return this.cleared
  }

  private write(name: string, text: string) {
    const isWritten = this.needs.files.write(name, text)
    this.writing = isWritten.catch(() => {})
    return isWritten
  }

  /** Never what was the reader's before. */
  private async read(name: string) {
    await this.cleared
    return this.needs.files.read(name)
  }

  private async bring(articles: readonly SavedArticle[], isWanted: () => boolean) {
    const { files } = this.needs
    const before = parseJsonLeniently((await files.read(listName)) ?? '')
    if (!isWanted()) return
    const looked = isJsonObject(before) ? Number(before.picturesAt) : 0
    const hasPictures = Math.abs(Date.now() - looked) < picturesLast
    const picturesAt = hasPictures ? looked : Date.now()
    await this.write(listName, JSON.stringify({ data: articles.map(toJson), picturesAt }))
    const wanted = new Set([listName, ...articles.map(({ id }) => fileOf(id))])
    const kept = isWanted() ? await files.names() : []
    for (const name of kept) if (!wanted.has(name)) await files.remove(name)
    for (const article of articles) {
      if (!isWanted()) return
      if (article.id === 0) continue
      if (!kept.includes(fileOf(article.id))) await this.keep(article, isWanted)
      else if (!hasPictures) await this.preparePictures(article, await this.articleOf(article.id))
    }
  }

  private async keep(saved: SavedArticle, isWanted: () => boolean) {
    // Whoever opens it next gets the same answer for as long, and it may be the coverage of this minute.
    const options = { lifetime: 1 * minutes }
    const address = `servicios/feeds/articulo/${saved.id}`
    const response = await this.needs.api.get(address, options).catch(() => undefined)
    if (!response?.ok || !isWanted()) return
    const article = decode(response.text)
    if (await this.write(fileOf(saved.id), response.text)) await this.preparePictures(saved, article)
  }

  private async preparePictures({ thumbnail }: SavedArticle, article?: ArticleDetail) {
    const { preparePicture } = this.needs
    await preparePicture({ url: thumbnail, width: thumbnailWidth, aspectRatio: 1 })
    await preparePicture({ url: article?.mainImageUrl ?? '', width: widthInArticle() })
  }
}

function decode(text: string): ArticleDetail {
  const json: unknown = JSON.parse(text)
  return articleDetailFromJson(isJsonObject(json) ? json.data : undefined)
}

/** As the account writes it, so that both are read in the same way. */
function toJson({ id, title, url, thumbnail, lead, savedAt }: SavedArticle) {
  const metadata = { id, titulo: title, url, imagen_baja: thumbnail, lead }
  return { Resource: { metadata }, created_at: savedAt.toISOString() }
}
