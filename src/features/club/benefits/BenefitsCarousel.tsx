import { useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { IconButton } from '@/ui/buttons/IconButton'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { PageDots } from '@/ui/pager/PageDots'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import type { BenefitListItem } from '../data/Benefit'
import { FeaturedBenefitCard } from './BenefitCards'

const label = 'Carrusel de beneficios'
const hint = 'Deslice horizontalmente para ver más contenido'
/** A card is about this wide: broad screens show several at once. */
const cardWidth = 250
const gap = space.m
/** On most phones, where there is one at a time. */
const screenCard = 358
/** So many milliseconds the cards glide to the one that a button has asked for: those on the way aren't meant. */
const glide = 500

interface BenefitsCarouselProps {
  /** By it the carousel is known again when its page is opened anew. */
  name: string
  benefits: readonly BenefitListItem[] | undefined
}

/** The best benefits beside each other, as high as their words need. While they are coming, their place is kept. */
export function BenefitsCarousel({ name, benefits }: BenefitsCarouselProps) {
  const { inFront } = useClub().benefits
  const { roles } = useTheme()
  const list = useRef<ScrollViewInstance>(null)
  const [width, setWidth] = useState(0)
  const [current, setCurrent] = useState(inFront.get(name) ?? 0)
  const sentAt = useRef(Number.NEGATIVE_INFINITY)
  const atOnce = Math.max(1, Math.floor((width + gap) / (cardWidth + gap)))
  const step = (width + gap) / atOnce
  const pages = Math.max(1, (benefits?.length ?? 0) - atOnce + 1)
  // biome-ignore lint/correctness/useExhaustiveDependencies: turning the device makes other cards, and the same one stays in front
  useEffect(() => {
    list.current?.scrollTo({ x: current * step, animated: false })
  }, [step, benefits === undefined])
  useEffect(() => void inFront.set(name, current), [inFront, name, current])
  // The club may feature a benefit twice.
  const keyOf = ownKeys()
  const goTo = (page: number) => {
    sentAt.current = Date.now()
    setCurrent(page)
    list.current?.scrollTo({ x: page * step, animated: !prefersCalm() })
  }
  return (
    <View role="region" aria-label={useTranslated(label)} accessibilityHint={useTranslated(hint)}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {/* Nothing can be moved to a card that isn't there yet. */}
        {width > 0 && benefits ? (
          <ScrollView
            ref={list}
            horizontal
            showsHorizontalScrollIndicator={false}
            snapToInterval={step}
            decelerationRate="fast"
            scrollEventThrottle={64}
            onScroll={({ nativeEvent }) => {
              if (Date.now() - sentAt.current > glide)
                setCurrent(Math.round(nativeEvent.contentOffset.x / step))
            }}
            contentContainerStyle={styles.cards}
          >
            {benefits.map((benefit) => (
              <View key={keyOf(`${benefit.benefitId}`)} style={{ width: step - gap }}>
                <FeaturedBenefitCard benefit={benefit} />
              </View>
            ))}
          </ScrollView>
        ) : (
          <View style={[styles.cards, styles.coming]}>
            {Array.from({ length: atOnce }, (_, place) => (
              <View key={place} style={{ width: width > 0 ? step - gap : screenCard }}>
                <ComingCard />
              </View>
            ))}
          </View>
        )}
      </View>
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
            activeColor={roles.accent}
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
    <View style={styles.comingCard}>
      <ShimmerGlow aspectRatio={16 / 9} />
      <SkeletonLines count={5} />
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { gap },
  coming: { flexDirection: 'row', overflow: 'hidden' },
  comingCard: { gap: space.l, paddingBottom: 30 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
