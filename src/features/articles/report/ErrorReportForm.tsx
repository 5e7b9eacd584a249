import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useWeb } from '@/features/web/WebScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { shareText } from '@/platform/share/shareText'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Sheet } from '@/ui/sheets/Sheet'
import { useChoice } from '@/ui/sheets/useChoice'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { space } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { composeMail, type MailOutcome } from './composeMail'
import { type ErrorReport, errorReportLetter, errorReportProblems } from './errorReport'

const fields = [
  { key: 'name', label: 'Nombre y apellido', autoComplete: 'name' },
  { key: 'email', label: 'Correo electrónico', autoComplete: 'email', inputMode: 'email' },
  // Of a sentence, one line would show but the end.
  { key: 'message', label: 'Mensaje', multiline: true, numberOfLines: 3 },
] as const

const emptyReport: ErrorReport = { name: '', email: '', message: '' }
const policy =
  'Para KOVARELO las observaciones sobre su contenido son importantes. Permítenos conocerlas para, si es el caso, ' +
  'tomar los correctivos necesarios, o darle trámite ante las instancias pertinentes dentro de Kovarelo.'
/** For readers who don't see the form. */
const overview =
  'Campo de texto Nombre y apellido. Campo de texto Correo electrónico. Campo de texto Mensaje. ' +
  'Boton Cancelar. Boton Enviar. Boton Cerrar formulario de reporte.'

/** What became of the letter. The typed words stay until a mail app has surely taken them, or the reader is done. */
type Stage = 'writing' | 'copied' | Exclude<MailOutcome, 'opened'>

const notices: Record<Stage, ((to: string) => string) | undefined> = {
  writing: undefined,
  unknown: (to) =>
    `Envía el reporte desde tu aplicación de correo. ¿No se abrió? Compártelo${to && ` o envíalo a ${to}`}.`,
  unavailable: () => 'No encontramos una aplicación de correo. Puedes compartir el reporte de otra forma.',
  copied: (to) => `Copiamos tu reporte. Pégalo en un correo${to && ` a ${to}`}.`,
}

interface ErrorReportFormProps {
  isOpen: boolean
  article: ArticleDetail
  onClose: () => void
}

export function ErrorReportForm({ isOpen, article, onClose }: ErrorReportFormProps) {
  const { environment, logEvent } = useArticles()
  const [report, setReport] = useState(emptyReport)
  const [problems = {}, setProblems] = useChoice<Partial<ErrorReport>>(isOpen)
  const [stage, setStage] = useState<Stage>('writing')
  // Whoever signs in after another reader doesn't find here what that one has written.
  const reader = useWeb().session.reader?.uid
  const [writer, setWriter] = useState(reader)
  if (reader !== undefined && reader !== writer) {
    setWriter(reader)
    if (writer !== undefined) setReport(emptyReport)
  }
  // On its way out the form stays as it was.
  const [isFinished, setFinished] = useState(false)
  if (isOpen && isFinished) {
    setFinished(false)
    setStage('writing')
    // Nothing has taken the words yet: they waited for this day.
    if (stage !== 'unavailable') setReport(emptyReport)
  }
  const snackBars = useSnackBars()
  const say = useSay()
  useEffect(() => {
    if (isOpen) say(`${policy} ${overview}`)
  }, [isOpen, say])
  const to = environment.get('EMAIL_ERROR_ARTICLE') ?? ''
  const notice = notices[stage]?.(to)
  const letter = errorReportLetter(report, article.id)

  const submit = async () => {
    const found = errorReportProblems(report)
    setProblems(found)
    if (Object.keys(found).length > 0) return
    // In the place of this button may soon stand the one that ends it all.
    guardTap(true)
    logEvent('report_news', article)
    const outcome = to
      ? await composeMail({ to, subject: 'Reporte de error ARTICULO', body: letter })
      : 'unavailable'
    if (outcome === 'opened') finish()
    else setStage(outcome)
  }
  const finish = () => {
    setFinished(true)
    onClose()
  }
  const share = async () => {
    const outcome = await shareText(letter)
    if (outcome === 'copied') setStage('copied')
    if (outcome === 'unavailable') snackBars.showTimed('No se pudo compartir en este momento')
  }

  const buttons = (
    <View style={styles.buttons}>
      {stage === 'writing' ? (
        <>
          <Button label="Cancelar" kind="outlined" onPress={onClose} style={styles.button} />
          <Button label="Enviar" onPress={() => void submit()} style={styles.button} />
        </>
      ) : (
        <>
          <Button label="Compartir" kind="outlined" onPress={() => void share()} style={styles.button} />
          <Button label="Listo" onPress={finish} style={styles.button} />
        </>
      )}
    </View>
  )
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title="¿Encontraste un error?"
      closing={{ label: 'Cerrar formulario de reporte', hint: 'Volver al artículo' }}
      footer={buttons}
    >
      <View style={styles.form}>
        <AppTranslatableText variant="summary" style={styles.policy}>
          {policy}
        </AppTranslatableText>
        {fields.map(({ key, ...field }) => (
          <TextField
            key={key}
            {...field}
            value={report[key]}
            error={problems[key]}
            onChangeText={(text) => {
              // Phones may fill in several fields at once.
              setReport((now) => ({ ...now, [key]: text }))
              setProblems((now) => ({ ...now, [key]: undefined }))
              setStage('writing')
            }}
          />
        ))}
        {notice && (
          <AppTranslatableText role="alert" variant="label">
            {notice}
          </AppTranslatableText>
        )}
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  form: { gap: space.m },
  policy: { marginBottom: space.xs },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
})
