import { StyleSheet, Text, View } from 'react-native'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { RuledSection } from './RuledSection'

export function ReferencesBlockView({ data }: BlockViewProps<'references'>) {
  const { roles } = useTheme()
  const style = useArticleText('note')
  return (
    <RuledSection title={data.title}>
      <View role="list" style={styles.list}>
        {data.references.map((reference, index) => (
          <Text key={index} role="listitem" selectable style={[style, { color: roles.textSecondary }]}>
            <TranslatableTextBuilder text={reference} />
          </Text>
        ))}
      </View>
    </RuledSection>
  )
}

const styles = StyleSheet.create({ list: { gap: space.s } })
