import { observer } from 'mobx-react-lite'
import { memo, useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { type CandidateRow, candidateRows } from '../model/candidateRows'
import type { ElectionResults, ElectionResultsSource } from '../model/ElectionResults'
import { allCandidatesWithoutVotes } from '../model/figures'
import type { FollowedResults } from '../store/FollowedResults'
import { CandidateResultsList } from './CandidateResultsList'
import { LeadingCandidates } from './LeadingCandidates'
import { LiveResultsMapTeaser } from './LiveResultsMapTeaser'
import { ResultsBanner } from './ResultsBanner'
import { ResultsFootnotes } from './ResultsFootnotes'
import { ResultsGround } from './ResultsGround'
import { ResultsSkeleton } from './ResultsSkeleton'
import { ResultsSummary } from './ResultsSummary'
import { SectionLabel } from './SectionLabel'
import { useFollowedResults } from './useFollowedResults'
import { useTwoColumns } from './useTwoColumns'

/** The night's results as they come in: who leads, all others, the bulletin, and the way to the map. */
export const HomeResultsSection = observer(function HomeResultsSection({
  source,
}: {
  source: ElectionResultsSource
}) {
  const followed = useFollowedResults()
  const { results, failure } = followed
  return (
    <ResultsGround
      place="page"
      isBare={results ? results.candidates.length < usualCandidates : failure !== undefined}
    >
      <ResultsBanner />
      {results ? (
        <Results {...{ results, followed, source }} />
      ) : failure ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar los resultados"
          onRetry={followed.refresh}
          fillsPage={false}
        />
      ) : (
        <ResultsSkeleton />
      )}
    </ResultsGround>
  )
})

/** The leaders, four more, and the way to all others. A second round has two. */
const usualCandidates = 7

interface ResultsProps {
  results: ElectionResults
  followed: FollowedResults
  source: ElectionResultsSource
}

/** Drawn anew for new results, not whenever another page covers them or goes. */
const Results = memo(function Results({ results, followed, source }: ResultsProps) {
  const isWide = useTwoColumns()
  const rows = useMemo(() => candidateRows(results), [results])
  if (rows.length === 0) return null

  const isBeforeFirstVote = allCandidatesWithoutVotes(results)
  const leaders = isBeforeFirstVote ? [] : rows.slice(0, 2)
  const others = rows.slice(leaders.length)
  return (
    <View style={isWide ? styles.columns : styles.stack}>
      <View style={[styles.candidates, isWide && styles.column]}>
        {leaders.length > 0 && <LeadingCandidates rows={leaders} />}
        {others.length > 0 && (
          <OtherCandidates
            rows={others}
            title={isBeforeFirstVote ? 'RESULTADOS' : 'OTROS RESULTADOS'}
            // As high with two leaders as without: the first vote moves nothing below.
            shownAtFirst={isBeforeFirstVote ? 10 : 4}
          />
        )}
        <ResultsFootnotes />
      </View>
      <View style={[styles.bulletin, isWide && styles.column]}>
        <ResultsSummary results={results} followed={followed} />
        <LiveResultsMapTeaser results={results} source={source} place="home" />
      </View>
    </View>
  )
})

interface OtherCandidatesProps {
  rows: readonly CandidateRow[]
  title: string
  shownAtFirst: number
}

function OtherCandidates({ rows, title, shownAtFirst }: OtherCandidatesProps) {
  const { roles } = useTheme()
  const [isOpen, toggle] = useFold(false, 'others')
  const shown = isOpen ? rows : rows.slice(0, shownAtFirst)
  return (
    <View style={styles.others}>
      <SectionLabel text={title} />
      <View style={[styles.card, { backgroundColor: roles.surface }]}>
        <CandidateResultsList rows={shown} />
        {rows.length > shownAtFirst && (
          <CandidateListToggle hiddenCount={rows.length - shownAtFirst} expanded={isOpen} onTap={toggle} />
        )}
      </View>
    </View>
  )
}

interface CandidateListToggleProps {
  hiddenCount: number
  expanded: boolean
  onTap: () => void
}

function CandidateListToggle({ hiddenCount, expanded, onTap }: CandidateListToggleProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="button"
      aria-expanded={expanded}
      onPress={onTap}
      style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
    >
      <View style={[styles.ring, { borderColor: roles.accent }]}>
        <Icon name={expanded ? 'chevronUp' : 'chevronDown'} size={12} color={roles.accent} />
      </View>
      <AppTranslatableText variant="kicker">
        {expanded ? 'Ver menos' : `Ver ${hiddenCount} ${hiddenCount === 1 ? 'candidato' : 'candidatos'} más`}
      </AppTranslatableText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  stack: { gap: space.s },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  column: { flex: 1 },
  candidates: { gap: space.m },
  bulletin: { gap: space.l },
  others: { gap: space.s },
  // Names need the width.
  card: { paddingHorizontal: space.s, paddingTop: 14, paddingBottom: 15, borderRadius: radius.l },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 44,
    marginTop: 11,
    paddingHorizontal: space.xl,
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1.5,
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
})
