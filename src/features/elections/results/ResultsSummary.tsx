import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { formatThousands } from '@/core/numbers/formatThousands'
import { Icon } from '@/ui/icons/Icon'
import { Transition } from '@/ui/layout/Transition'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useScreen, useTheme } from '@/ui/theme'
import type { ElectionResults } from '../model/ElectionResults'
import { formatFigure, formatLastUpdate, tablesReportedText } from '../model/figures'
import { type FollowedResults, refreshPause } from '../store/FollowedResults'
import { SectionLabel } from './SectionLabel'
import { useTwoColumns } from './useTwoColumns'

interface ResultsSummaryProps {
  results: ElectionResults
  followed: FollowedResults
}

/** The bulletin in four figures, of when it is, and when the next one is asked for. */
export const ResultsSummary = observer(function ResultsSummary({ results, followed }: ResultsSummaryProps) {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const isWide = useTwoColumns()
  return (
    <View style={styles.block}>
      <SectionLabel text="BOLETÍN NACIONAL" number={results.bulletinNumber} />
      <View style={[styles.card, { gap: isTablet ? 26 : 22, backgroundColor: roles.surface }]}>
        <View style={[styles.figures, { gap: isWide ? 12 : 14 }]}>
          <Figure label="MESAS INFORMADAS" value={tablesReportedText(results)} isMain />
          <Figure label="VOTOS TOTALES" value={formatThousands(results.totalVotes)} />
          <Figure label="VOTOS EN BLANCO" value={formatFigure(results.blankVotes)} />
          <Figure label="VOTOS NULOS" value={formatFigure(results.nullVotes)} />
        </View>
        <View style={styles.refresh}>
          <View style={styles.line}>
            <Icon name={followed.failure ? 'offline' : 'refresh'} size={20} color={roles.text} />
            <AppTranslatableText variant="caption" tone="text" style={styles.words}>
              {followed.failure
                ? 'Sin datos nuevos por ahora. Seguimos intentando.'
                : 'Actualización de datos automática'}
            </AppTranslatableText>
          </View>
          <UntilNextLook key={followed.askedAt} askedAt={followed.askedAt} />
          <View style={styles.line}>
            <Icon name="clock" size={16} color={roles.textTertiary} />
            <TranslatableSegmentsText
              variant="caption"
              style={styles.words}
              segments={[
                { text: 'Última actualización:' },
                { text: ` ${formatLastUpdate(results.lastUpdate)}`, translate: false },
              ]}
            />
          </View>
        </View>
      </View>
    </View>
  )
})

function Figure({ label, value, isMain = false }: { label: string; value: string; isMain?: boolean }) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const growth = useGrowth()
  return (
    <View
      accessible
      style={[
        styles.figure,
        { minWidth: 110 * growth },
        isMain
          ? { borderColor: roles.accent }
          : { backgroundColor: roles.surfaceMuted, borderColor: roles.surfaceMuted },
      ]}
    >
      <AppTranslatableText
        variant="caption"
        tone="accent"
        style={[styles.label, !isTablet && styles.inOneLine]}
      >
        {label}
      </AppTranslatableText>
      <AppText tone={isMain ? 'accent' : 'text'} style={[styles.value, isMain && styles.mainValue]}>
        {value}
      </AppText>
    </View>
  )
}

/** Fills until the newsroom is asked again. */
function UntilNextLook({ askedAt }: { askedAt: number }) {
  const { roles } = useTheme()
  const passed = Math.min(Math.max((Date.now() - askedAt) / refreshPause, 0), 1)
  return (
    <View aria-hidden style={[styles.track, { backgroundColor: roles.skeleton }]}>
      <Transition
        from={{ shiftX: passed - 1 }}
        to={{ shiftX: 0 }}
        duration={refreshPause * (1 - passed)}
        style={[styles.fill, { backgroundColor: roles.accent }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: space.l },
  card: { marginHorizontal: 10, padding: space.m, paddingVertical: space.l, borderRadius: radius.l },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  figure: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: '40%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 76,
    paddingVertical: space.s,
    paddingHorizontal: 2,
    borderRadius: radius.m,
    borderWidth: 2,
  },
  label: { ...font('PublicoHeadline', 800), textAlign: 'center' },
  // Two boxes stand beside each other on a phone.
  inOneLine: { fontSize: 11 },
  value: { ...font('IBMPlexSans', 700), fontSize: 18, textAlign: 'center' },
  mainValue: { fontSize: 20 },
  refresh: { gap: space.l },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  words: { flex: 1 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { flex: 1 },
})
