import { StyleSheet, Text } from 'react-native'
import type { ReadMoreLink } from '@/features/news/html/readMoreLink'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'

/** "Lea también" between two paragraphs: to be seen as an aside, and passed over at will. */
export function ReadMoreView({ link: { label, title, href } }: { link: ReadMoreLink }) {
  const { openLink } = useArticles()
  const { roles } = useTheme()
  const style = useArticleText('cardTitle')
  return (
    <LinkPressable
      address={href}
      accessibilityLabel={useTranslatedLabel(`${label}: ${title}`)}
      onPress={() => openLink(href)}
      style={({ pressed }) => [styles.aside, { borderColor: roles.accent }, pressed && styles.pressed]}
    >
      <AppTranslatableText variant="kicker">{label}</AppTranslatableText>
      <Text style={[style, { color: roles.text }]}>
        <TranslatableTextBuilder text={title} />
      </Text>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  aside: { borderLeftWidth: 3, paddingLeft: space.l, paddingVertical: space.xs, gap: space.xs },
  pressed: { opacity: 0.6 },
})
