import { Pressable, StyleSheet, Text } from 'react-native'
import type { ReadMoreLink } from '@/features/news/html/readMoreLink'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'

/** "Lea también" between two paragraphs: to be seen as an aside, and passed over at will. */
export function ReadMoreView({ link: { label, title, href } }: { link: ReadMoreLink }) {
  const { openLink } = useArticles()
  const { roles } = useTheme()
  const style = useArticleText('cardTitle')
  return (
    <Pressable
      role="link"
      accessibilityLabel={`${label}: ${title}`}
      onPress={() => openLink(href)}
      style={({ pressed }) => [styles.aside, { borderColor: roles.accent }, pressed && styles.pressed]}
    >
      <AppText variant="kicker">{label}</AppText>
      <Text style={[style, { color: roles.text }]}>{title}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  aside: { borderLeftWidth: 3, paddingLeft: space.l, paddingVertical: space.xs, gap: space.xs },
  pressed: { opacity: 0.6 },
})
