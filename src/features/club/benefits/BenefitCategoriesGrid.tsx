import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { useScreen, useTheme } from '@/ui/theme'
import { type BenefitCategory, benefitCategories } from './BenefitFiltersProvider'

const badgeSize = 40
const gap = 10
/** Of "Entretenimiento", at the usual size of letters. */
const longestWord = 90

/** What the benefits are for; one kind is chosen, or none. */
export function BenefitCategoriesGrid({
  selected,
  onSelect,
}: {
  selected: BenefitCategory | undefined
  onSelect: (category: BenefitCategory) => void
}) {
  const { roles, isDark } = useTheme()
  const { isTablet, isLandscapeTablet } = useScreen()
  const ink = isDark ? roles.text : roles.accent
  // Two columns, and one where the words need it. With more margin than the page has, that would be every phone.
  const cell = {
    minWidth: badgeSize + gap + longestWord * useGrowth(),
    minHeight: isLandscapeTablet ? 44 : 57,
  }
  return (
    <View
      role="radiogroup"
      aria-label={useTranslated('Categorías')}
      style={[styles.grid, isTablet && styles.onTablet]}
    >
      {benefitCategories.map((category) => {
        const isSelected = category.id === selected?.id
        return (
          <Pressable
            key={category.id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(category)}
            style={({ pressed }) => [styles.chip, cell, pressed && styles.pressed]}
          >
            <View style={[styles.badge, { backgroundColor: isSelected ? roles.accent : roles.accentSoft }]}>
              <Icon name={category.icon} size={24} color={isSelected ? roles.onAccent : ink} />
            </View>
            <AppTranslatableText variant="caption" style={[styles.label, { color: ink }]}>
              {category.name}
            </AppTranslatableText>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap },
  onTablet: { rowGap: 1 },
  chip: { flexGrow: 1, flexShrink: 1, flexBasis: '46%', flexDirection: 'row', alignItems: 'center', gap },
  badge: {
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { ...font('IBMPlexSans', 500), flexShrink: 1 },
  pressed: { opacity: 0.7 },
})
