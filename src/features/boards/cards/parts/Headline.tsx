import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { keepTogether } from '../../model/keepTogether'
import { splitLiveTitle } from '../../model/liveTitle'

interface HeadlineProps {
  text: string
  /** Stands before the text in the paper's colour, as a live report's "EN VIVO |" does by itself. */
  mark?: string
  style: StyleProp<TextStyle>
  numberOfLines?: number
}

export function Headline({ text, mark, ...props }: HeadlineProps) {
  // There is room for one: behind another mark, "EN VIVO |" stays in the text.
  const live = mark ? { mark, headline: text } : splitLiveTitle(text)
  const [, label = '', sign = ''] = /^(.*?)(\s*[|:]?)$/.exec(live.mark) ?? []
  const [headline = '', shownLabel = ''] = useTranslations([live.headline, label]) ?? [live.headline, label]
  return <PlainHeadline text={headline} mark={shownLabel + sign} {...props} />
}

/** For names and numbers, which are the same in every language. */
export function PlainHeadline({ text, mark, style, numberOfLines }: HeadlineProps) {
  const { roles } = useTheme()
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, { color: roles.text }, style]}>
      {mark && <Text style={{ color: roles.accent }}>{`${mark} `}</Text>}
      {keepTogether(text)}
    </Text>
  )
}

/** For browsers: no word stands alone in the last line, and only the longest are divided. */
const styles = StyleSheet.create({
  text: {
    textWrapStyle: 'var(--pretty, pretty)',
    hyphens: 'auto',
    hyphenateLimitChars: '15 6 5',
    // Safari's own names for the same.
    WebkitHyphenateLimitBefore: '6',
    WebkitHyphenateLimitAfter: '5',
  } as TextStyle,
})
