import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Dropdown } from '@/ui/fields/Dropdown'
import { Entrance } from '@/ui/layout/Entrance'
import { useOwnFocus } from '@/ui/layout/useOwnFocus'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { candidateRow } from '../model/candidateRows'
import { formatShortPercent, placeOf, ranked } from '../model/figures'
import { normalizeKey } from '../model/names'
import { CandidateResultsList } from '../results/CandidateResultsList'
import { DepartmentSilence } from './DepartmentSilence'
import type { ElectionMap } from './ElectionMap'
import { useMapColors } from './look'
import type { DepartmentShape } from './shapes/DepartmentShape'

/** Everybody who stands for election, in the order of one department. */
export const DepartmentResultsPanel = observer(function DepartmentResultsPanel(props: {
  map: ElectionMap
  department: DepartmentShape
}) {
  const { map, department } = props
  const { departments = [] } = map
  const results = map.resultsOf(department.code)
  const silence = map.silenceIn(department.code)
  const { roles } = useTheme()
  const { ground } = useMapColors()
  const rows =
    results && !silence
      ? ranked(results).map((votes) =>
          candidateRow(votes.candidate, placeOf(votes, results), votes, formatShortPercent),
        )
      : []
  const byName = [...departments].sort((one, other) =>
    normalizeKey(one.name) < normalizeKey(other.name) ? -1 : 1,
  )
  return (
    <Entrance duration={320} rise={64} style={[styles.panel, { backgroundColor: ground }]}>
      <View
        ref={useOwnFocus(map.closeDetail)}
        tabIndex={-1}
        role="region"
        accessibilityLabel={`${useTranslated('Resultados en')} ${department.name}`}
        style={styles.room}
      >
        <View style={[styles.head, { borderBottomColor: roles.divider }]}>
          <Dropdown
            label="RESULTADOS DE"
            items={byName}
            selected={department}
            labelOf={({ name }) => name}
            onSelect={(chosen) => chosen !== department && map.select(chosen.code, 'Interior Mapa')}
          />
        </View>
        <View style={[styles.list, { backgroundColor: roles.surface }]}>
          <ScrollView contentContainerStyle={styles.content}>
            {/* In another department nobody has overtaken anybody. */}
            {silence ? (
              <DepartmentSilence reason={silence} />
            ) : (
              <CandidateResultsList key={department.code} rows={rows} />
            )}
          </ScrollView>
        </View>
      </View>
    </Entrance>
  )
})

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: '0 -2px 14px rgba(0, 0, 0, 0.14)',
  },
  room: { flex: 1 },
  head: { paddingHorizontal: 14, paddingTop: 10, paddingBottom: space.s, borderBottomWidth: 1 },
  list: {
    flex: 1,
    marginTop: space.m,
    marginHorizontal: 14,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    overflow: 'hidden',
  },
  content: { padding: space.m },
})
