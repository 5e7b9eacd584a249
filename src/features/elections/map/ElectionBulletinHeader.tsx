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
  const kind = useTranslated(department ? 'BOLETÍN' : 'BOLETÍN NACIONAL')
  // Departments keep their names.
  const title = [kind, ...(department ? [department] : [])].map((part) => part.toUpperCase())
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
            !isLow && !isNarrow && styles.cell,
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
      <View
        style={[
          styles.bar,
          isLow
            ? { minHeight: 44 + top, paddingTop: top }
            : { minHeight: (department ? 58 : 50) + top, paddingTop: top + edge, paddingBottom: edge },
        ]}
      >
        <View style={styles.head}>
          <Icon name="vote" size={16} color="#FFFFFF" />
          <AppText role="heading" aria-level={1} aria-label={title.join(' ')} style={styles.title}>
            {title.join(isLow || isNarrow ? ' ' : '\n')}
          </AppText>
        </View>
        {isLow && row}
        <View style={styles.update}>
          <Icon name="clock" size={14} color="#FFFFFF" />
          <TranslatableSegmentsText
            style={[styles.time, width < 375 && styles.brief]}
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

/** Above and below the words, where large letters fill the bar. */
const edge = 6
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
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.xs,
    paddingHorizontal: 10,
    backgroundColor: electionBlue,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  title: { flexShrink: 1, ...font('IBMPlexSans', 700), fontSize: 14, lineHeight: 20, color: '#FFFFFF' },
  update: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  time: { ...font('IBMPlexSans', 400), fontSize: 12, lineHeight: 18, color: '#FFFFFF', flexShrink: 1 },
  // Beside the title on small phones too.
  brief: { fontSize: 11 },
  figures: { flexDirection: 'row', paddingVertical: 6 },
  close: { paddingVertical: 0 },
  figure: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: space.xs,
  },
  cell: { flex: 1 },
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
