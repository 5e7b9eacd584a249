import { StyleSheet, View } from 'react-native'
import type { EconomicIndicator } from '@/features/indicators/EconomicIndicator'
import {
  indicatorSpokenText,
  indicatorValueText,
  indicatorWords,
  isChange,
} from '@/features/indicators/indicatorTexts'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useFitting } from '@/ui/text/translation/useFitting'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

const priceSize = 20

interface IndicatorCellProps {
  indicator: EconomicIndicator
  width: number
  height: number
}

/** One quote: its name, its price, and which way it went. */
export function IndicatorCell({ indicator, width, height }: IndicatorCellProps) {
  const { roles, isDark } = useTheme()
  const { name, lastPrice, changePercent, netChange } = indicator
  const price = indicatorValueText(lastPrice)
  const fitting = useFitting(price, priceSize, 12)
  const isFalling = changePercent.isNegative === true
  const color = isFalling ? roles.error : isDark ? '#7BD88F' : '#1B7F3B'
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={indicatorSpokenText(indicator, useTranslations(indicatorWords(indicator)))}
      style={[
        styles.cell,
        { width, height, borderColor: `${roles.accent}33`, backgroundColor: roles.surface },
      ]}
    >
      <AppTranslatableText variant="caption" numberOfLines={1} style={styles.name}>
        {name}
      </AppTranslatableText>
      <View style={[styles.line, { backgroundColor: roles.divider }]} />
      <AppText numberOfLines={1} {...fitting} style={styles.price}>
        {price}
      </AppText>
      {isChange(changePercent) && (
        <View style={styles.change}>
          <Icon name={isFalling ? 'trendingDown' : 'trending'} size={16} color={color} />
          <AppText variant="caption" style={{ color }}>
            {indicatorValueText(changePercent, false)}
          </AppText>
        </View>
      )}
      {isChange(netChange) && <AppText variant="caption">{indicatorValueText(netChange)}</AppText>}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 3,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.1)',
  },
  name: { margin: space.s, fontSize: 11, letterSpacing: 0.5, textTransform: 'uppercase' },
  line: { alignSelf: 'stretch', height: 1, marginBottom: space.s },
  price: {
    ...font('PublicoHeadline', 700),
    alignSelf: 'stretch',
    marginHorizontal: 6,
    fontSize: priceSize,
    lineHeight: 26,
    textAlign: 'center',
  },
  change: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
