import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { splitLiveTitle } from '../model/emergencyTexts'
import { keepTogether } from '../model/keepTogether'

interface HeadlineProps {
  text: string
  style: StyleProp<TextStyle>
  numberOfLines?: number
}

/** Its "EN VIVO |" stands in the paper's colour. */
export function Headline({ text, style, numberOfLines }: HeadlineProps) {
  const { roles } = useTheme()
  const { mark, headline } = splitLiveTitle(keepTogether(useTranslated(text)))
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, { color: roles.text }, style]}>
      {mark !== '' && <Text style={{ color: roles.accent }}>{`${mark} `}</Text>}
      {headline}
    </Text>
  )
}

/** For browsers: no word stands alone in the last line, and only the longest are divided. */
const styles = StyleSheet.create({
  text: { textWrap: 'pretty', hyphens: 'auto', hyphenateLimitChars: '15 6 5' } as TextStyle,
})
