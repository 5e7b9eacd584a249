import { Text } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { WholeWords } from '@/ui/text/WholeWords'
import { useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

const voices = {
  title: 'title',
  subtitle: 'plain',
  subtitleH2: 'heading',
  text: 'plain',
  description: 'plain',
} as const

export function ArticleTextBlockView({ type, data }: BlockViewProps<keyof typeof voices>) {
  const { roles } = useTheme()
  const style = useArticleText(voices[type])
  const isHeading = type === 'title' || type === 'subtitleH2'
  const Letters = isHeading ? WholeWords : Text
  return (
    <Letters
      selectable
      role={isHeading ? 'heading' : undefined}
      aria-level={type === 'title' ? 1 : isHeading ? 2 : undefined}
      style={[style, { color: roles.text }]}
    >
      {useTranslated(data.text.trim())}
    </Letters>
  )
}
