import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { hasContent } from '@/features/news/detail/hasContent'
import { placeName } from '@/features/news/model/placeName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'
import { Column } from '../blocks/Column'
import { TrustLabel } from '../trust/TrustLabel'

interface ArticleKickerProps {
  article: ArticleDetail
  /** The name under which a list showed the article; it stays when the text arrives. */
  section?: string
}

/** The line over the headline: the section, and what kind of piece it is. */
export function ArticleKicker({ article, section }: ArticleKickerProps) {
  const { roles } = useTheme()
  const small = useArticleText('caption')
  const first = article.blocks.find(hasContent)
  const trust = first?.type === 'trust' ? first.data : undefined
  const place = placeName(section || article.category || article.section)
  return (
    <Column style={styles.line}>
      {place !== '' && (
        <AppTranslatableText
          variant="kicker"
          forceCapitals
          style={{ fontSize: small.fontSize, lineHeight: small.lineHeight }}
        >
          {place}
        </AppTranslatableText>
      )}
      {place !== '' && trust && <View style={[styles.rule, { backgroundColor: roles.divider }]} />}
      {trust && <TrustLabel text={trust.title.toUpperCase()} explanation={trust.description} style={small} />}
    </Column>
  )
}

const styles = StyleSheet.create({
  // With large letters the kind of piece stands below its section.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    paddingTop: space.xl,
    paddingBottom: space.s,
  },
  rule: { width: 1, height: 12 },
})
