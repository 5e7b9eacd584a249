import { StyleSheet, View } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { MovingPlaces } from '@/ui/lists/MovingPlaces'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import { electionBlue } from '../look'
import { type CandidateRow, candidateKey } from '../model/candidateRows'
import { ResultBar } from './ResultBar'
import { RunningMate } from './RunningMate'
import { SectionLabel } from './SectionLabel'
import { useLeadersInPair } from './useTwoColumns'

/** The two who lead, to be read from across the room. They change places before the reader's eyes. */
export function LeadingCandidates({ rows }: { rows: readonly CandidateRow[] }) {
  const isSideways = useLeadersInPair()
  return (
    <View style={styles.block}>
      <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" isWide />
      <MovingPlaces
        items={rows}
        keyOf={candidateKey}
        renderItem={(row) => <LeadingCandidate row={row} isBeside={isSideways} />}
        gap={14}
        isSideways={isSideways}
        itemStyle={isSideways && styles.place}
      />
    </View>
  )
}

function LeadingCandidate({ row, isBeside }: { row: CandidateRow; isBeside: boolean }) {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const growth = useGrowth()
  // Where names need two lines, everybody has two: nothing moves when the leaders change.
  const lines = (height: number) => isBeside && !isTablet && { minHeight: height * growth }
  const isFirst = row.position === 1
  // Side by side on a phone, the two bars stand next to each other.
  const isMirrored = !isFirst && !isTablet && isBeside
  const height = isTablet ? portrait.onTablet : portrait.onPhone
  return (
    <View accessible style={[styles.card, { backgroundColor: roles.surface }]}>
      <View style={[styles.top, { height }, isMirrored && styles.mirrored]}>
        {/* Any wider, it would cut off the chin. */}
        <View style={[styles.portrait, { maxWidth: height * 1.3 }]}>
          <CandidatePicture imageUrl={row.imageUrl} style={styles.picture} />
          <PlaceBadge position={row.position} />
        </View>
        {/* It bears no "%": over a dark colour nobody could read that, and the figure stands right below. */}
        <View style={[styles.track, { backgroundColor: roles.divider }]}>
          <View style={styles.bar}>
            <ResultBar share={row.share} color={row.color} height={height - 2} />
          </View>
        </View>
      </View>
      <AppText variant="headline" keepsWords tone={isFirst ? 'accent' : 'text'} style={styles.percent}>
        {row.percentText}
      </AppText>
      <AppText ref={keepAsWritten} variant="smallTitle" style={[styles.name, lines(40)]}>
        {row.name}
      </AppText>
      <RunningMate row={row} style={[styles.mate, lines(36)]} />
      {/* In full, also where that takes a second line. */}
      <AppText variant="caption" tone="textSecondary" style={styles.party}>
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

/** On the corner of a portrait. */
export function PlaceBadge({ position }: { position: number }) {
  const [ground, ink] = position === 1 ? [electionBlue, '#FFFFFF'] : ['#C7DBEA', electionBlue]
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <AppText variant="kicker" style={[styles.rank, { color: ink }]}>
        {`${position}°`}
      </AppText>
    </View>
  )
}

/** Heights of the portraits. In the wide cards of tablets a low one would be lost. */
export const portrait = { onPhone: 100, onTablet: 190 }

const styles = StyleSheet.create({
  // From edge to edge of its column: names need the width.
  block: { gap: space.l, marginBottom: space.l },
  place: { flex: 1 },
  card: { flex: 1, padding: space.s, paddingBottom: 14, borderRadius: radius.l },
  top: { flexDirection: 'row', gap: space.s },
  mirrored: { flexDirection: 'row-reverse' },
  portrait: { flex: 1 },
  picture: { flex: 1, borderRadius: radius.s },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    minWidth: 24,
    minHeight: 24,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
  },
  rank: font('IBMPlexSans', 700),
  track: { width: 20, borderRadius: radius.s },
  bar: { position: 'absolute', left: 2, right: 2, top: 2, bottom: 0, borderRadius: 2, overflow: 'hidden' },
  percent: { ...font('PublicoHeadline', 800), marginTop: 10 },
  name: { ...font('PublicoHeadline', 800), marginTop: 6 },
  mate: { marginTop: 10, fontSize: 14, lineHeight: 18 },
  party: { marginTop: space.s, marginBottom: space.m },
  votes: { gap: 4, marginTop: 'auto', paddingTop: 10, borderTopWidth: 1 },
  figure: { ...font('IBMPlexSans', 700), lineHeight: 20 },
})
