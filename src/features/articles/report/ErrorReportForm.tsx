import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { shareText } from '@/platform/share/shareText'
import { Button } from '@/ui/buttons/Button'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesContext'
import type { ArticleDetail } from '../detail/ArticleDetail'
import { composeMail } from './composeMail'
import { type ErrorReport, errorReportLetter, errorReportProblem } from './errorReport'

const fields = [
  { key: 'name', label: 'Nombre y apellido', autoComplete: 'name' },
  { key: 'email', label: 'Correo electrónico', autoComplete: 'email', inputMode: 'email' },
  { key: 'message', label: 'Mensaje', multiline: true },
] as const

const noMailApp = 'No encontramos una aplicación de correo. Puedes compartir el reporte de otra forma.'

export function ErrorReportForm({ article, onClose }: { article: ArticleDetail; onClose: () => void }) {
  const { environment, logEvent } = useArticles()
  const { roles } = useTheme()
  const [report, setReport] = useState<ErrorReport>({ name: '', email: '', message: '' })
  const [problem, setProblem] = useState<string>()
  const letter = errorReportLetter(report, article.id)

  const submit = async () => {
    const found = errorReportProblem(report)
    setProblem(found)
    if (found) return
    logEvent('report_news', article)
    const to = environment.get('EMAIL_ERROR_ARTICLE')
    // The typed words must not be lost when nothing took them.
    if (to && (await composeMail({ to, subject: 'Reporte de error ARTICULO', body: letter }))) onClose()
    else setProblem(noMailApp)
  }

  return (
    <Sheet isOpen onClose={onClose} title="¿Encontraste un error?">
      <View style={styles.form}>
        <AppText variant="summary">
          Para KOVARELO las observaciones sobre su contenido son importantes. Permítenos conocerlas para, si
          es el caso, tomar los correctivos necesarios, o darle trámite ante las instancias pertinentes dentro
          de Kovarelo.
        </AppText>
        {fields.map(({ key, label, ...input }) => (
          <TextInput
            key={key}
            {...input}
            accessibilityLabel={label}
            placeholder={label}
            placeholderTextColor={roles.textTertiary}
            value={report[key]}
            onChangeText={(text) => setReport({ ...report, [key]: text })}
            style={[
              styles.field,
              'multiline' in input && styles.message,
              { backgroundColor: roles.fieldFill, borderColor: roles.fieldOutline, color: roles.text },
            ]}
          />
        ))}
        {problem && (
          <AppText role="alert" variant="label" tone="error">
            {problem}
          </AppText>
        )}
        <View style={styles.buttons}>
          <Button label="Cancelar" kind="outlined" onPress={onClose} style={styles.button} />
          {problem === noMailApp ? (
            <Button label="Compartir" onPress={() => void shareText(letter)} style={styles.button} />
          ) : (
            <Button label="Enviar" onPress={() => void submit()} style={styles.button} />
          )}
        </View>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  field: {
    ...font('IBMPlexSans', 400),
    fontSize: 16,
    minHeight: 48,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  message: { minHeight: 96, paddingVertical: space.m, textAlignVertical: 'top' },
  buttons: { flexDirection: 'row', gap: space.m, marginTop: space.xs },
  button: { flex: 1 },
})
