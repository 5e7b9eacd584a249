import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { shareText } from '@/platform/share/shareText'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { composeMail } from './composeMail'
import { type ErrorReport, errorReportLetter, errorReportProblems } from './errorReport'

const fields = [
  { key: 'name', label: 'Nombre y apellido', autoComplete: 'name' },
  { key: 'email', label: 'Correo electrónico', autoComplete: 'email', inputMode: 'email' },
  { key: 'message', label: 'Mensaje', multiline: true, numberOfLines: 3 },
] as const

const emptyReport: ErrorReport = { name: '', email: '', message: '' }
const policy =
  'Para KOVARELO las observaciones sobre su contenido son importantes. Permítenos conocerlas para, si es el caso, ' +
  'tomar los correctivos necesarios, o darle trámite ante las instancias pertinentes dentro de Kovarelo.'
const noMailApp = 'No encontramos una aplicación de correo. Puedes compartir el reporte de otra forma.'

interface ErrorReportFormProps {
  isOpen: boolean
  article: ArticleDetail
  onClose: () => void
}

export function ErrorReportForm({ isOpen, article, onClose }: ErrorReportFormProps) {
  const { environment, logEvent } = useArticles()
  const [report, setReport] = useState(emptyReport)
  const [problems, setProblems] = useState<Partial<ErrorReport>>({})
  const [hasNoMailApp, setHasNoMailApp] = useState(false)
  const letter = errorReportLetter(report, article.id)

  const submit = async () => {
    const found = errorReportProblems(report)
    setProblems(found)
    if (Object.keys(found).length > 0) return
    logEvent('report_news', article)
    const to = environment.get('EMAIL_ERROR_ARTICLE')
    // The typed words must not be lost when nothing took them.
    const isTaken = to && (await composeMail({ to, subject: 'Reporte de error ARTICULO', body: letter }))
    if (!isTaken) return setHasNoMailApp(true)
    setReport(emptyReport)
    onClose()
  }

  const send = hasNoMailApp
    ? { label: 'Compartir', onPress: () => void shareText(letter) }
    : { label: 'Enviar', onPress: () => void submit() }
  const buttons = (
    <View style={styles.buttons}>
      <Button label="Cancelar" kind="outlined" onPress={onClose} style={styles.button} />
      <Button {...send} style={styles.button} />
    </View>
  )
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="¿Encontraste un error?" footer={buttons}>
      <View style={styles.form}>
        <AppTranslatableText variant="summary">{policy}</AppTranslatableText>
        {fields.map(({ key, ...field }) => (
          <TextField
            key={key}
            {...field}
            value={report[key]}
            error={problems[key]}
            onChangeText={(text) => setReport({ ...report, [key]: text })}
          />
        ))}
        {hasNoMailApp && (
          <AppText role="alert" variant="label" tone="error">
            {noMailApp}
          </AppText>
        )}
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
})
