import { StyleSheet, Text, View } from 'react-native'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

export function GlossaryBlockView({ data }: BlockViewProps<'glossary'>) {
  const { roles } = useTheme()
  const style = useArticleText('sans')
  return (
    <View style={[styles.box, { backgroundColor: roles.surfaceMuted }]}>
      <Text selectable style={[style, { color: roles.text }]}>
        <Text style={[font('IBMPlexSans', 600), { color: roles.accent }]}>
          <TranslatableTextBuilder text={data.keyword} />
        </Text>{' '}
        <TranslatableTextBuilder text={data.description} />
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ box: { padding: space.l, borderRadius: radius.m } })
