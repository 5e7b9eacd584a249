import { StyleSheet, View } from 'react-native'
import { formatThousands } from '@/core/numbers/formatThousands'
import { growsFrom } from '@/ui/layout/growsFrom'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import type { ElectionResults } from '../model/ElectionResults'
import { formatPercentText, pollingPlaces } from '../model/figures'
import { Dial } from './Dial'

/** How much of the country has been counted. */
export function TablesReported({ results }: { results: ElectionResults }) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const growth = useGrowth()
  const share = Math.min(Math.max(results.tablesReportedPercent, 0), 100) / 100
  return (
    <View style={[styles.card, { backgroundColor: roles.surface }]}>
      <AppTranslatableText variant="smallTitle" role="heading" style={styles.title}>
        Porcentaje de mesas informadas
      </AppTranslatableText>
      <View style={styles.row}>
        <View accessible style={styles.dial}>
          <Dial
            share={share}
            size={isTablet ? 150 : 124}
            width={isTablet ? 18 : 16}
            color={roles.accent}
            track={roles.skeleton}
          />
          <View style={styles.middle}>
            <AppText variant="title" tone="accent" allowFontScaling={false} style={styles.percent}>
              {formatPercentText(share * 100)}
            </AppText>
          </View>
        </View>
        <View style={[growsFrom(Math.min(112 * growth, 240)), styles.totals]}>
          <Total label="TOTAL MESAS HABILITADAS" value={formatThousands(pollingPlaces.tables)} isMain />
          <Total label="TOTAL PUESTOS DE VOTACIÓN" value={pollingPlaces.stations} />
        </View>
      </View>
    </View>
  )
}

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
  card: { padding: space.l, gap: space.l, borderRadius: radius.l },
  title: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
  },
  dial: { alignItems: 'center', justifyContent: 'center' },
  middle: { position: 'absolute' },
  percent: { ...font('IBMPlexSans', 700), fontSize: 20, lineHeight: 24 },
  totals: { maxWidth: 300 },
  total: { paddingVertical: space.s, borderTopWidth: 1 },
  figure: { ...font('IBMPlexSans', 700), fontSize: 18 },
})
