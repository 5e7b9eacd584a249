import type { StyleProp, TextStyle } from 'react-native'
import { AppText, type AppTextProps } from './AppText'
import { useTranslations } from './translation/useTranslated'

interface TextSegment {
  text: string
  /** False for names and numbers. */
  translate?: boolean
  style?: StyleProp<TextStyle>
  onPress?: () => void
}

/** One running text made of parts, some of them links. */
export function TranslatableSegmentsText({
  segments,
  ...props
}: AppTextProps & { segments: readonly TextSegment[] }) {
  const isTranslated = ({ translate = true }: TextSegment) => translate
  const translations = useTranslations(segments.filter(isTranslated).map(({ text }) => text))?.values()
  return (
    <AppText {...props}>
      {segments.map((segment, index) => {
        const { text, style, onPress } = segment
        const shown = isTranslated(segment) ? (translations?.next().value ?? text) : text
        return (
          <AppText
            key={index}
            {...props}
            // Browsers would begin a line of its own for each part that has a number of lines.
            numberOfLines={undefined}
            role={onPress && 'link'}
            onPress={onPress}
            style={[props.style, onPress && { textDecorationLine: 'underline' }, style]}
          >
            {shown}
          </AppText>
        )
      })}
    </AppText>
  )
}
