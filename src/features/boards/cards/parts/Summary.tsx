import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { useTextScale } from '@/platform/textScale/useTextScale'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { keepTogether } from '../../model/keepTogether'
import { wholeSentences } from '../../model/wholeSentences'

interface SummaryProps {
  text: string
  /** The width of its column. */
  width: number
  /** How many lines it may fill. */
  lines?: number
  style?: StyleProp<TextStyle>
}

/** A single long sentence may run on a little. */
const grace = 3

/** What a story is about, in whole sentences. */
export function Summary({ text, width, lines = 4, style }: SummaryProps) {
  const shown = keepTogether(
    wholeSentences(useTranslated(text.trim()), lettersIn(width / useTextScale()) * lines),
  )
  if (shown === '') return null
  return (
    <AppText variant="summary" numberOfLines={lines + grace} style={[styles.text, style]}>
      {shown}
    </AppText>
  )
}

/** In a line of this width, less what remains free at its end. */
const lettersIn = (width: number) => width / 6.5 - 3

/** For browsers: no word stands alone in the last line. */
const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, textWrapStyle: 'var(--pretty, pretty)' } as TextStyle,
})
