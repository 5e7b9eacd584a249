import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { FreeHtmlBoard } from '../freeHtml/FreeHtmlBoard'
import type { CardProps } from './CardProps'
import { Headline } from './parts/Headline'
import { listHeadline } from './parts/headlineStyles'

/** A page among the stories, in its full height. */
export const FrameCard = memo(function FrameCard({ article }: CardProps) {
  const articles = useMemo(() => [article], [article])
  return <FreeHtmlBoard articles={articles} fallback={<FrameLink article={article} />} />
})

/** Stands for a page that can't be shown, and opens it. */
function FrameLink({ article }: Pick<CardProps, 'article'>) {
  const { roles } = useTheme()
  const { openLink } = useBoards()
  return (
    <LinkPressable
      address={article.mediaUrl}
      accessibilityLabel={useTranslated(article.title || 'Contenido interactivo')}
      onPress={() => openLink(article.mediaUrl)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <AppTranslatableText variant="kicker">Interactivo</AppTranslatableText>
        <Headline text={article.title || 'Abrir el contenido'} style={listHeadline} />
      </View>
      <Icon name="external" size={20} color={roles.textTertiary} />
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  words: { flex: 1, gap: space.xs },
  pressed: { opacity: 0.6 },
})
