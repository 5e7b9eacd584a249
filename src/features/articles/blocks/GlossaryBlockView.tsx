import { Text } from 'react-native'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

export function GlossaryBlockView({ data }: BlockViewProps<'glossary'>) {
  const { roles } = useTheme()
  const style = useArticleText('sans')
  return (
    <Text selectable style={[style, { color: roles.text }]}>
      <Text style={{ color: roles.accent }}>
        <TranslatableTextBuilder text={data.keyword} />
      </Text>{' '}
      <TranslatableTextBuilder text={data.description} />
    </Text>
  )
}
