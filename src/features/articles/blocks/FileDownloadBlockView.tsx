import { StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { RuledSection } from './RuledSection'

export function FileDownloadBlockView({ data, article }: BlockViewProps<'file'>) {
  const { openLink, logEvent } = useArticles()
  const { roles } = useTheme()
  const style = useArticleText('note')
  const download = () => {
    logEvent('download_news', article)
    openLink(data.url)
  }
  return (
    <RuledSection title="">
      <LinkPressable
        address={data.url}
        accessibilityLabel={useTranslatedLabel(`Descargar documento: ${data.name || data.title}`)}
        accessibilityHint={useTranslated('Abrir descarga del documento')}
        onPress={download}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <View style={styles.words}>
          <AppTranslatableText variant="label">Descargar documento</AppTranslatableText>
          <Text style={[style, { color: roles.textSecondary }]}>
            <TranslatableTextBuilder text={`${data.description} ${data.name}`.trim()} />
          </Text>
        </View>
        <Icon name="download" color={roles.accent} />
      </LinkPressable>
    </RuledSection>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  words: { flex: 1, gap: space.xs },
  pressed: { opacity: 0.6 },
})
