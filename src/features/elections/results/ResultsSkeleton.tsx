import { StyleSheet, View } from 'react-native'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import { candidateRowHeight } from './CandidateResultsList'
import { portrait } from './LeadingCandidates'
import { SectionLabel } from './SectionLabel'

/** Keeps the places of the candidates until the first bulletin is there. It shows no figure and no name. */
export function ResultsSkeleton() {
  const growth = useGrowth()
  return (
    <View aria-busy aria-label="Cargando resultados" role="status" style={styles.block}>
      <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" />
      <View style={styles.pair}>
        <CardSkeleton />
        <CardSkeleton />
      </View>
      <SectionLabel text="OTROS RESULTADOS" />
      <View style={styles.rows}>
        {[0, 1, 2, 3].map((row) => (
          <Grey key={row} height={candidateRowHeight * growth} rounding={radius.m} />
        ))}
      </View>
    </View>
  )
}

function CardSkeleton() {
  const { roles } = useTheme()
  const growth = useGrowth()
  const height = useIsTablet() ? portrait.onTablet : portrait.onPhone
  const card = { backgroundColor: roles.surface, minHeight: height + 278 * growth }
  return (
    <View style={[styles.card, card]}>
      <Grey height={height} rounding={radius.m} />
      <Grey height={32 * growth} width="80%" />
      <Grey height={16 * growth} width="70%" />
      <Grey height={12 * growth} width="55%" />
    </View>
  )
}

interface GreyProps {
  height: number
  width?: `${number}%`
  rounding?: number
}

function Grey({ height, width = '100%', rounding = radius.s }: GreyProps) {
  const { roles } = useTheme()
  return <View style={{ height, width, borderRadius: rounding, backgroundColor: roles.skeleton }} />
}

const styles = StyleSheet.create({
  block: { gap: space.l },
  pair: { flexDirection: 'row', gap: space.m },
  card: { flex: 1, padding: 10, gap: space.m, borderRadius: radius.l },
  rows: { gap: space.s },
})
