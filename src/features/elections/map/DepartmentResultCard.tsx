import { observer } from 'mobx-react-lite'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { formatThousands } from '@/core/numbers/formatThousands'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { useOwnFocus } from '@/ui/layout/useOwnFocus'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { CandidatePicture } from '../candidates/CandidatePicture'
import type { CandidateVotes } from '../model/ElectionResults'
import { formatLastUpdate, formatShortPercent, noFigure, placeOf, ranked } from '../model/figures'
import { ResultBar } from '../results/ResultBar'
import { chipId } from './DepartmentChooser'
import { DepartmentSilence } from './DepartmentSilence'
import type { ElectionMap } from './ElectionMap'
import { leaderIn } from './leaders'
import type { DepartmentShape } from './shapes/DepartmentShape'

interface DepartmentResultCardProps {
  map: ElectionMap
  department: DepartmentShape
  width: number
  maxHeight: number
  /** There is more room beside it than above the map. */
  isLow: boolean
}

/** The three who are ahead in a department. It stands on the map, and its tip shows where. */
export const DepartmentResultCard = observer(function DepartmentResultCard(props: DepartmentResultCardProps) {
  const { map, department, width, maxHeight, isLow } = props
  const { code, name } = department
  const results = map.resultsOf(code)
  const silence = map.silenceIn(code)
  const close = () => map.select(undefined)
  const { roles } = useTheme()
  // A second round has two candidates: an empty third row would look like somebody who is missing.
  const first = results && !silence ? ranked(results).slice(0, 3) : []
  const leader = leaderIn(results)
  const growth = useGrowth()
  const isLying = isLow && width >= twoColumns * growth
  const bulletin = (
    <TranslatableSegmentsText
      variant="caption"
      tone="textSecondary"
      segments={[
        { text: 'Boletín:' },
        { text: ` ${results?.bulletinNumber ?? noFigure}`, translate: false },
        ...(first.length > 0
          ? [
              { text: ' · ', translate: false },
              { text: 'Última actualización:' },
              { text: ` ${formatLastUpdate(results?.lastUpdate ?? '', noFigure)}`, translate: false },
            ]
          : []),
      ]}
    />
  )
  return (
    <Entrance duration={180} rise={8} style={[styles.place, { width }]}>
      <View
        ref={useOwnFocus(close, chipId(code))}
        tabIndex={-1}
        role="dialog"
        accessibilityLabel={`${useTranslated('Resultados en')} ${name}`}
        style={[
          styles.card,
          width >= broad && styles.broad,
          { backgroundColor: roles.raised, maxHeight: maxHeight - tip },
        ]}
      >
        <View style={styles.head}>
          <View style={styles.title}>
            {/* No department has its name on the map: here it comes before the bulletin's number. */}
            <AppText ref={keepAsWritten} variant="smallTitle" role="heading" style={styles.department}>
              {name}
            </AppText>
          </View>
          <IconButton icon="close" label="Cerrar" size={22} onPress={close} style={styles.close} />
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={first.length > 0 && styles.results}>
          {bulletin}
          {results && first.length > 0 ? (
            <>
              <View style={[styles.ranking, isLying && styles.lying]}>
                {leader ? (
                  <LeaderResultBlock
                    votes={leader}
                    isBeside={isLying}
                    isTight={isLying || maxHeight < roomy}
                  />
                ) : (
                  <AppTranslatableText variant="label">Empate en el primer lugar</AppTranslatableText>
                )}
                <View style={[styles.others, isLying && styles.half]}>
                  {first
                    .filter((votes) => votes !== leader)
                    .map((votes) => (
                      <RunnerUpResultRow
                        key={votes.candidate.number}
                        position={placeOf(votes, results)}
                        votes={votes}
                      />
                    ))}
                </View>
              </View>
              <Pressable role="button" onPress={map.openDetail} hitSlop={8} style={styles.all}>
                <AppTranslatableText variant="button" style={styles.allText}>
                  Ver todos
                </AppTranslatableText>
                <Icon name="chevronRight" size={18} color={roles.accent} />
              </Pressable>
            </>
          ) : (
            silence && <DepartmentSilence reason={silence} />
          )}
        </ScrollView>
      </View>
      <View style={[styles.tip, { borderTopColor: roles.raised }]} />
    </Entrance>
  )
})

interface LeaderResultBlockProps {
  votes: CandidateVotes
  isBeside: boolean
  isTight: boolean
}

