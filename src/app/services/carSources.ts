import { observable, runInAction } from 'mobx'
import { articleTrack } from '@/features/audio/player/articleTrack'
import type { Track } from '@/features/audio/player/Track'
import { articlesToHear } from '@/features/boards/audio/homeAudioQueue'
import type { CarItem, CarList } from '@/features/car/CarItem'
import type { CarSource } from '@/features/car/CarNews'
import { placeName } from '@/features/news/model/placeName'
import type { LateServices } from './LateServices'

type Spoken = Pick<Track, 'title' | 'album' | 'section' | 'image' | 'articleUrl'>

const named = (section: string) => ({ section, album: section })
const allHeard = ({ length }: readonly unknown[]) => ({ received: length, withAudio: length })

/** The lists of a car, out of the stores that the app's own screens show. */
export function carSources(late: LateServices): Record<CarList, CarSource> {
  const { app, audio, express, session } = late
  const { boardNews } = app
  const { playlist } = late.playlist
  const { policy, summaries, recordings } = audio
  const item = (newsId: number, audioUrl: string, spoken: Spoken): CarItem => {
    const { title, image } = spoken
    const url = policy.audioUrlOf({ id: newsId, audioUrl })
    const summaryUrl = newsId > 0 ? summaries.audioUrlOf(newsId) : ''
    const texts = { ...spoken, title: title || 'Sin título', image: image || undefined }
    return { ...texts, url, newsId, fullAudioUrl: url, summaryUrl }
  }

  /** Articles whose recording can't be had. One that nobody could be asked for may well exist. */
  const silent = observable.set<string>()
  const articles = () => articlesToHear(boardNews.boards, policy)
  const home: CarSource = {
    items: () =>
      articles()
        .filter((article) => !silent.has(policy.audioUrlOf(article)))
        .map((article) => {
          const { id, audioUrl, title, section, category, images } = article
          return item(id, audioUrl, {
            ...articleTrack(article, ''),
            title,
            image: article.image || article.sourceImage || images?.[0]?.url,
            section: section || category || 'General',
            album: placeName(category || section) || 'General',
          })
        }),
    // A front page without news is a slip of the newsroom.
    isKnown: () => boardNews.boards.length > 0,
    received() {
      const all = boardNews.boards.flatMap((board) => board.articles)
      const withAudio = all.filter((article) => policy.audioUrlOf(article) !== '').length
      return { received: all.length, withAudio }
    },
    async load() {
      // An answer kept on the way is as old as what is to be renewed.
      if (boardNews.lastUpdate === undefined) await boardNews.loadBoards()
      else await boardNews.forceRefreshBoards()
      return boardNews.failure
    },
    async check() {
      const urls = articles().map((article) => policy.audioUrlOf(article))
      const answers = await Promise.all(urls.map((url) => recordings.check(url)))
      const isHeard = (index: number) => (answers[index] ?? 'available') === 'available'
      // Of another edition this one knows nothing, and may have ended after it.
      runInAction(() =>
        urls.forEach((url, index) => void (isHeard(index) ? silent.delete(url) : silent.add(url))),
      )
    },
  }
  const threeMin: CarSource = {
    items: () =>
      express.items
        .filter(({ type }) => !policy.isExpressTimeAudioHiddenType(type))
        .map(({ id, audioUrl, title, image, url }) =>
          item(id, audioUrl, { title, image, articleUrl: url, ...named('En 3 minutos') }),
        ),
    isKnown: () => express.bulletin.value !== undefined,
    received: () => allHeard(express.items),
    async load() {
      await express.bulletin.refresh()
      return express.bulletin.failure
    },
  }
  const ofReader: CarSource = {
    items: () =>
      playlist.items.map(({ id, title, thumbnail: image, url }) =>
        item(id, '', { title, image, articleUrl: url, ...named('Playlist') }),
      ),
    isKnown: () => playlist.list.value !== undefined,
    received: () => allHeard(playlist.items),
    isLocked: () => !session.isSignedIn,
    async load() {
      await playlist.load()
      return playlist.list.failure
    },
  }
  return { home, threeMin, playlist: ofReader }
}
