import { StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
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
        style={({ pressed }) => [styles.file, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          <AppTranslatableText variant="label" style={styles.name}>
            Descargar documento
          </AppTranslatableText>
          <Icon name="download" size={22} color={roles.accent} />
        </View>
        <Text style={[style, { color: roles.textSecondary }]}>
          <TranslatableTextBuilder text={`${data.description} ${data.name}`.trim()} />
        </Text>
      </LinkPressable>
    </RuledSection>
  )
}

const styles = StyleSheet.create({
  file: { gap: space.s },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.s },
  name: { ...font('IBMPlexSans', 700), flexShrink: 1 },
  pressed: { opacity: 0.6 },
})
