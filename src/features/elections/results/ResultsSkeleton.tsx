import { StyleSheet, View } from 'react-native'
import { ShimmerGlow } from '@/ui/loading/Skeleton'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { candidateRowHeight } from './CandidateResultsList'
import { portrait } from './LeadingCandidates'
import { ResultsFootnotes } from './ResultsFootnotes'
import { SectionLabel } from './SectionLabel'
import { useLeadersInPair, useTwoColumns } from './useTwoColumns'

/**
 * Keeps the places of all that the first bulletin brings. It shows no figure and no name, and breathes like everything in the
 * app that is on its way.
 */
export function ResultsSkeleton() {
  const growth = useGrowth()
  const isWide = useTwoColumns()
  const isPaired = useLeadersInPair()
  return (
    <View
      aria-busy
      aria-label={useTranslated('Cargando resultados')}
      role="status"
      style={isWide ? styles.columns : styles.block}
    >
      <View style={[styles.block, isWide && styles.column]}>
        <View style={styles.part}>
          <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" />
          <View style={[styles.pair, !isPaired && styles.stacked]}>
            <CardSkeleton />
            <CardSkeleton />
          </View>
        </View>
        <View style={styles.part}>
          <SectionLabel text="OTROS RESULTADOS" />
          <View style={styles.rows}>
            {[0, 1, 2, 3].map((row) => (
              <ShimmerGlow key={row} height={candidateRowHeight * growth} rounding={radius.m} />
            ))}
          </View>
        </View>
        <ResultsFootnotes />
      </View>
      <View style={isWide && styles.column}>
        <BulletinSkeleton />
      </View>
    </View>
  )
}

/** Of the bulletin in four figures, and of the way to the map. */
export function BulletinSkeleton() {
  const growth = useGrowth()
  return (
    <View style={styles.block}>
      <View style={styles.part}>
        <SectionLabel text="BOLETÍN NACIONAL" />
        <ShimmerGlow height={250 * growth} rounding={radius.l} />
      </View>
      <ShimmerGlow height={220 * growth} rounding={radius.l} />
      <ShimmerGlow height={200 * growth} rounding={radius.l} />
    </View>
  )
}

function CardSkeleton() {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const growth = useGrowth()
  const height = isTablet ? portrait.onTablet : portrait.onPhone
  const words = (isTablet ? 195 : 247) * growth
  return (
    <View style={[styles.card, { backgroundColor: roles.surface, minHeight: height + words }]}>
      <ShimmerGlow height={height} rounding={radius.m} />
      <ShimmerGlow height={32 * growth} width="80%" />
      <ShimmerGlow height={16 * growth} width="70%" />
      <ShimmerGlow height={12 * growth} width="55%" />
    </View>
  )
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  column: { flex: 1 },
  block: { gap: space.l },
  part: { gap: space.m },
  pair: { flexDirection: 'row', gap: space.m },
  stacked: { flexDirection: 'column' },
  card: { flex: 1, padding: 10, gap: space.m, borderRadius: radius.l },
  rows: { gap: space.s, padding: space.s, paddingBottom: 56 },
})
