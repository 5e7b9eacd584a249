import { StyleSheet, Text } from 'react-native'
import type { ReadMoreLink } from '@/features/news/html/readMoreLink'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'

/** "Lea también" between two paragraphs: to be seen as an aside, and passed over at will. */
export function ReadMoreView({ link }: { link: ReadMoreLink }) {
  const { href } = link
  const { openLink } = useArticles()
  const { roles } = useTheme()
  const style = useArticleText('cardTitle')
  const written = [link.label, link.title]
  const [label, title] = useTranslations(written) ?? written
  return (
    <LinkPressable
      address={href}
      accessibilityLabel={`${label}: ${title}`}
      onPress={() => openLink(href)}
      style={({ pressed }) => [styles.aside, { borderColor: roles.accent }, pressed && styles.pressed]}
    >
      <AppText variant="kicker">{label}</AppText>
      <Text style={[style, { color: roles.text }]}>{title}</Text>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  aside: { borderLeftWidth: 3, paddingLeft: space.l, paddingVertical: space.xs, gap: space.xs },
  pressed: { opacity: 0.6 },
})
