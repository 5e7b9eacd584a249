import { StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import { useTwoColumns } from './useTwoColumns'

const notes = [
  '*Resultados preliminares desde la Registraduría Nacional del Estado Civil.',
  '**Los nombres aparecen tal como son publicados en los boletines de la Registraduría.',
]

/** From edge to edge of the ground on which the results stand. */
export function ResultsFootnotes() {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const isBeside = useTwoColumns()
  return (
    <View
      style={[
        styles.notes,
        { backgroundColor: roles.surface, borderColor: roles.divider },
        isTablet && styles.onTablet,
        isBeside && styles.beside,
      ]}
    >
      {notes.map((note) => (
        <AppTranslatableText key={note} variant="summary" style={styles.note}>
          {note}
        </AppTranslatableText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  notes: {
    gap: 6,
    marginHorizontal: -space.m,
    paddingTop: space.m,
    paddingBottom: space.l,
    paddingHorizontal: space.xl,
    borderTopWidth: 1,
  },
  onTablet: { marginHorizontal: -space.l },
  beside: { marginHorizontal: 0, borderTopWidth: 0, borderRadius: radius.l },
  note: { textAlign: 'center' },
})
