import { StyleSheet, View } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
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
import { SectionLabel } from './SectionLabel'
import { useLeadersInPair, useTwoColumns } from './useTwoColumns'

/** The two who lead, to be read from across the room. They change places before the reader's eyes. */
export function LeadingCandidates({ rows }: { rows: readonly CandidateRow[] }) {
  const isSideways = useLeadersInPair()
  return (
    <View style={styles.block}>
      <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" />
      <MovingPlaces
        items={rows}
        keyOf={candidateKey}
        renderItem={(row) => <LeadingCandidate row={row} isBeside={isSideways} />}
        gap={space.m}
        isSideways={isSideways}
        itemStyle={isSideways && styles.place}
      />
    </View>
  )
}

function LeadingCandidate({ row, isBeside }: { row: CandidateRow; isBeside: boolean }) {
  const { roles } = useTheme()
  const { width, isTablet } = useScreen()
  const hasHalf = useTwoColumns()
  const growth = useGrowth()
  // Where names need two lines, everybody has two: nothing moves when the leaders change.
  const lines = (height: number) => isBeside && !isTablet && { minHeight: height * growth }
  const isFirst = row.position === 1
  // Side by side on a phone, the two bars stand next to each other.
  const isMirrored = !isFirst && !isTablet && isBeside
  const height = isTablet ? portrait.onTablet : portrait.onPhone
  return (
    <View
      accessible
      style={[
        styles.card,
        { backgroundColor: roles.surface, borderColor: isFirst ? roles.accent : roles.surface },
      ]}
    >
      <View style={[styles.top, { height }, isMirrored && styles.mirrored]}>
        <View style={[styles.portrait, { maxWidth: height * 1.3 }]}>
          <CandidatePicture imageUrl={row.imageUrl} style={styles.picture} />
          <View
            style={[
              styles.badge,
              { backgroundColor: isFirst ? roles.accent : roles.accentSoft },
              isMirrored ? styles.atEnd : styles.atStart,
            ]}
          >
            <AppText
              variant="label"
              style={[styles.rank, { color: isFirst ? roles.onAccent : roles.onAccentSoft }]}
            >
              {`${row.position}°`}
            </AppText>
          </View>
        </View>
        {/* It bears no "%": over a dark colour nobody could read that, and the figure stands right below. */}
        <View style={[styles.track, { backgroundColor: roles.skeleton }]}>
          <ResultBar share={row.share} color={row.color} height={height} />
        </View>
      </View>
      <AppText
        variant="display"
        keepsWords
        tone={isFirst ? 'accent' : 'text'}
        style={[styles.percent, (width < 360 || (hasHalf && width < 1000)) && styles.smallPercent]}
      >
        {row.percentText}
      </AppText>
      <AppText ref={keepAsWritten} variant="smallTitle" style={[styles.name, lines(40)]}>
        {row.name}
      </AppText>
      <RunningMate row={row} style={[styles.mate, lines(32)]} />
      <AppText variant="caption" tone="textSecondary" style={[styles.party, lines(32)]}>
        {row.party}
      </AppText>
      <View style={[styles.votes, { borderColor: roles.divider }]}>
        <AppTranslatableText variant="caption" tone="textSecondary">
          TOTAL VOTOS
        </AppTranslatableText>
        <AppText variant="body" style={styles.figure}>
          {row.votesText}
        </AppText>
      </View>
    </View>
  )
}

/** Heights of the portraits. */
export const portrait = { onPhone: 116, onTablet: 190 }

const styles = StyleSheet.create({
  block: { gap: space.m },
  place: { flex: 1 },
  card: { flex: 1, padding: 10, borderRadius: radius.l, borderWidth: 2 },
  top: { flexDirection: 'row', gap: space.s },
  mirrored: { flexDirection: 'row-reverse' },
  portrait: { flex: 1 },
  picture: { flex: 1, borderRadius: radius.m },
  badge: {
    position: 'absolute',
    top: 0,
    minWidth: 30,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  atStart: { left: 0, borderTopLeftRadius: radius.m, borderBottomRightRadius: radius.m },
  atEnd: { right: 0, borderTopRightRadius: radius.m, borderBottomLeftRadius: radius.m },
  rank: { ...font('IBMPlexSans', 700), fontSize: 15 },
  track: { width: 20, borderRadius: radius.s, overflow: 'hidden' },
  percent: { fontSize: 36, lineHeight: 42, marginTop: space.s, letterSpacing: -0.8 },
  smallPercent: { fontSize: 29 },
  name: { ...font('PublicoHeadline', 800) },
  mate: { marginTop: 6 },
  party: { marginTop: 6, marginBottom: space.s },
  votes: { marginTop: 'auto', paddingTop: space.s, borderTopWidth: 1 },
  figure: { ...font('IBMPlexSans', 700) },
})
