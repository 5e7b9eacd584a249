import { type StyleProp, Text, type TextStyle } from 'react-native'
import { useTheme } from '@/ui/theme'
import { splitLiveTitle } from '../model/emergencyTexts'

/** A centred headline whose "EN VIVO |" stands out. */
export function LiveHeadline({ title, style }: { title: string; style: StyleProp<TextStyle> }) {
  const { roles } = useTheme()
  const { mark, headline } = splitLiveTitle(title)
  return (
    <Text style={[{ color: roles.text, textAlign: 'center' }, style]}>
      {mark !== '' && <Text style={{ color: roles.accent }}>{`${mark} `}</Text>}
      {headline}
    </Text>
  )
}
