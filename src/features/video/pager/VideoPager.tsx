import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { useIsUncovered } from '@/navigation/RouterScope'
import { EndlessPager } from '@/ui/pager/EndlessPager'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { extractYouTubeVideoId } from '../links/videoLinks'
import { type VideoPageOptions, VideoPlayerPage } from '../page/VideoPlayerPage'
import { useVideo } from '../VideoScope'
import { PagerSound } from './PagerSound'
import { SoundButton } from './SoundButton'
import { WarmPlayerWindow } from './WarmPlayerWindow'

interface VideoPagerProps {
  videos: readonly Article[]
  /** Which of them comes first. */
  start?: number
  /** The pager's name in the log. */
  flow: 'navbar_en_video' | 'board_videos'
  label: string
  /** The same for as long as nothing changes: each new one draws all pages anew. */
  options: VideoPageOptions
  /** Called for the first page too. */
  onPage: (video: Article, index: number) => void
}

/** Films, one to a screen. After the last comes the first. */
export const VideoPager = observer(function VideoPager(props: VideoPagerProps) {
  const { videos, start = 0, flow, label, options, onPage } = props
  const { config } = useVideo()
  const [players] = useState(() => new WarmPlayerWindow(() => windowSettings(config, flow), flow))
  const [sound] = useState(
    () => new PagerSound(isPreloading(config) && !config.windowPreloadSettings.autoplayWithSound),
  )
  const isUncovered = useIsUncovered()
  const current = players.page
  const say = useSay()
  useEffect(() => (isUncovered ? players.open() : undefined), [players, isUncovered])
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each arrival
  useEffect(() => {
    const index = wrapPageIndex(current + start, videos.length)
    const video = videos[index]!
    onPage(video, index)
    say(video.title)
  }, [current])
  const renderPage = useCallback(
    (page: number) => <Page {...{ page, videos, start, players, sound, options }} />,
    [videos, start, players, sound, options],
  )
  // A board's only film comes again after itself, a short one has nothing to go on to.
  const isAlone = videos.length === 1 && flow === 'navbar_en_video'
  return (
    <View style={styles.room}>
      {isAlone ? (
        renderPage(current)
      ) : (
        <EndlessPager
          page={current}
          onPageChange={players.changePage}
          onMove={players.noteMove}
          reach={players.reach}
          label={label}
          renderPage={renderPage}
        />
      )}
      <SoundButton sound={sound} />
    </View>
  )
})

interface PageProps extends Pick<VideoPagerProps, 'videos' | 'options'> {
  page: number
  start: number
  players: WarmPlayerWindow
  sound: PagerSound
}

/** Drawn anew only when its own turn comes or goes, or when its place is given to another film. */
const Page = observer(function Page({ page, videos, start, players, sound, options }: PageProps) {
  const slot = useMemo(() => computed(() => players.slotOf(page)), [players, page]).get()
  const [hadPlayer, setHadPlayer] = useState(false)
  const mountPlayer = slot !== 'cold' || (hadPlayer && players.areKept)
  if (mountPlayer !== hadPlayer) setHadPlayer(mountPlayer)
  const index = wrapPageIndex(page + start, videos.length)
  const video = videos[index]!
  const film = extractYouTubeVideoId(video.videoUrl) ?? ''
  const onLoaded = useCallback(() => players.pageLoaded(page), [players, page])
  const goOn = useCallback(() => players.changePage(page + 1), [players, page])
  return (
    <VideoPlayerPage
      {...{ video, film, page, slot, mountPlayer, sound, options, onLoaded }}
      position={index + 1}
      onNext={videos.length > 1 ? goOn : undefined}
    />
  )
})

/** Which of the films stands on a page. */
const wrapPageIndex = (page: number, count: number) => ((page % count) + count) % count

type Config = ReturnType<typeof useVideo>['config']

const isPreloading = (config: Config) => config.getFlag('vertical_youtube_window_preload_enabled')

function windowSettings(config: Config, flow: VideoPagerProps['flow']) {
  const { warmSlotsBefore, warmSlotsAfter, warmMountDelay } = config.windowPreloadSettings
  return {
    isPreloading: isPreloading(config),
    isDeferred: flow === 'board_videos' && config.getFlag('board_news_video_deferred_preload_enabled'),
    slotsBefore: warmSlotsBefore,
    slotsAfter: warmSlotsAfter,
    mountDelay: warmMountDelay,
  }
}

const styles = StyleSheet.create({ room: { flex: 1, backgroundColor: '#000000' } })
