import { StyleSheet, View } from 'react-native'
import { letterLength } from '@/ui/text/letterSize'
import { radius, space, useTheme } from '@/ui/theme'
import { candidateRowHeight } from './CandidateResultsList'
import { portraitHeight } from './LeadingCandidates'
import { SectionLabel } from './SectionLabel'

/** Keeps the places of the candidates until the first bulletin is there. It shows no figure and no name. */
export function ResultsSkeleton() {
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
          <Grey key={row} height={candidateRowHeight} rounding={radius.m} />
        ))}
      </View>
    </View>
  )
}

function CardSkeleton() {
  const { roles } = useTheme()
  return (
    <View style={[styles.card, { backgroundColor: roles.surface }]}>
      <Grey height={portraitHeight} rounding={radius.m} />
      <Grey height={letterLength(32)} width="80%" />
      <Grey height={letterLength(16)} width="70%" />
      <Grey height={letterLength(12)} width="55%" />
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
  card: { flex: 1, minHeight: letterLength(400), padding: 10, gap: space.m, borderRadius: radius.l },
  rows: { gap: space.s },
})
