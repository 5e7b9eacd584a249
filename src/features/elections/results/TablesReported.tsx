import { StyleSheet, View } from 'react-native'
import { formatThousands } from '@/core/numbers/formatThousands'
import { growsFrom } from '@/ui/layout/growsFrom'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import type { ElectionResults } from '../model/ElectionResults'
import { formatPercentText, pollingPlaces } from '../model/figures'
import { Dial } from './Dial'
import { useTwoColumns } from './useTwoColumns'

/** How much of the country has been counted. */
export function TablesReported({ results }: { results: ElectionResults }) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const isWide = useTwoColumns()
  const growth = useGrowth()
  const size = isTablet ? 150 : 112
  const share = Math.min(Math.max(results.tablesReportedPercent, 0), 100) / 100
  return (
    <View style={styles.block}>
      <TablesTitle />
      <View style={styles.row}>
        <View accessible style={[growsFrom(size), styles.dial, isWide && styles.whole]}>
          <Dial
            share={share}
            size={size}
            width={isTablet ? 18 : 16}
            color={roles.accent}
            track={roles.surface}
          />
          <View style={styles.middle}>
            <AppText variant="title" tone="accent" allowFontScaling={false} style={styles.percent}>
              {formatPercentText(share * 100)}
            </AppText>
          </View>
        </View>
        <View style={[growsFrom(Math.min(size * growth, 240)), styles.totals]}>
          <Total label="TOTAL MESAS HABILITADAS" value={formatThousands(pollingPlaces.tables)} isMain />
          <Total label="TOTAL PUESTOS DE VOTACIÓN" value={pollingPlaces.stations} />
        </View>
      </View>
    </View>
  )
}

export const TablesTitle = () => (
  <AppTranslatableText variant="smallTitle" role="heading" style={styles.title}>
    Porcentaje de mesas informadas
  </AppTranslatableText>
)

function Total({ label, value, isMain = false }: { label: string; value: string; isMain?: boolean }) {
  const { roles } = useTheme()
  return (
    <View accessible style={[styles.total, { borderColor: roles.divider }]}>
      <AppTranslatableText variant="caption" tone="textSecondary">
        {label}
      </AppTranslatableText>
      <AppText variant="title" tone={isMain ? 'accent' : 'text'} style={styles.figure}>
        {value}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  // Narrow articles need the width for both beside each other.
  block: { gap: 14, paddingHorizontal: space.s },
  title: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
  },
  dial: { maxWidth: 300, alignItems: 'center', justifyContent: 'center' },
  whole: { flexGrow: 0 },
  middle: { position: 'absolute' },
  percent: { ...font('IBMPlexSans', 700), fontSize: 20, lineHeight: 24 },
  totals: { maxWidth: 300 },
  total: { gap: 6, paddingVertical: 10, borderTopWidth: 1 },
  figure: { ...font('IBMPlexSans', 700), fontSize: 18 },
})
