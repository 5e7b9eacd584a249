import { StyleSheet, Text, View } from 'react-native'
import { articleIdOfRelatedLink } from '@/features/news/detail/articleKind'
import type { RelatedLink } from '@/features/news/model/Article'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

export function RelatedLinksBlockView({ data }: BlockViewProps<'relatedLinks'>) {
  const { openLink } = useArticles()
  const router = useRouter()
  const { roles } = useTheme()
  const style = useArticleText('sans')
  const open = (link: RelatedLink) => {
    const idArticle = articleIdOfRelatedLink(link)
    if (idArticle) router.push(locationOf('article-detail', { idArticle }))
    else openLink(link.href)
  }
  return (
    <View role="list">
      {data.links.map((link, index) => (
        <View key={index} role="listitem">
          <LinkPressable
            address={link.href}
            onPress={() => open(link)}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text style={[style, { color: roles.accent }]}>
              <TranslatableTextBuilder text={link.text} />
            </Text>
          </LinkPressable>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // Each has its 44 points to touch.
  link: { justifyContent: 'center', minHeight: 44, paddingVertical: 5 },
  pressed: { opacity: 0.6 },
})
