import { useRef, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import type { BlockDataByType } from '@/features/news/detail/ArticleBlock'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { extractFeedVideoId } from '@/features/video/links/videoLinks'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { useStripPlace } from '@/ui/lists/useStripPlace'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { PartialTranslationBadge } from '@/ui/text/PartialTranslationBadge'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

type StripItem = BlockDataByType['videoCarousel']['items'][number]

/** Editors put stories among them. */
const isFilm = ({ href }: StripItem) => extractFeedVideoId(href) !== ''

/** A strip of videos that runs out of the column, so that it is seen to go on. */
export function VideoCarouselBlockView({ data }: BlockViewProps<'videoCarousel'>) {
  const open = useOpenItem(data.items)
  const { roles } = useTheme()
  const snackBars = useSnackBars()
  const title = useArticleText('cardTitle')
  // The edge in the panel's own colour keeps what is seen smaller than what is touched.
  const disc = [styles.disc, { backgroundColor: `${roles.text}66`, borderColor: roles.surfaceMuted }]
  const growth = useGrowth()
  const scroller = useRef<ScrollViewInstance>(null)
  const place = useStripPlace(data.items[0]?.href)
  const [frame, setFrame] = useState({ offset: place.contentOffset?.x ?? 0, visible: 0, whole: 0 })
  const lastOffset = Math.max(0, frame.whole - frame.visible)
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.onScroll?.(event)
    const { x } = event.nativeEvent.contentOffset
    setFrame((old) => ({ ...old, offset: x }))
  }
  const scrollBy = (part: number) =>
    scroller.current?.scrollTo({
      x: clamp(frame.offset + part * frame.visible, 0, lastOffset),
      animated: !prefersCalm(),
    })
  return (
    <View style={[styles.panel, { backgroundColor: roles.surfaceMuted }]}>
      <View style={styles.head}>
        <View style={styles.title}>
          <AppTranslatableText variant="title" role="heading" aria-level={2}>
            Más noticias
          </AppTranslatableText>
          <PartialTranslationBadge />
        </View>
        {lastOffset > 0 && (
          <>
            <IconButton
              icon="chevronLeft"
              label="Anterior"
              disabled={frame.offset <= 0}
              onPress={() => scrollBy(-0.9)}
              style={disc}
            />
            <IconButton
              icon="chevronRight"
              label="Siguiente"
              disabled={frame.offset >= lastOffset - 1}
              onPress={() => scrollBy(0.9)}
              style={disc}
            />
          </>
        )}
      </View>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={64}
        contentOffset={place.contentOffset}
        onScroll={follow}
        // Told now and then only, phones don't say where it has come to rest.
        onScrollEndDrag={follow}
        onMomentumScrollEnd={follow}
        onLayout={({ nativeEvent: { layout } }) => setFrame((old) => ({ ...old, visible: layout.width }))}
        onContentSizeChange={(whole) => setFrame((old) => ({ ...old, whole }))}
        contentContainerStyle={styles.strip}
      >
        {data.items.map((item, index) => (
          <LinkPressable
            key={index}
            address={item.href}
            onPress={() => (item.href ? open(item) : snackBars.showTimed('Opcion no disponible'))}
            style={({ pressed }) => [growth > 1 ? styles.stack : styles.card, pressed && styles.pressed]}
          >
            <NetworkPicture url={item.image} alt="" style={styles.picture} />
            {isFilm(item) && (
              <View style={styles.play}>
                <Icon name="play" size={14} color="#FFFFFF" filled />
              </View>
            )}
            <Text
              numberOfLines={growth > 1 ? undefined : 4}
              style={[title, growth === 1 && styles.words, { color: roles.text }]}
            >
              <TranslatableTextBuilder text={item.title} />
            </Text>
          </LinkPressable>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Films play one after the other, from the chosen one on. Everything else opens as any link of an article does: a story of
 * ours can then be heard and kept, which a page of the site doesn't offer.
 */
function useOpenItem(items: readonly StripItem[]) {
  const { openLink } = useArticles()
  const router = useRouter()
  return (item: StripItem) => {
    const films = items.filter(isFilm)
    const startIndex = films.indexOf(item)
    if (startIndex < 0) return openLink(item.href)
    const videos = films.map(({ title, image, href }) =>
      articleFromJson({ type: 'video_detail', title, image, url: href }),
    )
    const extra = { videos, startIndex, analyticsBoardLocation: 'Detalle_Articulo' }
    router.push(locationOf('board-videos-player'), extra)
  }
}

const styles = StyleSheet.create({
  panel: { paddingVertical: space.xl },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingLeft: space.xl,
    paddingRight: space.l,
  },
  disc: { borderWidth: 4 },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  strip: { gap: space.xl, paddingHorizontal: space.xl, paddingTop: space.xl },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.l, width: 290 },
  // Large letters need the whole width.
  stack: { width: 290, gap: space.s },
  picture: { width: 134, height: 90, borderRadius: radius.s },
  words: { flex: 1 },
  play: {
    position: 'absolute',
    left: space.s,
    top: 90 - 28 - space.s,
    width: 28,
    height: 28,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 20, 35, 0.72)',
  },
  pressed: { opacity: 0.7 },
})
