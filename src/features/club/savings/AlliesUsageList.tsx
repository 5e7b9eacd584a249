import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { formatCurrencyCop } from '@/core/text/pesos'
import { growsFrom } from '@/ui/layout/growsFrom'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import type { ClubAllyUsage } from './ClubUsageSummary'

/** The shops where the member has used the club. */
export function AlliesUsageList({ entries }: { entries: readonly ClubAllyUsage[] }) {
  const { roles } = useTheme()
  const growth = useGrowth()
  if (entries.length === 0) return null
  const keyOf = ownKeys()
  return (
    <View>
      <AppTranslatableText variant="smallTitle" role="heading" style={styles.title}>
        ALIADOS MÁS USADOS
      </AppTranslatableText>
      <View role="list">
        {entries.map(({ ally, category, imageUrl, saving, usageCount }) => (
          <View
            key={keyOf(`${ally} ${category}`)}
            role="listitem"
            style={[styles.row, { borderColor: roles.divider }]}
          >
            <NetworkPicture url={imageUrl} alt="" fit="contain" style={styles.logo} />
            <View style={growsFrom(80 * growth)}>
              <AppText variant="caption" tone="text" keepsWords style={styles.strong}>
                {ally}
              </AppText>
              <AppTranslatableText variant="caption" keepsWords>
                {category}
              </AppTranslatableText>
            </View>
            <View style={styles.figures}>
              <AppTranslatableText variant="caption" tone="text" style={styles.head}>
                Ahorro
              </AppTranslatableText>
              <AppText variant="caption" tone="text">
                {formatCurrencyCop(saving)}
              </AppText>
            </View>
            {/* A single time is as wide as several: the column before it stays in line. */}
            <View style={[styles.figures, { minWidth: 48 * growth }]}>
              <AppTranslatableText variant="caption" tone="text" style={styles.head}>
                Usado
              </AppTranslatableText>
              <TranslatableSegmentsText
                variant="caption"
                tone="text"
                segments={[
                  { text: `${usageCount} `, translate: false },
                  { text: usageCount === 1 ? 'vez' : 'veces' },
                ]}
              />
            </View>
          </View>
        ))}
      </View>
      <AppTranslatableText variant="caption" style={styles.note}>
        * La información y valores entregados son aproximados. Sujetos a reportes entregados por los aliados.
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: space.m },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.l,
    rowGap: space.xs,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  // Whole: cut at its sides, a name is none.
  logo: {
    width: 40,
    height: 40,
    // Closer to its name than the columns are to each other.
    marginRight: -space.xs,
    borderRadius: radius.s,
    backgroundColor: 'transparent',
  },
  strong: font('IBMPlexSans', 700),
  head: font('IBMPlexSans', 600),
  // Also where large letters give it a line of its own.
  figures: { alignItems: 'flex-end', marginStart: 'auto' },
  note: { marginTop: space.m },
})
