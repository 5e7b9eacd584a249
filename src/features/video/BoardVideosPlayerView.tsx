import { useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { type Article, isArticle } from '@/features/news/model/Article'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { boardVideosArguments } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { MessagePage } from '@/ui/loading/MessagePage'
import { HeadSnackBars } from '@/ui/overlays/SnackBarScope'
import { darkTheme, FixedTheme, lightTheme, radius } from '@/ui/theme'
import { findYouTubeUrl } from './links/videoLinks'
import { useBrieflyVisible } from './page/useBrieflyVisible'
import { VideoPager } from './pager/VideoPager'
import { useVideo } from './VideoScope'

/** A film of the platform stands behind it, under one address or the other, which may lie in a player's code. */
const withVideoUrl = (item: Article): Article[] => {
  const written = item.videoUrl.trim() || item.mediaUrl.trim()
  return written ? [{ ...item, videoUrl: findYouTubeUrl(written) || written }] : []
}

/** The videos of a board, from the one that the reader has chosen on. */
export function BoardVideosPlayerView() {
  usePageTitle('Videos')
  const { entry, isActive } = usePage()
  const router = useRouter()
  const insets = useSafeInsets()
  const { analytics, config, findArticle, screen, BottomBar } = useVideo()
  const given = useMemo(() => boardVideosArguments(entry, isArticle), [entry])
  const { startIndex, analyticsBoardLocation: board } = given
  const location = given.analyticsArticleBoardLocation ?? board
  const videos = useMemo(() => given.videos.flatMap(withVideoUrl), [given])
  const chrome = useBrieflyVisible(true)
  const [barHeight, setBarHeight] = useState(0)
  const hasPlace = videos.length > 0 && board !== undefined
  useEffect(() => {
    if (!hasPlace) analytics.logBoardVideosPlayerScreen()
  }, [analytics, hasPlace])

  // An article that is opened from here may be turned.
  useEffect(() => (isActive ? screen.holdUpright() : undefined), [isActive, screen])

  /** Counts the film before the reader, with its article as soon as that is known. */
  const count = useRef((_linked?: ArticleDetail) => {})
  useEffect(() => () => count.current(), [])
  const showPage = (video: Article, index: number) => {
    chrome.showBriefly()
    // On a slow line they may have left the last one before its article came.
    count.current()
    const countOnce = (linked?: ArticleDetail) => {
      if (count.current !== countOnce) return
      count.current = () => {}
      analytics.logVideoScreenView(
        { video, linked, location, position: index + 1 },
        { screenClass: 'BoardVideosPlayerView', screenName: board },
      )
    }
    count.current = countOnce
    findArticle(video.id).then(countOnce, () => countOnce())
  }
  const resumeAfterBackground = config.getFlag('board_news_video_resume_on_foreground_enabled')
  const { isVisible, hide, showBriefly } = chrome
  const options = useMemo(
    () => ({
      showInfo: isVisible,
      // What stands above the bar keeps its place when that goes: a paused film's buttons are still there.
      bottomInset: barHeight,
      resumeAfterBackground,
      linkToArticle: true,
      location,
      boardLocation: board,
      onToggleChrome: isVisible ? hide : showBriefly,
    }),
    [isVisible, hide, showBriefly, barHeight, resumeAfterBackground, location, board],
  )
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {videos.length === 0 ? (
          <MessagePage icon="video" title="No hay videos disponibles en este momento" />
        ) : (
          <VideoPager
            videos={videos}
            start={clamp(startIndex, 0, videos.length - 1)}
            flow="board_videos"
            label="Videos"
            options={options}
            onPage={showPage}
          />
        )}
        {chrome.isVisible && videos.length > 0 && (
          <TouchPlace
            style={styles.bar}
            onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
          >
            <BottomBar />
          </TouchPlace>
        )}
        <TouchPlace style={[styles.back, { top: insets.top + 20 - rim, left: insets.left + 20 - rim }]}>
          <View style={styles.disc} />
          <IconButton
            icon="back"
            label="Volver"
            size={20}
            color={lightTheme.roles.accent}
            onPress={router.back}
          />
        </TouchPlace>
        <HeadSnackBars isShown={isActive} top={insets.top + 64} />
      </View>
    </FixedTheme>
  )
}

/** Can be touched as well, around the disc that is seen. */
const rim = 9.5

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  back: { position: 'absolute' },
  disc: {
    position: 'absolute',
    top: rim,
    left: rim,
    width: 25,
    height: 25,
    borderRadius: radius.pill,
    backgroundColor: '#FFFFFF',
  },
})
