import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import type { BenefitListItem } from '../data/Benefit'
import { BenefitGridCard } from './BenefitCards'
import { benefitsAPage } from './BenefitsProvider'

/** No card is narrower with letters of the usual size, and there are never more than three beside each other. */
const cardWidth = 158
const gap = space.m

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
  const columns = Math.min(3, Math.max(1, Math.floor((width + gap) / (cardWidth * useGrowth() + gap))))
  const cards: readonly (BenefitListItem | undefined)[] = benefits ?? Array(benefitsAPage).fill(undefined)
  const rows = Array.from({ length: Math.ceil(cards.length / columns) }, (_, row) => row * columns)
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.grid}>
      {width > 0 &&
        rows.map((first) => (
          <View key={first} style={styles.row}>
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

function ComingCard() {
  return (
    <View style={styles.coming}>
      <ShimmerGlow aspectRatio={1.6} />
      <SkeletonLines count={3} />
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { gap },
  row: { flexDirection: 'row', gap },
  cell: { flex: 1, minWidth: 0 },
  coming: { gap: space.m, marginBottom: space.l },
})
