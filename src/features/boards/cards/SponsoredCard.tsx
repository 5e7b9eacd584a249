import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article, ArticleSponsor } from '@/features/news/model/Article'
import { space, useTheme } from '@/ui/theme'
import type { CardProps } from './CardProps'
import { PaidHead } from './parts/PaidHead'

/** A paid place among the stories. */
export const SponsoredCard = memo(function SponsoredCard({ article }: CardProps) {
  const { roles } = useTheme()
  return (
    <View style={[styles.card, { backgroundColor: roles.surfaceMuted }]}>
      <PaidHead sponsor={sponsorOf(article)} />
    </View>
  )
})

/** An item without a sponsor's record tells it with its own text, picture and address. */
function sponsorOf({ sponsor, text, image, mediaUrl }: Article): ArticleSponsor {
  return (
    sponsor ?? {
      text: text.trim() || 'OFRECIDO POR',
      image: image.trim(),
      href: mediaUrl.trim() || undefined,
    }
  )
}

const styles = StyleSheet.create({ card: { alignItems: 'center', padding: space.l } })