function LeaderResultBlock({ votes, isBeside, isTight }: LeaderResultBlockProps) {
  const { roles } = useTheme()
  const isLarge = useGrowth() > 1
  const { candidate, percent } = votes
  return (
    <View
      accessible
      style={[
        styles.leader,
        isBeside && styles.half,
        { backgroundColor: roles.surfaceMuted, borderColor: roles.accent },
      ]}
    >
      <View style={styles.who}>
        <CandidatePicture imageUrl={candidate.imageUrl} style={styles.portrait} />
        <AppText
          ref={keepAsWritten}
          variant="label"
          keepsWords
          numberOfLines={isLarge ? undefined : 2}
          style={[styles.leaderName, styles.words]}
        >
          {candidate.name}
        </AppText>
      </View>
      <View style={[styles.count, isTight && styles.tightCount]}>
        <PaleBar votes={votes} />
        <AppText variant="caption" tone="text" style={[styles.rank, styles.leaderRank]}>
          1
        </AppText>
        <View style={[styles.words, !isLarge && styles.belowName]}>
          <AppTranslatableText variant="caption" tone="textSecondary">
            Votos
          </AppTranslatableText>
          <AppText variant="label" keepsWords style={styles.name}>
            {formatThousands(votes.votes)}
          </AppText>
        </View>
        <AppText variant="title" tone="accent" style={styles.share}>
          {formatShortPercent(percent)}
        </AppText>
      </View>
    </View>
  )
}

/** Words stand on it. */
function PaleBar({ votes: { candidate, percent } }: { votes: CandidateVotes }) {
  const { isDark } = useTheme()
  return (
    <View style={[StyleSheet.absoluteFill, { opacity: isDark ? 0.34 : 0.5 }]}>
      <ResultBar share={percent / 100} color={candidate.color} />
    </View>
  )
}

function RunnerUpResultRow({ position, votes }: { position: number; votes: CandidateVotes }) {
  const { roles } = useTheme()
  const isLarge = useGrowth() > 1
  const { candidate, percent } = votes
  return (
    <View accessible style={[styles.row, { backgroundColor: roles.surfaceMuted }]}>
      <PaleBar votes={votes} />
      <AppText variant="caption" tone="text" style={styles.rank}>
        {position}
      </AppText>
      <CandidatePicture imageUrl={candidate.imageUrl} style={styles.face} />
      <AppText
        ref={keepAsWritten}
        variant="label"
        keepsWords
        numberOfLines={isLarge ? undefined : 1}
        style={[styles.name, styles.words, styles.runnerUp]}
      >
        {candidate.name}
      </AppText>
      <AppText variant="caption" tone="text" style={styles.name}>
        {formatShortPercent(percent)}
      </AppText>
    </View>
  )
}

/** With less width the names need what stands beside them. */
const broad = 360
/** So wide, the leader has room beside the others. */
const twoColumns = 420
/** With less height the way to all results would be cut off. */
const roomy = 345
/** How far the card's point reaches below it. */
const tip = 18

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingBottom: 4 },
  card: {
    alignSelf: 'stretch',
    borderRadius: 24,
    padding: space.m,
    paddingTop: 10,
    boxShadow: '0 4px 18px rgba(0, 0, 0, 0.28)',
  },
  broad: { paddingHorizontal: space.l, paddingTop: 14 },
  // Over the line below it, into which the room to touch its button reaches.
  head: { zIndex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  department: { ...font('IBMPlexSans', 700), fontSize: 20, lineHeight: 24 },
  title: { flex: 1 },
  close: { marginTop: -10, marginRight: -8, marginBottom: -10 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  results: { gap: space.s },
  ranking: { gap: 6 },
  lying: { flexDirection: 'row' },
  half: { flex: 1 },
  leader: { borderWidth: 1, borderRadius: radius.m, overflow: 'hidden' },
  // The candidate stands on the line between their name and their votes.
  who: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: space.s,
    paddingRight: 10,
    paddingTop: 4,
  },
  portrait: { alignSelf: 'flex-end', width: 64, height: 53, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  leaderName: { ...font('IBMPlexSans', 700), fontSize: 16, lineHeight: 20 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 57,
    paddingLeft: 10,
    paddingRight: 6,
  },
  tightCount: { minHeight: 40 },
  leaderRank: { minWidth: 20 },
  belowName: { marginLeft: 40 },
  words: { flex: 1 },
  name: font('IBMPlexSans', 700),
  share: { ...font('IBMPlexSans', 700), fontSize: 20, lineHeight: 26 },
  others: { gap: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 38,
    paddingHorizontal: 4,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  runnerUp: { fontSize: 13, lineHeight: 18 },
  rank: { ...font('IBMPlexSans', 700), minWidth: 16, textAlign: 'center' },
  face: { width: 37, height: 32, borderRadius: radius.s },
  all: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 6, minHeight: 28 },
  allText: { fontSize: 14, lineHeight: 20 },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: 11,
    borderRightWidth: 11,
    borderTopWidth: tip,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
})
