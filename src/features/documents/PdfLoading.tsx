import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { Button } from '@/ui/buttons/Button'
import { Spinner } from '@/ui/loading/Spinner'
import { useLasting } from '@/ui/loading/useLasting'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface PdfLoadingProps {
  received: number
  total: number | undefined
  onOpenOutside: () => void
}

/** From then on a reader may want another way. */
const longWait = 8 * seconds

export function PdfLoading({ received, total, onOpenOutside }: PdfLoadingProps) {
  const { roles } = useTheme()
  const isLong = useLasting(true, longWait)
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <Spinner />
      <AppTranslatableText role="status" variant="summary" style={styles.words}>
        Cargando documento PDF...
      </AppTranslatableText>
      <AppText variant="label" style={[styles.count, { color: roles.textTertiary }]}>
        {amount(received, total)}
      </AppText>
      <View style={styles.way}>
        {isLong && <Button label="Abrir en otra app" icon="external" kind="text" onPress={onOpenOutside} />}
      </View>
    </View>
  )
}

const megabyte = 1_000_000
const inMegabytes = (bytes: number) => (bytes / megabyte).toFixed(1).replace('.', ',')

/** Small documents are there before anybody could read it. It changes too often to be translated, and needn't be. */
function amount(received: number, total: number | undefined): string {
  if (received < megabyte / 10) return ' '
  return total ? `${inMegabytes(received)} / ${inMegabytes(total)} MB` : `${inMegabytes(received)} MB`
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.xl,
  },
  words: { fontSize: 16, marginTop: space.m, textAlign: 'center' },
  count: { fontVariant: ['tabular-nums'] },
  way: { height: 48 },
})
