import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { space } from '@/ui/theme'
import { relatedLinksSemanticsLabel, summaryOf } from '../model/itemTexts'
import { CardFooter } from './CardFooter'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { leadHeadline } from './headlineStyles'
import { Kicker } from './Kicker'
import { RelatedLinks } from './RelatedLinks'

/** The lead story. It needs no picture: its headline is the largest thing on the page. */
export const FormatOpeningTwoCard = memo(function FormatOpeningTwoCard({
  article,
  width,
  onPress,
}: CardProps) {
  return (
    <View>
      <CardPressable
        article={article}
        onPress={onPress}
        trailing={relatedLinksSemanticsLabel(article.relatedLinks)}
        style={styles.card}
      >
        <Kicker article={article} />
        <Headline text={article.title} style={leadHeadline(width)} />
        <CardFooter article={article} />
        <AppText variant="summary" numberOfLines={4} style={styles.summary}>
          {summaryOf(article)}
        </AppText>
      </CardPressable>
      <RelatedLinks links={article.relatedLinks} />
    </View>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.m },
  summary: { fontSize: 16, lineHeight: 23, maxWidth: 620 },
})
