import { StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

const notes = [
  '*Resultados preliminares desde la Registraduría Nacional del Estado Civil.',
  '**Los nombres aparecen tal como son publicados en los boletines de la Registraduría.',
]

export function ResultsFootnotes() {
  return (
    <View style={styles.notes}>
      {notes.map((note) => (
        <AppTranslatableText key={note} variant="caption" tone="textSecondary" style={styles.note}>
          {note}
        </AppTranslatableText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  notes: { gap: 4, paddingHorizontal: space.s },
  note: { textAlign: 'center' },
})
