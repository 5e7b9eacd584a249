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

const priceSize = 22

interface IndicatorCellProps {
  indicator: EconomicIndicator
  width: number
  height: number
  isFirstInRow: boolean
}

/** One quote: its name, its price, and which way it went. */
export function IndicatorCell({ indicator, width, height, isFirstInRow }: IndicatorCellProps) {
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
      style={[styles.cell, { width, height, borderColor: roles.divider }, isFirstInRow && styles.first]}
    >
      <AppTranslatableText variant="caption" numberOfLines={1} style={styles.name}>
        {name}
      </AppTranslatableText>
      <AppText numberOfLines={1} {...fitting} style={styles.price}>
        {price}
      </AppText>
      <View style={styles.change}>
        {isChange(changePercent) && (
          <>
            <Icon name={isFalling ? 'trendingDown' : 'trending'} size={14} color={color} />
            <AppText variant="caption" style={[styles.share, { color }]}>
              {indicatorValueText(changePercent, false)}
            </AppText>
          </>
        )}
        {isChange(netChange) && <AppText variant="caption">{indicatorValueText(netChange)}</AppText>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    marginBottom: 12,
    paddingHorizontal: space.l,
    borderLeftWidth: 1,
    justifyContent: 'center',
    gap: 2,
  },
  first: { borderLeftWidth: 0, paddingLeft: 0 },
  name: { fontSize: 11, letterSpacing: 0.5, textTransform: 'uppercase' },
  price: { ...font('PublicoHeadline', 700), fontSize: priceSize, lineHeight: 28 },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.xs },
  share: { flexShrink: 0 },
})
