import { StyleSheet, Text, View } from 'react-native'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { RuledSection } from './RuledSection'

export function NoteBlockView({ data }: BlockViewProps<'corrections' | 'methods'>) {
  const { roles } = useTheme()
  const style = useArticleText('note')
  return (
    <RuledSection title={data.title}>
      <View style={styles.note}>
        <Text selectable style={[style, { color: roles.text }]}>
          {useTranslated(data.text)}
        </Text>
        {data.place !== '' && (
          <Text style={[style, { color: roles.textTertiary }]}>
            <TranslatableTextBuilder text={data.place} />
          </Text>
        )}
      </View>
    </RuledSection>
  )
}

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

const styles = StyleSheet.create({
  note: { gap: space.s, paddingTop: space.m },
  list: { gap: space.l, paddingTop: space.m, paddingBottom: space.s },
})
