import { Pressable, StyleSheet, Text, View } from 'react-native'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesContext'
import { isArticleDetailType } from '../detail/articleKind'
import type { RelatedLink } from '../model/Article'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

export function RelatedLinksBlockView({ data }: BlockViewProps<'relatedLinks'>) {
  const { openLink } = useArticles()
  const router = useRouter()
  const { roles } = useTheme()
  const style = useArticleText('sans')
  const open = ({ href, type }: RelatedLink) => {
    const idArticle = isArticleDetailType(type) ? /\d+$/.exec(href)?.[0] : undefined
    if (idArticle) router.push(locationOf('article-detail', { idArticle }))
    else openLink(href)
  }
  return (
    <View role="list">
      {data.links.map((link, index) => (
        <Pressable
          key={index}
          role="link"
          onPress={() => open(link)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <Icon name="forward" size={16} color={roles.accent} />
          <Text style={[style, styles.words, { color: roles.accent }]}>{link.text}</Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44, paddingVertical: space.s },
  words: { flex: 1 },
  pressed: { opacity: 0.6 },
})
