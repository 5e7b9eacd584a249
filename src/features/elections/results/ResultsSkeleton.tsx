import { type DimensionValue, StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { candidateRowHeight } from './CandidateResultsList'
import { PlaceBadge, portrait } from './LeadingCandidates'
import { ResultsFootnotes } from './ResultsFootnotes'
import { SectionLabel } from './SectionLabel'
import { TablesTitle } from './TablesReported'
import { useMapPlace } from './useMapPlace'
import { useLeadersInPair, useTwoColumns } from './useTwoColumns'

/**
 * Keeps the places of all that the first bulletin brings. It shows no figure and no name, and lies still: a page of so many
 * pieces would be restless if they breathed.
 */
export function ResultsSkeleton() {
  const { roles } = useTheme()
  const growth = useGrowth()
  const isWide = useTwoColumns()
  const isPaired = useLeadersInPair()
  const row = { height: candidateRowHeight * growth, backgroundColor: roles.surfaceMuted }
  return (
    <View
      aria-busy
      aria-label={useTranslated('Cargando resultados')}
      role="status"
      style={isWide ? styles.columns : styles.stack}
    >
      <View style={[styles.candidates, isWide && styles.column]}>
        <View style={styles.leaders}>
          <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" isWide />
          <View style={[styles.pair, !isPaired && styles.stacked]}>
            <CardSkeleton position={1} />
            <CardSkeleton position={2} />
          </View>
        </View>
        <View style={styles.others}>
          <SectionLabel text="OTROS RESULTADOS" />
          <View style={[styles.rows, { backgroundColor: roles.surface }]}>
            {[0, 1, 2, 3].map((place) => (
              <View key={place} style={[styles.row, row]}>
                <Shape width={44} height={44} rounding={radius.m} />
                <View style={styles.lines}>
                  <Shape width="62%" height={14} />
                  <Shape width="44%" height={10} />
                </View>
                <Shape width={54} height={18} />
              </View>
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

/** Of the bulletin in four figures, of the way to the map, and of how much has been counted. */
export function BulletinSkeleton({ isInArticle = false }) {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const growth = useGrowth()
  const map = useMapPlace(isInArticle)
  const dial = isTablet ? 150 : 112
  const quiet = { borderColor: roles.surfaceMuted, backgroundColor: roles.surfaceMuted }
  return (
    <View style={styles.block}>
      <SectionLabel text="BOLETÍN NACIONAL" />
      <View style={[styles.summary, { backgroundColor: roles.surface }]}>
        <View style={styles.figures}>
          {[0, 1, 2, 3].map((place) => (
            <View
              key={place}
              style={[
                styles.figure,
                { minHeight: 76 * growth },
                place > 0 ? quiet : { borderColor: roles.accent },
              ]}
            >
              <Shape width="48%" height={10} />
              <Shape width="30%" height={14} />
            </View>
          ))}
        </View>
        <View style={styles.lines}>
          <Shape width="34%" height={16} />
          <Shape width="100%" height={4} />
          <Shape width="22%" height={10} />
        </View>
      </View>
      <View style={styles.map}>
        <SectionLabel text="MAPA INTERACTIVO" />
        <View style={[map, { backgroundColor: roles.divider }]} />
      </View>
      <TablesTitle />
      <View style={styles.tables}>
        <Shape width={dial} height={dial} color={roles.surface} />
        <View style={styles.lines}>
          <Shape width="70%" height={12} color={roles.surface} />
          <Shape width="45%" height={18} color={roles.surface} />
          <Shape width="75%" height={12} color={roles.surface} />
          <Shape width="55%" height={18} color={roles.surface} />
        </View>
      </View>
    </View>
  )
}

function CardSkeleton({ position }: { position: number }) {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const growth = useGrowth()
  const height = isTablet ? portrait.onTablet : portrait.onPhone
  const words = (isTablet ? 195 : 235) * growth
  return (
    <View style={[styles.card, { backgroundColor: roles.surface, minHeight: height + words }]}>
      <View style={[styles.top, { height }]}>
        <View style={[styles.portrait, { maxWidth: height * 1.3, backgroundColor: roles.surfaceMuted }]}>
          <PlaceBadge position={position} />
        </View>
        <Shape width={20} height={height} rounding={radius.s} />
      </View>
      <View style={styles.lines}>
        <Shape width="72%" height={16} />
        <Shape width="55%" height={12} />
      </View>
    </View>
  )
}

interface ShapeProps {
  width: DimensionValue
  height: number
  rounding?: number
  color?: string
}

function Shape({ width, height, rounding = radius.pill, color }: ShapeProps) {
  const { roles } = useTheme()
  return <View style={{ width, height, borderRadius: rounding, backgroundColor: color ?? roles.skeleton }} />
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  stack: { gap: space.s },
  column: { flex: 1 },
  candidates: { gap: space.m },
  leaders: { gap: space.l, marginBottom: space.l },
  block: { gap: space.l },
  pair: { flexDirection: 'row', gap: 14 },
  stacked: { flexDirection: 'column' },
  card: { flex: 1, gap: space.m, padding: space.s, borderRadius: radius.l },
  top: { flexDirection: 'row', gap: space.s },
  portrait: { flex: 1, borderRadius: radius.s },
  others: { gap: space.s },
  rows: {
    gap: space.s,
    paddingHorizontal: space.s,
    paddingTop: 14,
    paddingBottom: 70,
    borderRadius: radius.l,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: 14,
    borderRadius: radius.m,
  },
  lines: { flexGrow: 1, flexShrink: 1, gap: space.m },
  summary: {
    gap: 22,
    marginHorizontal: 10,
    paddingHorizontal: space.m,
    paddingVertical: space.l,
    borderRadius: radius.l,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  figure: {
    flexGrow: 1,
    width: '40%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 2,
    borderRadius: radius.m,
  },
  map: { gap: space.s, marginBottom: space.s },
  tables: { flexDirection: 'row', alignItems: 'center', gap: space.xl, paddingHorizontal: space.l },
})
