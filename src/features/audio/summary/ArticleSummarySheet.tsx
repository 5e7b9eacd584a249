import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { ShimmerGlow } from '@/ui/loading/Skeleton'
import { useLasting } from '@/ui/loading/useLasting'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { SimpleAudioPlayer } from '../bar/SimpleAudioPlayer'

/** For a voice that nobody can tell of. */
const patience = 5 * seconds

/** As lines of a text that is coming: their heights, and how much of the width each takes. */
const lines = [16, 12, 14, 10, 16, 12, 14, 10].map((height, index) => [height, 100 - 6 * index] as const)

/** The short version of an article, to read and to hear without leaving it. */
export const ArticleSummarySheet = observer(function ArticleSummarySheet() {
  const { summary } = useAudio()
  const { shown, canBeHeard, isVoiceAwaited } = summary
  const { value: text, failure, ask, isLoading } = summary.text
  const isAwaited = text === undefined && !failure
  // The player keeps its place: coming late, it would push the text away from whoever reads it already.
  const mayBeHeard = text !== '' && !failure && !canBeHeard && (isVoiceAwaited || isLoading)
  const hasWaited = useLasting(mayBeHeard && !isAwaited, patience)
  const isPlaceKept = isAwaited || (mayBeHeard && !hasWaited)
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
      note="Construido con ayuda de IA"
      closing={{ label: 'Cerrar resumen', hint: 'Volver al artículo' }}
      footer={isPlaceKept ? <ShimmerGlow height={58} rounding={radius.l} /> : player || undefined}
    >
      <View
        style={[styles.content, text && !isPlaceKept && !player && styles.voiceless]}
        aria-busy={isAwaited}
      >
        {isAwaited &&
          lines.map(([height, width]) => <ShimmerGlow key={width} height={height} width={`${width}%`} />)}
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
  content: { minHeight: 200, gap: space.m, paddingTop: space.s },
  // As much as the player would have taken: the sheet stays as high as it was while nobody knew.
  voiceless: { marginBottom: 75 },
  missing: { alignSelf: 'center', paddingVertical: space.xxl },
})
