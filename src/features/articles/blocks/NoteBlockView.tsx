import { Text } from 'react-native'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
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
      {data.place !== '' && (
        <Text style={[style, { color: roles.textTertiary }]}>
          <TranslatableTextBuilder text={data.place} />
        </Text>
      )}
    </RuledSection>
  )
}
