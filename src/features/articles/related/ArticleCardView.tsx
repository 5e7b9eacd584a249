import { StyleSheet, Text, View } from 'react-native'
import { relativeTime } from '@/core/time/relativeTime'
import type { Article } from '@/features/news/model/Article'
import { articleAddress } from '@/features/news/model/articleAddress'
import { placeName } from '@/features/news/model/placeName'
import { useTimely } from '@/navigation/useTimely'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { useTranslated, useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'

interface ArticleCardViewProps {
  article: Article
  onPress: (article: Article) => void
  /** The first of a list has no line above it. */
  isFirst?: boolean
}

/** The picture and what is white beside the words. */
const beside = 139 + space.m + 2 * space.xl

/** An article in a list under another: its picture, its headline, where it belongs and how old it is. */
export function ArticleCardView({ article, onPress, isFirst = false }: ArticleCardViewProps) {
  const { roles } = useTheme()
  const { isLandscapeTablet, width } = useScreen()
  // Large letters need the whole line.
  const isBeside = holds(useColumn(width - beside), 'half')
  const growth = useGrowth()
  const title = useArticleText('cardTitle')
  const age = useTimely((now) => relativeTime(article.publishedAt, now))
  const origin = [placeName(article.category || article.section), age]
  const headline = useTranslated(article.title)
  return (
    <LinkPressable
      address={articleAddress(article)}
      accessibilityLabel={headline}
      onPress={() => onPress(article)}
      style={({ pressed }) => [
        isBeside ? styles.card : styles.stack,
        !isFirst && [styles.following, { borderColor: roles.divider }],
        pressed && styles.pressed,
      ]}
    >
      {/* Beside each other all headlines begin at one edge, also where a picture is missing. */}
      {(isBeside || article.image !== '') && (
        <NetworkPicture
          url={article.image}
          alt=""
          style={isBeside ? [styles.picture, isLandscapeTablet && styles.largePicture] : styles.widePicture}
        />
      )}
      <View style={isBeside ? styles.words : styles.below}>
        <Text numberOfLines={growth > 1 ? undefined : 6} style={[title, { color: roles.text }]}>
          {headline}
        </Text>
        <AppText variant="caption">{useTranslatedParts(origin, ' · ')}</AppText>
      </View>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m, paddingVertical: 18 },
  following: { borderTopWidth: StyleSheet.hairlineWidth },
  stack: { gap: space.m, paddingVertical: 18 },
  words: { flex: 1, gap: space.s },
  below: { gap: space.s },
  picture: { width: 139, height: 94, borderRadius: radius.s },
  widePicture: { width: '100%', aspectRatio: 16 / 9, borderRadius: radius.s },
  largePicture: { width: 180, height: 110 },
  pressed: { opacity: 0.6 },
})
