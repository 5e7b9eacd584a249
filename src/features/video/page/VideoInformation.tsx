import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { relativeTime } from '@/core/time/relativeTime'
import type { Article } from '@/features/news/model/Article'
import { useTimely } from '@/navigation/useTimely'
import { IconButton } from '@/ui/buttons/IconButton'
import { RoundOverlayActionButton } from '@/ui/buttons/RoundOverlayActionButton'
import { Fade } from '@/ui/layout/Fade'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { overPicture } from '@/ui/text/overPicture'
import { useGrowth } from '@/ui/text/useGrowth'
import { readingWidth, space, useIsTablet } from '@/ui/theme'
import type { VideoPlayback } from '../player/VideoPlayback'
import { useBrieflyVisible } from './useBrieflyVisible'
import { useVideoActions } from './useVideoActions'
import type { VideoPageOptions } from './VideoPlayerPage'
import { VideoProgressBar } from './VideoProgressBar'

export interface VideoInformationProps {
  video: Article
  position: number
  isCurrent: boolean
  playback: VideoPlayback
  options: VideoPageOptions
}

/** What lies over the lower part of a film: when and what it is, what to do with it, how far it has come. */
export const VideoInformation = observer(function VideoInformation(props: VideoInformationProps) {
  const { video, playback, isCurrent, options } = props
  const { showInfo, compact = false, bottomInset = 0 } = options
  const age = useTimely((now) => relativeTime(video.publishedAt, now))
  const edge = useIsTablet() ? 30 : space.l
  const insets = useSafeInsets()
  const footRoom = useFootRoom()
  const growth = useGrowth()
  const controls = useBrieflyVisible()
  const { share, save, goToArticle, isSaved } = useVideoActions(props)
  const shareButton = useRef<ViewInstance>(null)
  const isPaused = isCurrent && playback.isPaused && playback.state !== 'failed'
  const isInfoVisible = showInfo || isPaused
  const hasProgress = isPaused || controls.isHeld || (isInfoVisible && (!compact || controls.isVisible))
  // Switched off, it would be heard as a control that is.
  const Words = compact ? Pressable : View
  return (
    <View pointerEvents="box-none" style={styles.room}>
      {isInfoVisible && (
        <Fade
          colors={shade}
          style={[styles.shade, { height: bottomInset + 300 * growth + (compact ? 0 : 120) }]}
        />
      )}
      <TouchPlace
        pointerEvents="box-none"
        style={[
          styles.foot,
          {
            // Held sideways, a phone may have its camera there.
            paddingLeft: edge + insets.left,
            paddingRight: edge + insets.right,
            // A finger on the bar's knob touches none of the tabs below it.
            bottom: Math.max(bottomInset, insets.bottom, footRoom) + space.s,
          },
        ]}
      >
        {isInfoVisible && (
          <View pointerEvents="box-none" style={styles.row}>
            <View pointerEvents="box-none" style={styles.words}>
              <View pointerEvents="box-none" style={styles.head}>
                <AppTranslatableText variant="caption" style={styles.time}>
                  {age || 'Ahora'}
                </AppTranslatableText>
                {compact && (
                  <View ref={shareButton} collapsable={false} style={styles.share}>
                    <IconButton
                      icon="share"
                      label="Compartir"
                      size={30}
                      color="#FFFFFF"
                      onPress={() => share(shareButton.current)}
                    />
                  </View>
                )}
              </View>
              <Words
                // Who has a keyboard pauses the film for the same.
                {...(compact
                  ? { onPress: controls.showBriefly, tabIndex: -1 }
                  : { pointerEvents: 'box-none' })}
                style={styles.title}
              >
                <AppTranslatableText variant="title" role="heading" style={styles.titleText}>
                  {video.title.trim()}
                </AppTranslatableText>
              </Words>
            </View>
            {!compact && (
              <View style={styles.actions}>
                {goToArticle && (
                  <RoundOverlayActionButton
                    icon="newspaper"
                    label="Ir Artículo"
                    showLabel
                    onPress={goToArticle}
                  />
                )}
                {save && (
                  <RoundOverlayActionButton
                    icon="bookmark"
                    isOn={isSaved}
                    label={isSaved ? 'Guardado' : 'Guardar'}
                    showLabel
                    onPress={save}
                  />
                )}
                <RoundOverlayActionButton icon="share" label="Compartir" showLabel onPress={share} />
              </View>
            )}
          </View>
        )}
        {hasProgress && <VideoProgressBar playback={playback} onHold={controls.hold} />}
      </TouchPlace>
    </View>
  )
})

const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.78)'] as const

const styles = StyleSheet.create({
  room: StyleSheet.absoluteFill,
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%' },
  foot: { position: 'absolute', left: 0, right: 0, gap: space.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.m },
  words: { flex: 1, gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  time: { ...overPicture, color: 'rgba(255, 255, 255, 0.85)' },
  /** What can be touched around the sign takes no room. */
  share: { margin: -7 },
  title: { maxWidth: readingWidth },
  titleText: { ...overPicture, color: '#FFFFFF', fontSize: 18, lineHeight: 23 },
  actions: { alignItems: 'center', gap: space.s },
})
