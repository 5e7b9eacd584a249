import { Text } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { RuledSection } from './RuledSection'

export function NoteBlockView({ data }: BlockViewProps<'corrections' | 'methods'>) {
  const { roles } = useTheme()
  const style = useArticleText('note')
  return (
    <RuledSection title={data.title}>
      <Text selectable style={[style, { color: roles.text }]}>
        {useTranslated(data.text)}
      </Text>
      {data.place !== '' && <Text style={[style, { color: roles.textTertiary }]}>{data.place}</Text>}
    </RuledSection>
  )
}
