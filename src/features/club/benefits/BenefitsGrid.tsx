import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen } from '@/ui/theme'
import type { BenefitListItem } from '../data/Benefit'
import { BenefitGridCard } from './BenefitCards'
import { benefitsAPage } from './BenefitsProvider'

/** No card is narrower with letters of the usual size. */
const cardWidth = 154

interface BenefitsGridProps {
  benefits: readonly BenefitListItem[] | undefined
  /** What a reader who listens has asked for; they hear when it is there. */
  title?: string
}

/** Benefits in rows; nothing yet stands for as many as are coming. */
export function BenefitsGrid({ benefits, title }: BenefitsGridProps) {
  const count = benefits?.length
  const say = useSay()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same ones again are no news
  useEffect(() => {
    if (count) say(title, count === 1 ? '1 beneficio' : `${count} beneficios`)
  }, [count === undefined, title])
  const [width, setWidth] = useState(0)
  const { isLandscapeTablet } = useScreen()
  const gap = isLandscapeTablet ? space.s : space.m
  const room = Math.floor((width + gap) / (cardWidth * useGrowth() + gap))
  const columns = Math.min(isLandscapeTablet ? 3 : 2, Math.max(1, room))
  const cards: readonly (BenefitListItem | undefined)[] = benefits ?? Array(benefitsAPage).fill(undefined)
  const rows = Array.from({ length: Math.ceil(cards.length / columns) }, (_, row) => row * columns)
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ rowGap: isLandscapeTablet ? gap : space.l }}
    >
      {width > 0 &&
        // Cards of a row are equally high: in columns of their own, whoever listens would hear every second one first.
        rows.map((first) => (
          <View key={first} style={[styles.row, { gap }]}>
            {Array.from({ length: columns }, (_, column) => {
              const benefit = cards[first + column]
              return (
                <View key={column} style={styles.cell}>
                  {benefit ? <BenefitGridCard benefit={benefit} /> : !benefits && <ComingCard />}
                </View>
              )
            })}
          </View>
        ))}
    </View>
  )
}

/** As high as most cards. */
function ComingCard() {
  return (
    <View style={styles.coming}>
      <ShimmerGlow aspectRatio={1.6} />
      <SkeletonLines count={5} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, minWidth: 0 },
  coming: { gap: space.m, marginBottom: space.l },
})
