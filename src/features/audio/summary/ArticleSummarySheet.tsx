import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { SkeletonLines } from '@/ui/loading/Skeleton'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { SimpleAudioPlayer } from '../bar/SimpleAudioPlayer'

/** The short version of an article, to read and to hear without leaving it. */
export const ArticleSummarySheet = observer(function ArticleSummarySheet() {
  const { summary } = useAudio()
  const { shown, canBeHeard } = summary
  const { value: text, failure, ask } = summary.text
  const isAwaited = text === undefined && !failure
  const player = shown && canBeHeard && text !== undefined && (
    <SimpleAudioPlayer
      track={shown.track}
      isSummary
      onPlay={() => summary.log('Escuchar Resumen')}
      onPause={() => summary.log('Detener Resumen')}
    />
  )
  return (
    <Sheet
      isOpen={summary.isOpen}
      onClose={summary.close}
      title="Resumen"
      closing={{ label: 'Cerrar resumen', hint: 'Volver al artículo' }}
      footer={player || undefined}
    >
      <AppTranslatableText variant="caption" style={styles.origin}>
        Construido con ayuda de IA
      </AppTranslatableText>
      <View style={styles.content} aria-busy={isAwaited}>
        {isAwaited && <SkeletonLines count={8} height={14} />}
        {text === undefined && failure !== undefined && (
          <View role="alert">
            <FailureMessage
              failure={failure}
              title="No pudimos cargar el resumen"
              onRetry={ask}
              fillsPage={false}
            />
          </View>
        )}
        {text === '' ? (
          <AppTranslatableText variant="summary" style={styles.missing}>
            Resumen no disponible
          </AppTranslatableText>
        ) : (
          text?.split(/\n{2,}/).map((paragraph, index) => (
            <AppTranslatableText key={index} variant="body">
              {paragraph}
            </AppTranslatableText>
          ))
        )}
      </View>
    </Sheet>
  )
})

const styles = StyleSheet.create({
  origin: { ...font('IBMPlexSans', 400, true), marginTop: -space.s },
  content: { minHeight: 200, gap: space.m, paddingTop: space.l },
  missing: { alignSelf: 'center', paddingVertical: space.xxl },
})
