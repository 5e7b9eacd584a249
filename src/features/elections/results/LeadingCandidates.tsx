import { StyleSheet, View } from 'react-native'
import { MovingPlaces } from '@/ui/lists/MovingPlaces'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { letterLength, useLetterScale } from '@/ui/text/letterSize'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import { type CandidateRow, candidateKey } from '../model/candidateRows'
import { ResultBar } from './ResultBar'
import { RunningMate } from './RunningMate'
import { SectionLabel } from './SectionLabel'

/** The two who lead, to be read from across the room. They change places before the reader's eyes. */
export function LeadingCandidates({ rows }: { rows: readonly CandidateRow[] }) {
  const { width } = useScreen()
  const isSideways = width / useLetterScale() > 300
  return (
    <View style={styles.block}>
      <SectionLabel text="CANDIDATOS QUE LIDERAN LAS VOTACIONES" />
      <MovingPlaces
        items={rows}
        keyOf={candidateKey}
        renderItem={(row) => <LeadingCandidate row={row} />}
        gap={space.m}
        isSideways={isSideways}
        itemStyle={isSideways && styles.place}
      />
    </View>
  )
}

function LeadingCandidate({ row }: { row: CandidateRow }) {
  const { roles } = useTheme()
  const isFirst = row.position === 1
  return (
    <View
      accessible
      style={[
        styles.card,
        { backgroundColor: roles.surface, borderColor: isFirst ? roles.accent : roles.surface },
      ]}
    >
      <View style={[styles.top, !isFirst && styles.mirrored]}>
        <View style={styles.portrait}>
          <CandidatePicture imageUrl={row.imageUrl} style={styles.picture} />
          <View
            style={[
              styles.badge,
              { backgroundColor: isFirst ? roles.accent : roles.accentSoft },
              !isFirst && styles.badgeAtEnd,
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
        <View style={[styles.track, { backgroundColor: roles.skeleton }]}>
          <ResultBar share={row.share} color={row.color} height={portraitHeight} />
        </View>
      </View>
      <AppText variant="display" tone={isFirst ? 'accent' : 'text'} style={styles.percent}>
        {row.percentText}
      </AppText>
      <AppText variant="smallTitle" style={styles.name}>
        {row.name}
      </AppText>
      <RunningMate row={row} style={styles.mate} />
      <AppText variant="caption" tone="textSecondary" style={styles.party}>
        {row.party}
      </AppText>
      <View style={[styles.votes, { borderColor: roles.divider }]}>
        <AppText variant="caption" tone="textSecondary">
          Total votos
        </AppText>
        <AppText variant="body" style={styles.figure}>
          {row.votesText}
        </AppText>
      </View>
    </View>
  )
}

export const portraitHeight = 116

const styles = StyleSheet.create({
  block: { gap: space.m },
  place: { flex: 1 },
  card: { flex: 1, padding: 10, borderRadius: radius.l, borderWidth: 2 },
  top: { flexDirection: 'row', gap: space.s, height: portraitHeight },
  mirrored: { flexDirection: 'row-reverse' },
  portrait: { flex: 1 },
  picture: { flex: 1, borderRadius: radius.m },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    minWidth: 30,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderTopLeftRadius: radius.m,
    borderBottomRightRadius: radius.m,
  },
  badgeAtEnd: {
    left: undefined,
    right: 0,
    borderTopLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderTopRightRadius: radius.m,
    borderBottomLeftRadius: radius.m,
  },
  rank: { ...font('IBMPlexSans', 700), fontSize: 15 },
  track: { width: 20, borderRadius: radius.s, overflow: 'hidden' },
  percent: { fontSize: 36, lineHeight: 42, marginTop: space.s, letterSpacing: -0.8 },
  name: { ...font('PublicoHeadline', 800), minHeight: letterLength(40) },
  mate: { marginTop: 6, minHeight: letterLength(32) },
  party: { marginTop: 6, minHeight: letterLength(32) },
  votes: { marginTop: 'auto', paddingTop: space.s, borderTopWidth: 1 },
  figure: { ...font('IBMPlexSans', 700) },
})
