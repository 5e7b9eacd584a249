import { useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { IconButton } from '@/ui/buttons/IconButton'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { jumpTo } from '@/ui/pager/jumpTo'
import { PageDots } from '@/ui/pager/PageDots'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import type { BenefitListItem } from '../data/Benefit'
import { FeaturedBenefitCard, useFeaturedHeight } from './BenefitCards'

const label = 'Carrusel de beneficios'
const hint = 'Deslice horizontalmente para ver más contenido'
/** So many milliseconds the cards take to the one that a button or a wider window has asked for: those on the way aren't meant. */
const glide = 500

interface BenefitsCarouselProps {
  /** By it the carousel is known again when its page is opened anew. */
  name: string
  benefits: readonly BenefitListItem[] | undefined
}

/** The best benefits one by one, as high as their words need. While they are coming, their place is kept. */
export function BenefitsCarousel({ name, benefits }: BenefitsCarouselProps) {
  const { inFront } = useClub().benefits
  const { roles } = useTheme()
  const list = useRef<ScrollViewInstance>(null)
  const [width, setWidth] = useState(0)
  const [current, setCurrent] = useState(inFront.get(name) ?? 0)
  const sentAt = useRef(Number.NEGATIVE_INFINITY)
  const pages = benefits?.length ?? 1
  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the device makes wider cards, and the same one stays in front
  useEffect(() => {
    // The first one is in front by itself, and browsers lay out the whole page before they move anything.
    if (current > 0) return jumpTo(list.current, current * width)
  }, [width, benefits === undefined])
  useEffect(() => void inFront.set(name, current), [inFront, name, current])
  // The club may feature a benefit twice.
  const keyOf = ownKeys()
  const goTo = (page: number) => {
    sentAt.current = Date.now()
    setCurrent(page)
    list.current?.scrollTo({ x: page * width, animated: !prefersCalm() })
  }
  return (
    <View role="region" aria-label={useTranslated(label)} accessibilityHint={useTranslated(hint)}>
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // Until its cards are as wide, Android may stop at others.
          if (layout.width !== width) sentAt.current = Date.now()
          setWidth(layout.width)
        }}
      >
        {/* Nothing can be moved to a card that isn't there yet. */}
        {width > 0 && benefits ? (
          <ScrollView
            ref={list}
            horizontal
            showsHorizontalScrollIndicator={false}
            pagingEnabled
            scrollEventThrottle={64}
            onScroll={({ nativeEvent }) => {
              if (Date.now() - sentAt.current > glide)
                setCurrent(Math.round(nativeEvent.contentOffset.x / width))
            }}
          >
            {benefits.map((benefit) => (
              <View key={keyOf(`${benefit.benefitId}`)} style={{ width }}>
                <FeaturedBenefitCard benefit={benefit} />
              </View>
            ))}
          </ScrollView>
        ) : (
          <ComingCard />
        )}
      </View>
      {/* A single card has nothing to be turned to. */}
      {(pages > 1 || !benefits) && (
        <View style={styles.controls}>
          <IconButton
            icon="chevronLeft"
            label="Anterior"
            disabled={current <= 0}
            onPress={() => goTo(current - 1)}
          />
          <PageDots
            count={pages}
            current={Math.min(current, pages - 1)}
            activeColor={roles.text}
            inactiveColor={roles.fieldOutline}
          />
          <IconButton
            icon="chevronRight"
            label="Siguiente"
            disabled={current >= pages - 1}
            onPress={() => goTo(current + 1)}
          />
        </View>
      )}
    </View>
  )
}

/** As high as most cards. */
function ComingCard() {
  return (
    <View>
      <ShimmerGlow height={useFeaturedHeight()} rounding={0} />
      <View style={styles.comingWords}>
        <SkeletonLines count={5} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  comingWords: { paddingHorizontal: 13, paddingTop: 24, paddingBottom: 19 },
  // The buttons are higher than their signs and the dots between them.
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: -7,
    marginBottom: -10,
  },
})
