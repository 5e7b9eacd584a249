import { Pressable, StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { benefitsAPage } from './BenefitsProvider'
import { pageNumbers } from './pageNumbers'

interface BenefitsPaginationProps {
  total: number
  /** From 1. */
  current: number
  onPageSelected: (page: number) => void
}

export function BenefitsPagination({ total, current, onPageSelected }: BenefitsPaginationProps) {
  const { roles } = useTheme()
  const pages = Math.ceil(total / benefitsAPage)
  const name = useTranslated('Páginas de beneficios')
  const page = useTranslated('Página')
  if (pages < 2) return null
  return (
    <View role="navigation" aria-label={name} style={styles.bar}>
      {/* As words, the two would leave too little room for pages that a finger can touch. */}
      <IconButton
        icon="chevronLeft"
        label="Anterior"
        disabled={current < 2}
        onPress={() => onPageSelected(current - 1)}
      />
      <View style={styles.pages}>
        {pageNumbers(pages, current).map((number, index) =>
          number === 'gap' ? (
            <AppText key={`gap ${index}`} variant="label" aria-hidden>
              ...
            </AppText>
          ) : (
            <Pressable
              key={number}
              role="button"
              aria-label={`${page} ${number}`}
              aria-current={number === current ? 'page' : undefined}
              accessibilityState={{ selected: number === current }}
              onPress={() => onPageSelected(number)}
              hitSlop={3}
              style={({ pressed }) => [
                styles.page,
                { borderColor: roles.fieldOutline },
                number === current && { backgroundColor: roles.accent, borderColor: roles.accent },
                pressed && styles.pressed,
              ]}
            >
              <AppText variant="label" tone={number === current ? 'onAccent' : 'text'}>
                {number}
              </AppText>
            </Pressable>
          ),
        )}
      </View>
      <IconButton
        icon="chevronRight"
        label="Siguiente"
        disabled={current >= pages}
        onPress={() => onPageSelected(current + 1)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -space.s,
  },
  pages: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  page: {
    minWidth: 38,
    minHeight: 38,
    paddingHorizontal: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.s,
  },
  pressed: { opacity: 0.7 },
})
