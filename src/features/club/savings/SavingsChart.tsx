import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { formatCurrencyCop } from '@/core/text/pesos'
import { useIsUncovered } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { Unheard } from '@/ui/layout/Unheard'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useSending } from '../frame/useSending'
import { labelsOf, wholeField } from './arcs'
import { type ClubCategoryShare, mostUsedEntries, preciseShare } from './ClubUsageSummary'
import { UnfoldingRing } from './UnfoldingRing'

const ringSize = 216
/** Of a share that is written beside its piece. */
const label = { width: 48, height: 16 }

/** How much was saved, and on what. */
export const SavingsChart = observer(function SavingsChart() {
  const { savings } = useClub()
  const { value: summary } = savings.shown
  const failure = useNewFailure(savings.shown, useIsUncovered())
  const shares = useMemo(() => mostUsedEntries(summary), [summary])
  return summary ? (
    <View style={styles.figures}>
      <SharesRing key={`${savings.isSixMonths}`} shares={shares} />
      <View style={styles.legend}>
        <View>
          <AppTranslatableText variant="summary">Ahorros totales</AppTranslatableText>
          <AppText variant="headline" style={summary.totalSaving > 1_000_000 && styles.long}>
            {formatCurrencyCop(summary.totalSaving)}
          </AppText>
        </View>
        <View role="list" style={styles.shares}>
          {shares.map(({ category, percentage, color }, index) => (
            <View key={`${category} ${index}`} role="listitem" style={styles.share}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              {/* Not in the colour of its share: yellow on white can't be read. */}
              <AppText variant="caption" tone="text" style={styles.percentage}>
                {`${Math.round(percentage)}%`}
              </AppText>
              <AppTranslatableText variant="caption" tone="text" style={styles.category}>
                {category}
              </AppTranslatableText>
            </View>
          ))}
        </View>
      </View>
    </View>
  ) : failure ? (
    <FailureMessage
      failure={failure}
      title="No pudimos cargar tus ahorros"
      onRetry={savings.loadSavings}
      fillsPage={false}
    />
  ) : (
    <Spinner style={styles.waiting} />
  )
})

/** Of how long ago the reader wants to know. */
export function SavingsPeriods() {
  return (
    <View style={styles.chart}>
      <AppTranslatableText variant="smallTitle" role="heading" style={styles.centered}>
        CON EL CLUB HAS AHORRADO
      </AppTranslatableText>
      <View role="tablist" style={styles.tabs}>
        <Period months={6} />
        <Period months={12} />
      </View>
    </View>
  )
}

/** The list beside it says the same to whoever listens. */
function SharesRing({ shares }: { shares: readonly ClubCategoryShare[] }) {
  const { colors } = useTheme()
  const growth = useGrowth()
  // Large letters take some of the ring's room.
  const size = ringSize / Math.min(growth, 1.35)
  const scale = size / wholeField
  const height = label.height * growth
  const labels = useMemo(() => labelsOf(shares, height / scale), [shares, height, scale])
  return (
    <Unheard>
      <View style={[styles.ring, { marginHorizontal: label.width * growth, marginVertical: height / 2 }]}>
        <UnfoldingRing shares={shares} labels={labels} size={size} />
        <View style={styles.middle}>
          <Icon name="savings" size={58} color={colors.brandGreen} />
        </View>
        {labels.map(({ x, y, isLeft }, index) => (
          <AppText
            key={`${shares[index]!.category} ${index}`}
            variant="caption"
            tone="text"
            numberOfLines={1}
            style={[
              styles.label,
              { top: y * scale - height / 2 },
              isLeft ? { right: size - x * scale + 3 } : { left: x * scale + 3 },
            ]}
          >
            {preciseShare(shares[index]!.percentage)}
          </AppText>
        ))}
      </View>
    </Unheard>
  )
}

const Period = observer(function Period({ months }: { months: 6 | 12 }) {
  const { savings } = useClub()
  const { roles } = useTheme()
  const { send } = useSending({ hasForm: false })
  const choose = () => {
    // At once, also where the answer to an earlier touch is still on its way.
    const isThere = savings.setSavingsPeriod(months === 6)
    // A year that can't be had says so on the page itself.
    if (months === 6) void send(() => isThere)
  }
  const isActive = savings.isSixMonths === (months === 6)
  const color = isActive ? roles.accent : roles.textSecondary
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={choose}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
    >
      <View style={[styles.mark, { backgroundColor: isActive ? roles.accent : roles.divider }]} />
      <AppTranslatableText variant="label" style={[isActive ? styles.strong : styles.light, { color }]}>
        {`VER ${months} MESES`}
      </AppTranslatableText>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  chart: { gap: 18 },
  centered: { textAlign: 'center' },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', gap: space.m, minHeight: 46 },
  mark: { alignSelf: 'stretch', height: 3 },
  strong: { ...font('IBMPlexSans', 700), textAlign: 'center' },
  light: { ...font('IBMPlexSans', 400), textAlign: 'center' },
  pressed: { opacity: 0.6 },
  waiting: { height: 220 },
  // Beside each other where both have room: a phone's width is that of the ring with its shares.
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.xxl,
    rowGap: space.l,
  },
  ring: { alignItems: 'center', justifyContent: 'center' },
  middle: { position: 'absolute' },
  label: { ...font('IBMPlexSans', 700), position: 'absolute' },
  long: { fontSize: 14, lineHeight: 20 },
  legend: { gap: 10, flexShrink: 1 },
  shares: { gap: space.s },
  share: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  dot: { width: 12, height: 12, borderRadius: 6 },
  percentage: { ...font('IBMPlexSans', 500), minWidth: 32, flexShrink: 0 },
  category: { ...font('IBMPlexSans', 500), flexShrink: 1 },
})
