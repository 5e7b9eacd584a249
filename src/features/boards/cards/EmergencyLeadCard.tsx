import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { useColumn } from '@/ui/layout/columns'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useScreen, useTheme } from '@/ui/theme'
import { cardMediaOf, widestLeadPicture } from '../model/itemMedia'
import type { CardProps } from './CardProps'
import { ContentCarousel } from './ContentCarousel'
import { CardFooter } from './parts/CardFooter'
import { CardPicture } from './parts/CardPicture'
import { Headline } from './parts/Headline'
import { centered, leadHeadline } from './parts/headlineStyles'
import { Summary } from './parts/Summary'
import { StoryCard } from './StoryCard'

/** The lead of an emergency: its pictures first, then what is known. */
export const EmergencyLeadCard = memo(function EmergencyLeadCard({ article, width, onPress }: CardProps) {
  const { roles } = useTheme()
  const pictures = galleryOf(article)
  const pictureWidth = Math.min(width, widestLeadPicture)
  const { isTablet, height: windowHeight } = useScreen()
  // Feeds have a picture of the gallery there as well.
  const hasFilm = article.videoUrl !== '' && !pictures.includes(article.videoUrl)
  const usualHeight = isTablet ? 406 : hasFilm ? 211 : 375
  // The headline shows in low windows, too.
  const height = Math.min(usualHeight, Math.max(211, windowHeight / 2))
  const lead = article.lead.trim()
  const isSaidElsewhere = lead === article.title || lead === article.epigraph.trim()
  return (
    // What else there is on the subject is heard where it stands.
    <StoryCard article={article} onPress={onPress} trailing={[]} style={styles.card}>
      <ContentCarousel
        width={pictureWidth}
        height={height}
        pages={pictures.map((picture) => (
          <CardPicture
            key={picture}
            article={article}
            media={{ ...cardMediaOf(article), picture }}
            width={pictureWidth}
            shape={{ height }}
          />
        ))}
      />
      <View style={styles.words}>
        {lead !== '' && !isSaidElsewhere && (
          <AppTranslatableText variant="kicker" tone="text" style={styles.lead}>
            {lead}
          </AppTranslatableText>
        )}
        <View style={[styles.rule, { backgroundColor: roles.text }]} />
        <Headline text={article.title} style={[leadHeadline(useColumn(width)), centered]} />
        <Summary text={article.epigraph} width={width} style={[styles.summary, centered]} />
        <CardFooter article={article} isCentered />
      </View>
    </StoryCard>
  )
})

/** Every picture of the story, or the one of its card. */
function galleryOf(article: Article): string[] {
  const gallery = (article.images ?? []).flatMap(({ url }) => (url ? [url] : []))
  const { picture } = cardMediaOf(article)
  return gallery.length > 0 ? gallery : picture ? [picture] : []
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.xl },
  words: { alignItems: 'center', gap: 10, maxWidth: 680 },
  lead: { marginTop: 28, textAlign: 'center' },
  rule: { width: 61, height: 2, marginBottom: 2 },
  summary: { marginBottom: 5, fontSize: 15, lineHeight: 22 },
})
