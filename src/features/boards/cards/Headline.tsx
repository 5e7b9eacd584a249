import { type StyleProp, Text, type TextStyle } from 'react-native'
import { useTheme } from '@/ui/theme'

interface HeadlineProps {
  text: string
  style: StyleProp<TextStyle>
  numberOfLines?: number
}

export function Headline({ text, style, numberOfLines }: HeadlineProps) {
  const { roles } = useTheme()
  return (
    <Text numberOfLines={numberOfLines} style={[{ color: roles.text }, style]}>
      {text}
    </Text>
  )
}
