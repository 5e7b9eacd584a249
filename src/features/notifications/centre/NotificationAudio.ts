import { makeObservable, observableShallow, runInAction } from 'mobx'
import { lenientBoolean, trimmedText } from '@/core/text/json'
import { minutes } from '@/core/time/durations'
import { articleIdFromPayload, payloadTargetUrl } from '@/navigation/links/articleIds'
import type { OwnSite } from '@/navigation/links/ownSite'
import type { NotificationItem } from '../record/NotificationItem'

/** As much of an article as a notification tells. */
export interface NotifiedArticle {
  id: number
  title: string
  text: string
  type: string
  contentType: string
  category: string
  author: string
  mediaUrl: string
  image: string
  audioUrl: string
  hasAudio: boolean
}

interface AudioNeeds {
  site: OwnSite
  /** Rules of the newspaper for what may be heard. */
  isAllowed(article: NotifiedArticle): boolean
  /** Tells whether it exists, as soon as anybody can say so. */
  whenRecorded(
    article: NotifiedArticle,
    tell: (isRecorded: boolean) => void,
    options: { forceRefresh: boolean },
  ): void
  play(article: NotifiedArticle): void
  clock?: () => number
}

/** So long a recording that wasn't there counts as missing. */
const lookAgainAfter = 10 * minutes

/** Which of the notified articles can be heard. What a notification says of it holds until the recording is found. */
export class NotificationAudio {
  private readonly known = new Map<string, { isThere: boolean; at: number }>()
  private readonly asked = new Set<string>()

  constructor(private readonly needs: AudioNeeds) {
    makeObservable<this, 'known'>(this, { known: observableShallow })
  }

  canListen(item: NotificationItem): boolean {
    const isThere = this.whetherThere(item)
    if (isThere !== undefined) return isThere
    const article = this.articleOf(item)
    if (!article) return false
    return flagOf(item.additionalData) ?? (article.audioUrl !== '' || this.needs.isAllowed(article))
  }

  /** For entries that the reader sees. */
  check(item: NotificationItem) {
    const { id } = item
    const article = this.articleOf(item)
    if (!article || this.asked.has(id) || this.whetherThere(item) !== undefined) return
    this.asked.add(id)
    const hear = (isThere: boolean) => {
      this.asked.delete(id)
      runInAction(() => this.known.set(id, { isThere, at: this.now() }))
    }
    this.needs.whenRecorded(article, hear, { forceRefresh: this.known.has(id) })
  }

  /** False when there is no article behind it. */
  listen(item: NotificationItem): boolean {
    const article = this.articleOf(item)
    if (article) this.needs.play(article)
    return article !== undefined
  }

  /** Nothing while nobody has looked, or not of late. */
  private whetherThere({ id }: NotificationItem): boolean | undefined {
    const known = this.known.get(id)
    const isOld = known && !known.isThere && this.now() - known.at > lookAgainAfter
    return isOld ? undefined : known?.isThere
  }

  private articleOf(item: NotificationItem): NotifiedArticle | undefined {
    const { title, body, additionalData: data, redirectUrl, imageUrl } = item
    const id = articleIdFromPayload(data, this.needs.site)
    if (id === undefined) return undefined
    const audioUrl = typeof data.audioUrl === 'string' ? data.audioUrl : undefined
    return {
      id,
      title: title || body,
      text: body,
      type: trimmedText(data.type),
      contentType: trimmedText(data.contentType),
      category: trimmedText(data.category),
      author: trimmedText(data.author),
      mediaUrl: redirectUrl || payloadTargetUrl(data) || '',
      image: imageUrl ?? '',
      audioUrl: audioUrl ?? '',
      hasAudio: flagOf(data) ?? audioUrl !== '',
    }
  }

  private now(): number {
    return (this.needs.clock ?? Date.now)()
  }
}

/** Nothing where the notification doesn't say whether there is a recording. */
function flagOf(data: NotificationItem['additionalData']): boolean | undefined {
  const flag = data.hasAudio ?? data.has_audio
  if (typeof flag === 'boolean') return flag
  return typeof flag === 'string' && flag !== '' ? lenientBoolean(flag, false) : undefined
}
