import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { holds, useColumn } from '@/ui/layout/columns'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen, useTheme } from '@/ui/theme'
import { electionBlue } from '../look'
import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'
import { formatFigure, formatLastUpdate, formatShortPercent, noFigure } from '../model/figures'

interface ElectionBulletinHeaderProps {
  /** Whose figures these are; the country's without it. */
  department?: string
  results: ElectionResults | DepartmentResults | undefined
}

/** Which bulletin the map shows, and how much of the count it tells. */
export function ElectionBulletinHeader({ department = '', results }: ElectionBulletinHeaderProps) {
  const { roles } = useTheme()
  // Departments keep their names.
  const title = `${useTranslated(department ? 'BOLETÍN' : 'BOLETÍN NACIONAL')} ${department}`
  const { top } = useSafeInsets()
  // Sideways every line counts.
  const { width, isLow } = useScreen()
  const column = useColumn(width)
  const growth = useGrowth()
  // With large letters each figure has a line of its own.
  const isNarrow = !isLow && !holds(column, 'slim')
  const figures = [
    ['NO. DE BOLETÍN', results ? String(results.bulletinNumber) : noFigure],
    ['VOTOS TOTALES', formatFigure(results && votesIn(results))],
    ['MESAS INFORMADAS', results ? tablesIn(results) : noFigure],
  ] as const
  const ink = isLow && { color: '#FFFFFF' }
  const hasShortLines = isLow && !holds(column, 'wide')
  const row = (
    <View
      style={[
        styles.figures,
        isNarrow && styles.lines,
        hasShortLines && styles.close,
        !isLow && { backgroundColor: roles.surface, borderBottomWidth: 1, borderBottomColor: roles.divider },
      ]}
    >
      {figures.map(([label, value], index) => (
        <View
          key={label}
          accessible
          style={[
            styles.figure,
            // Long figures get more room.
            !isLow && !isNarrow && { flexBasis: 0, flexGrow: Math.max(6, value.length) },
            index > 0 && !isLow && !isNarrow && { borderLeftWidth: 1, borderLeftColor: roles.divider },
            isNarrow && styles.line,
          ]}
        >
          <AppTranslatableText
            variant="caption"
            tone="textSecondary"
            style={[
              styles.label,
              hasShortLines && { maxWidth: shortLine * growth },
              isNarrow && styles.atStart,
              ink,
            ]}
          >
            {label}
          </AppTranslatableText>
          <AppText variant="label" style={[styles.value, ink]}>
            {value}
          </AppText>
        </View>
      ))}
    </View>
  )
  return (
    <View>
      <View style={[styles.bar, { paddingTop: top + (isLow ? 0 : space.s) }, isLow && styles.low]}>
        <AppText role="heading" aria-level={1} style={styles.title}>
          {title.trim().toUpperCase()}
        </AppText>
        {isLow && row}
        <View style={styles.update}>
          <Icon name="clock" size={14} color="#FFFFFF" />
          <TranslatableSegmentsText
            style={styles.time}
            segments={[
              { text: 'Última actualización:' },
              { text: ` ${formatLastUpdate(results?.lastUpdate ?? '', noFigure)}`, translate: false },
            ]}
          />
        </View>
      </View>
      {!isLow && row}
    </View>
  )
}

/** For one word, beside a bar at the side. */
const shortLine = 64

const votesIn = (results: ElectionResults | DepartmentResults) =>
  'totalVotes' in results ? results.totalVotes : results.votes

const tablesIn = (results: ElectionResults | DepartmentResults) =>
  'tablesReported' in results && results.tablesReported !== undefined
    ? formatFigure(results.tablesReported)
    : formatShortPercent(results.tablesReportedPercent)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.m,
    minHeight: 44,
    paddingHorizontal: space.l,
    paddingBottom: space.s,
    backgroundColor: electionBlue,
  },
  title: { ...font('IBMPlexSans', 700), fontSize: 14, lineHeight: 20, color: '#FFFFFF' },
  update: { flexDirection: 'row', alignItems: 'center', gap: 5, flexShrink: 1 },
  time: { ...font('IBMPlexSans', 400), fontSize: 12, lineHeight: 18, color: '#FFFFFF', flexShrink: 1 },
  low: { paddingBottom: 0 },
  figures: { flexDirection: 'row', paddingVertical: 5 },
  close: { paddingVertical: 0 },
  figure: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: space.xs,
  },
  lines: { flexDirection: 'column' },
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: space.xs,
    paddingHorizontal: space.m,
  },
  atStart: { flexShrink: 1, textAlign: 'left' },
  label: { fontSize: 10, lineHeight: 14, textAlign: 'center' },
  value: { ...font('IBMPlexSans', 700), textAlign: 'center' },
})
