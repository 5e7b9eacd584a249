import { Pressable, StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { Transition } from '@/ui/layout/Transition'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space } from '@/ui/theme'

interface QuestionPagerProps {
  /** From 0. */
  page: number
  count: number
  onChoose: (page: number) => void
}

/** All pages but the one that is shown, beside which they stand. */
const small = 14 / 24

/** The pages of the questions, by number and one after the other. */
export function QuestionPager({ page, count, onChoose }: QuestionPagerProps) {
  const name = useTranslated('Página')
  return (
    <View style={styles.pager}>
      <IconButton
        icon="chevronLeft"
        size={30}
        label="Página anterior"
        disabled={page === 0}
        onPress={() => onChoose(page - 1)}
      />
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`${name} ${index + 1}`}
          aria-current={index === page ? 'page' : undefined}
          accessibilityState={{ selected: index === page }}
          onPress={() => onChoose(index)}
          style={({ pressed }) => [styles.number, pressed && styles.pressed]}
        >
          <Transition to={{ scale: index === page ? 1 : small }} duration={180} curve={[0, 0, 0.58, 1]}>
            <AppText style={styles.figure}>{index + 1}</AppText>
          </Transition>
        </Pressable>
      ))}
      <IconButton
        icon="chevronRight"
        size={30}
        label="Página siguiente"
        disabled={page === count - 1}
        onPress={() => onChoose(page + 1)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pager: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: space.m,
  },
  number: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  figure: { ...font('IBMPlexSans', 600), fontSize: 24, lineHeight: 28 },
  pressed: { opacity: 0.6 },
})
