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
  const savedId = linked?.id ?? video.id

  const shareText = useShare(linked ? 'Compartir artículo' : 'Compartir video')
  const share = async (button: ViewInstance | null) => {
    analytics.logVideoShareEvent(seen)
    await shareText(linked?.url.trim() || video.videoUrl, { anchor: button })
  }

  const save = () => {
    if (savedId <= 0) return snackBars.show('Este video no tiene artículo asociado', { isError: true })
    // Nothing is taken away here: the list is the place for that.
    if (saving?.isSaved(savedId))
      return snackBars.showWithLink('Agregado a', {
        label: 'artículos guardados',
        onPress: () => router.pushNamed('saved-articles'),
      })
    const article = {
      id: savedId,
      title: (linked?.title || video.title).trim(),
      url: linked?.url.trim() || video.videoUrl,
      thumbnail: linked?.mainImageUrl || video.image,
      lead: '',
    }
    saving?.toggle(article, actionParameters(seen))
  }

  const goToArticle = () => {
    analytics.logVideoSelectContent(seen, boardLocation)
    // The article takes the player's place: back leads to where the reader chose the film.
    router.replace(locationOf('article-detail', { idArticle: savedId }))
  }
  return {
    share: (button: ViewInstance | null) => void share(button),
    save: linkToArticle && saving ? save : undefined,
    goToArticle: linked && goToArticle,
    isSaved: saving?.isSaved(savedId) ?? false,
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
