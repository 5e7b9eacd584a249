import { type Track, untitled } from '@/features/audio/player/Track'
import type { ExpressNewsItem } from '@/features/express/data/ExpressNewsItem'
import { ExpressEvents } from '@/features/express/ExpressEvents'
import type { ExpressServices } from '@/features/express/ExpressScope'
import { expressAlias } from '@/features/menu/model/MenuItem'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import { locationOf } from '@/navigation/location'
import type { LateServices } from './LateServices'
import { untilRecorded } from './untilRecorded'

const album = 'En 3 minutos'

/** What the bulletin gets from the app. */
export function expressServices({ app, audio, express }: LateServices): ExpressServices {
  const { analytics, router } = app
  const { player, policy, recordings, summary } = audio
  const events = new ExpressEvents(analytics)
  const isAllowed = ({ type }: ExpressNewsItem) => !policy.isExpressTimeAudioHiddenType(type)
  const urlOf = (item: ExpressNewsItem) => policy.audioUrlOf(item)

  const expressItemAudioSource = (item: ExpressNewsItem): Track => ({
    url: urlOf(item),
    title: item.title || untitled,
    album,
    section: album,
    image: item.image || undefined,
    newsId: item.id,
    place: express.items.indexOf(item),
    source: 'threeMin',
    entrance: 'three_minutes',
    articleUrl: item.url,
    fullAudioUrl: policy.audioUrlOf({ id: item.id, audioUrl: '' }),
  })

  return {
    express,
    listen: {
      isAllowed,
      whenKnown: (item, tell) => untilRecorded(recordings, app.boardNews, urlOf(item), tell),
      openAudio(item) {
        const spoken = express.items.filter(isAllowed)
        const start = spoken.findIndex(({ id }) => id === item.id)
        player.replaceSharedQueue(spoken.map(expressItemAudioSource), { start, owner: 'threeMin' })
        void player.playWithLifecycleCheck()
        router.pushNamed('express-media-player')
      },
      heardId: () => (player.owner === 'threeMin' ? player.current?.newsId : undefined),
    },

    get saved() {
      const { saving } = app
      return (
        saving && {
          isSaved: saving.isSaved,
          toggle(item: ExpressNewsItem) {
            const { id, title, url, thumbnail } = item
            saving.toggle({ id, title, url, thumbnail, lead: '' }, events.placeOf(item))
          },
        }
      )
    },

    openSummary: ({ id, title, image }, position) =>
      summary.showSummaryBottomSheet({ id, title, image }, position),

    openArticle(item, position, isInHome) {
      const { id, url, type = '' } = item
      events.articleOpened(item, position)
      const isWebPage = type.trim() !== '' && !isArticleDetailType(type) && url.trim() !== ''
      if (isWebPage) return router.push(locationOf('article-web-view', { url }))
      const returnSection = isInHome ? expressAlias : undefined
      router.push(locationOf('article-detail', { idArticle: id }, { isFromExpress: true, returnSection }))
    },

    events,
  }
}
