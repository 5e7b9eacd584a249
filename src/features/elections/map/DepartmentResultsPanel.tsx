import { ScrollView, StyleSheet, View } from 'react-native'
import { Dropdown } from '@/ui/fields/Dropdown'
import { Entrance } from '@/ui/layout/Entrance'
import { useOwnFocus } from '@/ui/layout/useOwnFocus'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { candidateRow } from '../model/candidateRows'
import type { DepartmentResults } from '../model/ElectionResults'
import { formatShortPercent } from '../model/figures'
import { normalizeKey } from '../model/names'
import { CandidateResultsList } from '../results/CandidateResultsList'
import { hasVotes } from '../store/newerResults'
import { ranked } from './leaders'
import type { DepartmentShape } from './shapes/DepartmentShape'

interface DepartmentResultsPanelProps {
  department: DepartmentShape
  departments: readonly DepartmentShape[]
  results: DepartmentResults | undefined
  onSelectDepartment: (department: DepartmentShape) => void
  onClose: () => void
}

/** Everybody who stands for election, in the order of one department. */
export function DepartmentResultsPanel(props: DepartmentResultsPanelProps) {
  const { department, departments, results, onSelectDepartment, onClose } = props
  const { roles } = useTheme()
  const rows =
    results && hasVotes(results)
      ? ranked(results).map((votes, index) =>
          candidateRow(votes.candidate, index + 1, votes, formatShortPercent),
        )
      : []
  const byName = [...departments].sort((one, other) =>
    normalizeKey(one.name) < normalizeKey(other.name) ? -1 : 1,
  )
  return (
    <Entrance duration={320} rise={64} style={[styles.panel, { backgroundColor: roles.background }]}>
      <View
        ref={useOwnFocus(onClose)}
        tabIndex={-1}
        role="region"
        accessibilityLabel={useTranslated(`Resultados en ${department.name}`)}
        style={styles.room}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <Dropdown
            label="RESULTADOS DE"
            items={byName}
            selected={department}
            labelOf={({ name }) => name}
            onSelect={(chosen) => chosen !== department && onSelectDepartment(chosen)}
          />
          {rows.length > 0 ? (
            <CandidateResultsList rows={rows} gap={6} />
          ) : (
            <AppTranslatableText variant="summary" style={styles.silent}>
              Este departamento aún no reporta resultados
            </AppTranslatableText>
          )}
        </ScrollView>
      </View>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: '0 -2px 14px rgba(0, 0, 0, 0.14)',
  },
  room: { flex: 1 },
  content: { padding: space.m, gap: space.m },
  silent: { textAlign: 'center', paddingVertical: space.xl },
})
