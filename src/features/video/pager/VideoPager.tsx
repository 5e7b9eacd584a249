import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { EndlessPager } from '@/ui/pager/EndlessPager'
import { extractYouTubeVideoId } from '../links/videoLinks'
import { VideoPlayerPage, type VideoPlayerPageProps } from '../page/VideoPlayerPage'
import { useVideo } from '../VideoScope'
import { WarmPlayerWindow } from './WarmPlayerWindow'

type PageOptions = Omit<
  VideoPlayerPageProps,
  | 'video'
  | 'film'
  | 'isCurrent'
  | 'mountPlayer'
  | 'isMuted'
  | 'onMutedChange'
  | 'position'
  | 'onLoaded'
  | 'onNext'
>

interface VideoPagerProps {
  videos: readonly Article[]
  /** Which of them comes first. */
  start?: number
  /** The pager's name in the log. */
  flow: 'navbar_en_video' | 'board_videos'
  label: string
  page: (isCurrent: boolean) => PageOptions
  /** Called for the first page too. */
  onPage: (video: Article, index: number) => void
  children?: ReactNode
}

/** Which film of a list stands on a page of an endless pager. */
export const wrapPageIndex = (page: number, count: number) =>
  count > 0 ? ((page % count) + count) % count : 0

/** Films, one to a screen. After the last comes the first. */
export const VideoPager = observer(function VideoPager(props: VideoPagerProps) {
  const { videos, start = 0, flow, label, page: optionsOf, onPage, children } = props
  const { config } = useVideo()
  const [players] = useState(() => new WarmPlayerWindow(() => windowSettings(config, flow), flow))
  const [isMuted, setMuted] = useState(
    () => isPreloading(config) && !config.windowPreloadSettings.autoplayWithSound,
  )
  const indexOf = (page: number) => wrapPageIndex(page + start, videos.length)
  const current = players.page
  useEffect(() => players.close, [players])
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each arrival
  useEffect(() => onPage(videos[indexOf(current)]!, indexOf(current)), [current])

  return (
    <View style={styles.room}>
      <EndlessPager
        page={current}
        onPageChange={players.changePage}
        label={label}
        renderPage={(page) => {
          const index = indexOf(page)
          const video = videos[index]!
          return (
            <VideoPlayerPage
              {...optionsOf(page === current)}
              video={video}
              film={extractYouTubeVideoId(video.videoUrl) ?? ''}
              isCurrent={page === current}
              mountPlayer={players.slotOf(page) !== 'cold'}
              isMuted={isMuted}
              onMutedChange={setMuted}
              position={index + 1}
              onLoaded={() => players.pageLoaded(page)}
              onNext={videos.length > 1 ? () => players.changePage(page + 1) : undefined}
            />
          )
        }}
      />
      {children}
    </View>
  )
})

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
