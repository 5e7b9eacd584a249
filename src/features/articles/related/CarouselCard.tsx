import { StyleSheet, Text, View } from 'react-native'
import { relativeTime } from '@/core/time/relativeTime'
import type { Article } from '@/features/news/model/Article'
import { articleAddress } from '@/features/news/model/articleAddress'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'

interface CarouselCardProps {
  article: Article
  /** The picture stands beside the words instead of above them. */
  isWide: boolean
  onPress: (article: Article) => void
}

/** An article that fills its page: the words take what they need, the picture has the rest. */
export function CarouselCard({ article, isWide, onPress }: CarouselCardProps) {
  const { roles } = useTheme()
  const title = useArticleText('cardTitle')
  return (
    <LinkPressable
      address={articleAddress(article)}
      accessibilityLabel={article.title}
      onPress={() => onPress(article)}
      style={({ pressed }) => [styles.card, isWide && styles.wide, pressed && styles.pressed]}
    >
      <NetworkPicture url={article.image} alt="" style={styles.picture} />
      <View style={isWide && styles.beside}>
        <Text numberOfLines={isWide ? 8 : 4} style={[title, { color: roles.text }]}>
          {useTranslated(article.title)}
        </Text>
        <AppText variant="caption" style={styles.age}>
          {relativeTime(article.publishedAt)}
        </AppText>
      </View>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, gap: space.m },
  wide: { flexDirection: 'row', gap: space.xl },
  picture: { flex: 1, borderRadius: radius.s },
  beside: { flex: 1, justifyContent: 'center' },
  age: { marginTop: space.s },
  pressed: { opacity: 0.7 },
})
