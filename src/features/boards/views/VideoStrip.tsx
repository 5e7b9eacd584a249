import { useCallback, useEffect, useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  View,
} from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import type { Article } from '@/features/news/model/Article'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { holds, useColumn } from '@/ui/layout/columns'
import { useRowState } from '@/ui/lists/useRowState'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { useHint } from '@/ui/text/useHint'
import { BoardHeading } from '../BoardHeading'
import { useBoards } from '../BoardsScope'
import { VideoThumbnailCard } from '../cards/VideoThumbnailCard'
import type { Board } from '../model/Board'
import { videoItemKey } from '../model/itemKeys'
import { hasYouTubeVideo } from '../model/itemMedia'
import type { BoardViewProps } from './BoardViewProps'
import { StepButtons } from './StepButtons'
import { drawnCards, isStop, recentred, startOffset, stripCopies } from './stripPlaces'

const pauseAfterScroll = 140

/** Videos in a strip that has no end. Only the cards near the reader's place are drawn. */
export function VideoStrip({ board, width, margin, onPress }: BoardViewProps) {
  const { articles, name } = board
  const [usualWidth, usualHeight, gap] = holds(useColumn(width), 'double') ? [286, 314, 16] : [204, 302, 13]
  const growth = useGrowth()
  const cardWidth = Math.round(Math.min(width, usualWidth * growth))
  const cardHeight = Math.round(usualHeight * growth)
  const step = cardWidth + gap
  const room = width + 2 * margin
  const whole = margin + stripCopies * articles.length * step

  const list = useRef<ScrollViewInstance>(null)
  const offset = useRef(0)
  /** Where a button has sent the strip: the next tap goes on from there, not from the way. */
  const aim = useRef<number>(undefined)
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const start = startOffset(1, articles.length)
  /** By how many cards the reader has moved on. */
  const [moved, setMoved] = useRowState('moved', 0)
  const nearest = start + moved
  /** By how many cards the strip was set back. The cards before the reader move along, and keep their pictures. */
  const [turned, setTurned] = useState(0)
  const play = usePlay(board, onPress)

  const moveTo = (x: number, animated = !prefersCalm()) =>
    list.current?.scrollTo({ x: Math.max(0, x), animated })
  const moveBy = (distance: number) => {
    // A strip of one video has an end: nothing moves there, and the way back begins at once.
    aim.current = clamp((aim.current ?? offset.current) + distance, 0, Math.max(0, whole - room))
    moveTo(aim.current)
  }

  // Whoever has turned the phone, for a film perhaps, finds the strip where it was.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other cards move it
  useEffect(() => {
    moveTo(nearest * step, false)
    return () => clearTimeout(resting.current)
  }, [step, start])

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x
    setMoved(Math.round(offset.current / step) - start)
    clearTimeout(resting.current)
    resting.current = setTimeout(() => {
      aim.current = undefined
      const middle = recentred(offset.current, room, step, articles.length)
      const distance = middle - offset.current
      if (Math.abs(distance) <= 0.5) return
      moveTo(middle, false)
      setMoved(Math.round(middle / step) - start)
      setTurned((cards) => cards + Math.round(distance / step))
    }, pauseAfterScroll)
  }

  return (
    <View>
      <BoardHeading title={name}>
        <StepButtons onBack={() => moveBy(-step)} onForward={() => moveBy(step)} />
      </BoardHeading>
      <ScrollView
        ref={list}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={onScroll}
        onTouchStart={() => {
          aim.current = undefined
        }}
        role="region"
        accessibilityLabel={useTranslatedParts(['Lista horizontal de', name], ' ')}
        accessibilityHint={useHint('Deslice horizontalmente para ver más contenido')}
        style={{ marginHorizontal: -margin }}
        contentContainerStyle={{ width: whole, height: cardHeight }}
      >
        {drawnCards(nearest * step, room, step, articles.length).map((index) => {
          const article = articles[index % articles.length]
          const isReached = isStop(index, articles.length)
          return (
            article && (
              <View
                key={`video-board-card-${index - turned}`}
                aria-hidden={!isReached}
                style={{ position: 'absolute', left: margin + index * step }}
              >
                <VideoThumbnailCard
                  article={article}
                  width={cardWidth}
                  height={cardHeight}
                  onPress={play}
                  tabIndex={isReached ? 0 : -1}
                />
              </View>
            )
          )
        })}
      </ScrollView>
    </View>
  )
}

/** A tap starts the player with all videos of the board; an item without one opens. */
function usePlay(board: Board, onPress: (article: Article) => void) {
  const { playVideos } = useBoards()
  return useCallback(
    (article: Article) => {
      const videos = board.articles.filter(hasYouTubeVideo)
      const start = videos.findIndex((item) => videoItemKey(item) === videoItemKey(article))
      if (start < 0) onPress(article)
      else playVideos(videos, start, board)
    },
    [board, onPress, playVideos],
  )
}
