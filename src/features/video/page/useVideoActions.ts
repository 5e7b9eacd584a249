import { useEffect, useMemo } from 'react'
import type { ViewInstance } from 'react-native'
import { Loaded } from '@/core/async/Loaded'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useShare } from '@/ui/overlays/useShare'
import { actionParameters } from '../analytics/videoAnalytics'
import { linkToShare } from '../links/linkToShare'
import { useVideo } from '../VideoScope'
import type { VideoInformationProps } from './VideoInformation'

/** What a reader can do with a film besides watching it. For observers. */
export function useVideoActions({ video, isCurrent, position, options }: VideoInformationProps) {
  const { linkToArticle = false, location, boardLocation } = options
  const { analytics, saving } = useVideo()
  const router = useRouter()
  const snackBars = useSnackBars()
  const linked = useLinkedArticle(linkToArticle ? video.id : 0, isCurrent)
  const seen = { video, linked, location, position }

  const shareText = useShare(linked ? 'Compartir artículo' : 'Compartir video')
  const share = async (button: ViewInstance | null) => {
    analytics.logVideoShareEvent(seen)
    await shareText(linked?.url.trim() || linkToShare(video.videoUrl), { anchor: button })
  }

  const save = ({ id, title, url, mainImageUrl }: ArticleDetail) => {
    // Nothing is taken away here: the list is the place for that.
    if (saving?.isSaved(id, true))
      return snackBars.showWithLink('Agregado a', {
        label: 'artículos guardados',
        icon: 'bookmark',
        onPress: () => router.pushNamed('saved-articles'),
      })
    const article = {
      id,
      title: (title || video.title).trim(),
      url: url.trim() || video.videoUrl,
      thumbnail: mainImageUrl || video.image,
      lead: '',
    }
    saving?.toggle(article, actionParameters(seen))
  }

  const goToArticle = ({ id }: ArticleDetail) => {
    analytics.logVideoSelectContent(seen, boardLocation)
    // The article takes the player's place: back leads to where the reader chose the film.
    router.replace(locationOf('article-detail', { idArticle: id }))
  }
  return {
    share: (button: ViewInstance | null) => void share(button),
    // A film that belongs to no article would be none in the reader's list either.
    save: linked && saving && (() => save(linked)),
    goToArticle: linked && (() => goToArticle(linked)),
    isSaved: linked !== undefined && saving?.isSaved(linked.id) === true,
  }
}

/** Asked for when the reader comes to the film. */
function useLinkedArticle(id: number, isCurrent: boolean): ArticleDetail | undefined {
  const { findArticle } = useVideo()
  const article = useMemo(() => new Loaded(() => findArticle(id)), [findArticle, id])
  useEffect(() => void (isCurrent && article.ask()), [article, isCurrent])
  useReloadOnReturn(isCurrent && article.failure, article.ask)
  return article.value
}
