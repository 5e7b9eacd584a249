import { StyleSheet, View } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { holds, useColumn } from '@/ui/layout/columns'
import { MovingPlaces } from '@/ui/lists/MovingPlaces'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import { type CandidateRow, candidateKey } from '../model/candidateRows'
import { ResultBar } from './ResultBar'
import { RunningMate } from './RunningMate'

/** The candidates one below the other, each over a bar as long as their share. A new bulletin moves them. */
export function CandidateResultsList({ rows }: { rows: readonly CandidateRow[] }) {
  return (
    <View role="list">
      <MovingPlaces
        items={rows}
        keyOf={candidateKey}
        renderItem={(row) => <CandidateResultRow row={row} />}
        gap={space.s}
      />
    </View>
  )
}

function CandidateResultRow({ row }: { row: CandidateRow }) {
  const { roles, isDark } = useTheme()
  // Before the first votes nobody leads.
  const isFirst = row.position === 1 && row.share > 0
  const isNarrow = !holds(useColumn(useScreen().width), 'slim')
  const growth = useGrowth()
  return (
    <View
      accessible
      role="listitem"
      style={[
        styles.row,
        { minHeight: candidateRowHeight * growth },
        isNarrow && styles.narrow,
        { backgroundColor: roles.surfaceMuted, borderColor: isFirst ? roles.accent : roles.surfaceMuted },
      ]}
    >
      {/* Paler than elsewhere: words stand on it. */}
      <View style={[StyleSheet.absoluteFill, { opacity: isDark ? 0.34 : 0.5 }]}>
        <ResultBar share={row.share} color={row.color} />
      </View>
      <AppText variant="caption" tone="text" style={styles.rank}>
        {row.position}
      </AppText>
      <CandidatePicture imageUrl={row.imageUrl} style={styles.picture} />
      <View style={[styles.words, isNarrow && styles.narrowWords]}>
        <AppText ref={keepAsWritten} variant="label" style={styles.name}>
          {row.name}
        </AppText>
        <RunningMate row={row} style={styles.line} />
        <AppText variant="caption" tone="textSecondary" style={styles.line}>
          {row.party}
        </AppText>
      </View>
      <View style={[styles.figures, isNarrow && styles.narrowFigures]}>
        <AppText variant="caption" tone="text" style={styles.votes}>
          {row.percentText}
        </AppText>
        <AppTranslatableText variant="caption" tone="textSecondary" style={styles.total}>
          Total votos
        </AppTranslatableText>
        <AppText variant="caption" tone="text" style={styles.votes}>
          {row.votesText}
        </AppText>
      </View>
    </View>
  )
}

/** The same for all, so that nothing below moves when they change places. */
export const candidateRowHeight = 60

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 4,
    borderRadius: radius.m,
    borderWidth: 1.5,
    overflow: 'hidden',
  },
  rank: { ...font('IBMPlexSans', 700), minWidth: 18, fontSize: 10, textAlign: 'center' },
  picture: { width: 37, height: 32, borderRadius: radius.s },
  words: { flex: 1 },
  name: { ...font('IBMPlexSans', 700), fontSize: 13, lineHeight: 17 },
  line: { fontSize: 11, lineHeight: 14 },
  figures: { minWidth: 72, alignItems: 'flex-end' },
  // Large letters on a small phone: the figures get a line of their own.
  narrow: { flexWrap: 'wrap' },
  narrowWords: { flexBasis: '55%' },
  narrowFigures: { flexBasis: '100%', alignItems: 'flex-start' },
  total: { fontSize: 9, lineHeight: 12 },
  votes: font('IBMPlexSans', 700),
})
