import type { CarItem } from '@/features/car/CarItem'
import { CarNews, type CarSource } from '@/features/car/CarNews'
import { carProfiles } from '@/features/car/CarProfile'
import { CarService } from '@/features/car/CarService'
import type { Car } from '@/platform/car/Car'
import { openKeptText } from '@/platform/keptText/openKeptText'
import type { LateServices } from './LateServices'

/** A car that has asked for the app gets its lists and its player. */
export function serveCar(car: Car, late: LateServices): CarService {
  const { app, audio, express, session } = late
  const { boardNews } = app
  const { playlist } = late.playlist
  const { policy, summaries, player } = audio
  const item = (news: { id: number; title: string; image?: string; section: string; audioUrl?: string }) => {
    const { id: newsId, title, image, section, audioUrl = '' } = news
    const fullAudioUrl = policy.audioUrlOf({ id: newsId, audioUrl })
    const summaryUrl = summaries.audioUrlOf(newsId)
    return { url: fullAudioUrl, title, album: section, section, image, newsId, fullAudioUrl, summaryUrl }
  }
  const sources: Record<'home' | 'threeMin' | 'playlist', CarSource> = {
    home: {
      items() {
        const items = new Map<number, CarItem>()
        for (const { board, name, articles } of boardNews.boards)
          for (const article of articles)
            if (!items.has(article.id) && policy.isAudioQueueEntryAllowed(article, board, name))
              items.set(
                article.id,
                item({ ...article, section: article.section || article.category || 'General' }),
              )
        return [...items.values()]
      },
      async load() {
        if (boardNews.isDue) await boardNews.loadBoards()
        return !boardNews.failure
      },
    },
    threeMin: {
      items: () =>
        express.items
          .filter(({ type }) => !policy.isExpressTimeAudioHiddenType(type))
          .map((news) => item({ ...news, section: 'En 3 minutos' })),
      async load() {
        await express.loadExpressNews()
        return !express.failure
      },
    },
    playlist: {
      items: () =>
        playlist.items.map((news) => item({ ...news, image: news.thumbnail, section: 'Playlist' })),
      async load() {
        await playlist.load()
        return !playlist.failure
      },
    },
  }
  const profile = carProfiles[car.system]
  const news = new CarNews({
    sources,
    memory: openKeptText(`car-${car.system}`),
    owner: () => session.reader?.uid ?? '',
    kept: profile.kept,
  })
  return new CarService({ car, profile, news, player, session, config: app.config })
}
