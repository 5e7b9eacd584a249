import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { type BenefitCategory, benefitCategories } from './BenefitFiltersProvider'

const badgeSize = 32
/** Of "Entretenimiento", at the usual size of letters. */
const longestWord = 98

/** What the benefits are for; one kind is chosen, or none. */
export const BenefitCategoriesGrid = observer(function BenefitCategoriesGrid({
  onSelect,
}: {
  onSelect: (category: BenefitCategory) => void
}) {
  const { filters } = useClub()
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  // Two columns or three, and one where the words need it.
  const cell = {
    flexBasis: isTablet ? '31%' : '46%',
    minWidth: badgeSize + 26 + longestWord * useGrowth(),
  } as const
  return (
    <View role="radiogroup" aria-label={useTranslated('Categorías')} style={styles.grid}>
      {benefitCategories.map((category) => {
        const isSelected = category.id === filters.selectedCategory?.id
        return (
          <Pressable
            key={category.id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(category)}
            style={({ pressed }) => [
              styles.chip,
              cell,
              { borderColor: isSelected ? roles.accent : roles.divider },
              isSelected && { backgroundColor: roles.accentSoft },
              pressed && styles.pressed,
            ]}
          >
            <View style={[styles.badge, { backgroundColor: isSelected ? roles.accent : roles.accentSoft }]}>
              <Icon name={category.icon} size={18} color={isSelected ? roles.onAccent : roles.accent} />
            </View>
            <AppTranslatableText
              variant="label"
              style={[styles.label, isSelected && { color: roles.onAccentSoft }]}
            >
              {category.name}
            </AppTranslatableText>
          </Pressable>
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.s,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  badge: {
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1, fontSize: 13, lineHeight: 17 },
  pressed: { opacity: 0.7 },
})
